import { fetchMarkers, sendMarker } from '@/api/endpoints/markers';
import type { MarkerRequest } from '@/api/records/agenda';
import { reasonOfRefusal } from '@/api/refusals';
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

/** All hearts and likes of the person, of all events. */
export const getEventMarkers = (): AsyncAction<Promise<void>> => async (dispatch) => {
  try {
    dispatch({ type: GET_EVENT_MARKERS_ONLINE, payload: await fetchMarkers() });
  } catch (error) {
    onError({ error });
  }
};

const toggleOnClient = (marker: MarkerRequest): StoreAction => ({
  type: TOGGLE_EVENT_MARKER_ON_CLIENT,
  payload: marker,
});

/**
 * Marks a session as a favourite, or takes the mark away. The store shows it at once and takes it
 * back when the server refuses. Tells whether it was saved.
 */
export const setOrDeleteEventMarkers =
  (marker: MarkerRequest): AsyncAction<Promise<boolean>> =>
  async (dispatch) => {
    dispatch({ type: ADD_TO_CAL_START, payload: marker.entityId });
    dispatch(toggleOnClient(marker));
    try {
      await sendMarker(marker);
      dispatch({ type: ADD_TO_CAL_STOP });
      return true;
    } catch (error) {
      dispatch(toggleOnClient({ ...marker, removeMarker: !marker.removeMarker }));
      const reason = reasonOfRefusal(error);
      if (reason) showToast(reason);
      const errorType = reason ? '' : ERROR_TYPES.generalErrorOnAction;
      onError({ error, errorType, actionType: ADD_TO_CAL_STOP });
      return false;
    }
  };

type Favourite = { id: number; isAddedToSchedule: boolean };

/** Gives a session of the open event a heart, or takes it back. */
export const toggleFavourite =
  ({ id, isAddedToSchedule }: Favourite): AsyncAction<Promise<boolean>> =>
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
