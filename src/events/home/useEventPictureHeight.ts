import { useEffect } from 'react';
import { useMeasuredSize } from '@/foundation/hooks/useImageAspectRatio';
import { EVENT_PICTURE_MEASURED } from '@/foundation/store/actionTypes';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';

/**
 * The height at which a picture of the open event shows whole; the default until its size is known.
 * That stays with the event, so what stands below doesn't jump at each start.
 */
export function useEventPictureHeight(
  url: string | undefined,
  width: number,
  defaultHeight: number,
): number {
  const dispatch = useStoreDispatch();
  const held = useStoreSelector(({ eventData }) => eventData.pictureRatios[url ?? '']);
  const size = useMeasuredSize(url);
  const measured = size && size.height / size.width;
  const ratio = measured ?? held;
  useEffect(() => {
    if (!url || !measured) return;
    dispatch({ type: EVENT_PICTURE_MEASURED, payload: { url, ratio: measured } });
  }, [dispatch, url, measured]);
  return ratio ? ratio * width : defaultHeight;
}
