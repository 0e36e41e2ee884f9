import { useEffect, useState } from 'react';
import { Image } from 'react-native';

/** The height at which a picture of this width shows whole; the default until its size is known. */
export function useImageAspectRatio(
  url: string | undefined,
  width: number,
  defaultHeight = 200,
): number {
  const [ratio, setRatio] = useState<number>();

  useEffect(() => {
    if (!url) return;
    let isWanted = true;
    Image.getSize(
      url,
      (realWidth, realHeight) => {
        if (isWanted && realWidth && realHeight) setRatio(realHeight / realWidth);
      },
      () => {
        if (isWanted) setRatio(undefined);
      },
    );
    return () => {
      isWanted = false;
    };
  }, [url]);

  return url && width && ratio ? ratio * width : defaultHeight;
}
