import type { Session } from '@/api/records/agenda';
import { SESSION_PICTURES_MEASURED } from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import type { PictureSize } from '@/platform/pictures/types';

/** Milliseconds in which no picture comes and nobody scrolls: a large list takes a moment to change. */
const PAUSE = 1000;

let measured: Record<string, number> = {};
let keep: (() => void) | undefined;
let timer: ReturnType<typeof setTimeout> | undefined;

/** Lets the proportions that came last wait until the list has come to rest. */
export function letProportionsWait() {
  if (!keep) return;
  clearTimeout(timer);
  timer = setTimeout(keep, PAUSE);
}

/** Keeps the proportions of a session's picture. Many that come one after the other change the list once. */
export const keepProportions =
  ({ thumbnailUrl = '', pictureRatio }: Session, { width, height }: PictureSize): AsyncAction =>
  (dispatch) => {
    const ratio = height / width;
    if (!(ratio > 0 && ratio < Number.POSITIVE_INFINITY)) return;
    // Android measures what it has drawn: in another height, the same picture is a pixel wider.
    if (pictureRatio && Math.abs(ratio - pictureRatio) < 0.01) return;
    measured[thumbnailUrl] = ratio;
    keep = () => {
      keep = undefined;
      dispatch({ type: SESSION_PICTURES_MEASURED, payload: measured });
      measured = {};
    };
    letProportionsWait();
  };
