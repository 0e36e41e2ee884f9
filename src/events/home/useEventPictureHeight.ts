import { useEffect } from 'react';
import { EVENT_PICTURE_MEASURED } from '@/foundation/store/actionTypes';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { pictures } from '@/platform/pictures';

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
  const ratio = useStoreSelector(({ eventData }) => eventData.pictureRatios[url ?? '']);

  useEffect(() => {
    if (!url) return;
    pictures.measure(url).then(
      (size) => {
        if (!size.width || !size.height) return;
        const payload = { url, ratio: size.height / size.width };
        dispatch({ type: EVENT_PICTURE_MEASURED, payload });
      },
      () => {},
    );
  }, [url, dispatch]);

  return ratio ? ratio * width : defaultHeight;
}
