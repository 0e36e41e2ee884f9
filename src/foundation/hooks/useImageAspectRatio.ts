import { useEffect, useState } from 'react';
import { pictures } from '@/platform/pictures';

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
    pictures.measure(url).then(
      (size) => {
        if (isWanted && size.width && size.height) setRatio(size.height / size.width);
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
