import { useEffect, useState } from 'react';
import { pictures } from '@/platform/pictures';
import type { PictureSize } from '@/platform/pictures/types';

/** Of the pictures measured so far: what shows one again has its place ready. */
const sizes = new Map<string, PictureSize | null>();

/** A picture's own size: undefined until it is known, null where that can't be had. */
export function useMeasuredSize(url = '') {
  const [, drawAnew] = useState({});
  const size = sizes.get(url);
  const isKnown = Boolean(size);
  useEffect(() => {
    if (!url || isKnown) return;
    const take = (found: PictureSize | null) => {
      sizes.set(url, found?.width && found.height ? found : null);
      drawAnew({});
    };
    pictures.measure(url).then(take, () => take(null));
  }, [url, isKnown]);
  return size;
}

/** The height at which a picture of this width shows whole; the default until its size is known. */
export function useImageAspectRatio(
  url: string | undefined,
  width: number,
  defaultHeight = 200,
): number {
  const size = useMeasuredSize(url);
  return size && width ? (size.height / size.width) * width : defaultHeight;
}
