import { useEffect, useState } from 'react';
import { useLatest } from '@/foundation/hooks/useLatest';
import { pictures } from '@/platform/pictures';

/** Tells the height by width of a picture once it is known; nothing where that can't be had. */
export function useMeasuredRatio(url: string | undefined, tell: (ratio?: number) => void) {
  const latest = useLatest(tell);
  useEffect(() => {
    if (!url) return;
    let isWanted = true;
    const tellIfWanted = ({ width, height } = { width: 0, height: 0 }) => {
      if (isWanted) latest.current(width && height ? height / width : undefined);
    };
    pictures.measure(url).then(tellIfWanted, () => tellIfWanted());
    return () => {
      isWanted = false;
    };
  }, [url, latest]);
}

/** The height at which a picture of this width shows whole; the default until its size is known. */
export function useImageAspectRatio(
  url: string | undefined,
  width: number,
  defaultHeight = 200,
): number {
  const [ratio, setRatio] = useState<number>();
  useMeasuredRatio(url, setRatio);
  return url && width && ratio ? ratio * width : defaultHeight;
}
