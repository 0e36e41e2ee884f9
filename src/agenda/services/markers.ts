import type { EventMarker, MarkerRequest } from '@/agenda/types';
import { listOf } from '@/api/answers';
import { ajaxRequest } from '@/api/requests';
import { MARKERS_TYPES } from '@/foundation/constants';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import {
  ADD_TO_CAL_START,
  ADD_TO_CAL_STOP,
  GET_EVENT_MARKERS_ONLINE,
  TOGGLE_EVENT_MARKER_ON_CLIENT,
} from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';
import { showToast } from '@/foundation/toast';

const MARKERS = '/api/v2/userProfile/markers';
/** The server explains this refusal in words for the person. */
const REFUSED_WITH_REASON = 4003;

type Refusal = {
  response?: { data?: { error?: { 'error-code'?: number; message?: string } } };
};

/** All hearts and likes of the person, of all events. */
export const getEventMarkers = (): AsyncAction<Promise<void>> => async (dispatch) => {
  try {
    const answer = await ajaxRequest<EventMarker[]>({ method: 'get', url: MARKERS });
    if (answer.status !== 200) throw new Error(`Wrong status: ${answer.status}`);
    dispatch({
      type: GET_EVENT_MARKERS_ONLINE,
      payload: answer.data ? (listOf(answer) as EventMarker[]) : [],
    });
  } catch (error) {
    onError({ error });
  }
};

const toggleOnClient = (marker: MarkerRequest): StoreAction => ({
  type: TOGGLE_EVENT_MARKER_ON_CLIENT,
  payload: marker,
});

async function send(marker: MarkerRequest) {
  const answer = marker.removeMarker
    ? await ajaxRequest({ method: 'delete', url: MARKERS, data: { data: marker } })
    : await ajaxRequest({ method: 'post', url: MARKERS, data: marker });
  if (answer.status !== 200) throw new Error(`Wrong status: ${answer.status}`);
  return answer;
}

/**
 * Marks a session as a favourite, or takes the mark away. The store shows it at once and takes it
 * back when the server refuses; nothing is returned then.
 */
export const setOrDeleteEventMarkers =
  (marker: MarkerRequest): AsyncAction<Promise<unknown>> =>
  async (dispatch) => {
    dispatch({ type: ADD_TO_CAL_START, payload: marker.entityId });
    dispatch(toggleOnClient(marker));
    try {
      const answer = await send(marker);
      dispatch({ type: ADD_TO_CAL_STOP });
      return answer;
    } catch (error) {
      dispatch(toggleOnClient({ ...marker, removeMarker: !marker.removeMarker }));
      const refusal = (error as Refusal).response?.data?.error;
      const reason = refusal?.['error-code'] === REFUSED_WITH_REASON && refusal.message;
      if (reason) showToast(reason);
      const errorType = reason ? '' : ERROR_TYPES.generalErrorOnAction;
      onError({ error, errorType, actionType: ADD_TO_CAL_STOP });
      return undefined;
    }
  };

type Favourite = { id: number; isAddedToSchedule: boolean };

/** Gives a session of the open event a heart, or takes it back. */
export const toggleFavourite =
  ({ id, isAddedToSchedule }: Favourite): AsyncAction<Promise<unknown>> =>
  (dispatch, getState) =>
    dispatch(
      setOrDeleteEventMarkers({
        eventId: eventIdSelector(getState()),
        markerType: MARKERS_TYPES.addToCal,
        entity: 'sessions',
        entityId: id,
        removeMarker: isAddedToSchedule,
      }),
    );
