import type { AgendaFilter, MarkerRequest } from '@/agenda/types';
import { ajaxRequest } from '@/api/requests';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import {
  ADD_TO_CAL_START,
  ADD_TO_CAL_STOP,
  TOGGLE_EVENT_MARKER_ON_CLIENT,
  UPDATE_FILTER_STATUS,
} from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import { showToast } from '@/foundation/toast';

const MARKERS = '/api/v2/userProfile/markers';
/** The server explains this refusal in words for the person. */
const REFUSED_WITH_REASON = 4003;

type Refusal = {
  response?: { data?: { error?: { 'error-code'?: number; message?: string } } };
};

const toggleOnClient = (marker: MarkerRequest) => ({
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

/** What is left out of the filter stands for no choice. */
export const filterAgenda = ({
  eventId: _,
  ...filter
}: { eventId: number } & Partial<AgendaFilter>) => ({
  type: UPDATE_FILTER_STATUS,
  payload: filter,
});
