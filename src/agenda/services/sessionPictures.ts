import type { Session } from '@/api/records/agenda';
import { SESSION_PICTURES_MEASURED } from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import type { PictureSize } from '@/platform/pictures/types';

/** Milliseconds without another picture that comes: the list has come to rest by then. */
const PAUSE = 1000;

let measured: Record<string, number> = {};
let timer: ReturnType<typeof setTimeout> | undefined;

/** Keeps the proportions of a session's picture. Many that come one after the other change the list once. */
export const keepProportions =
  ({ thumbnailUrl = '', pictureRatio }: Session, { width, height }: PictureSize): AsyncAction =>
  (dispatch) => {
    const ratio = height / width;
    if (!(ratio > 0 && ratio < Number.POSITIVE_INFINITY) || ratio === pictureRatio) return;
    measured[thumbnailUrl] = ratio;
    clearTimeout(timer);
    timer = setTimeout(() => {
      dispatch({ type: SESSION_PICTURES_MEASURED, payload: measured });
      measured = {};
    }, PAUSE);
  };
