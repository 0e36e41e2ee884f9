import { isCancel } from 'axios';
import { toggleMarker } from '@/agenda/slices/markers';
import { fetchLikes, fetchMarkers, sendMarker } from '@/api/endpoints/markers';
import { getPerson } from '@/api/endWithPerson';
import type { EventMarker, MarkerRequest } from '@/api/records/agenda';
import { reasonOfRefusal } from '@/api/refusals';
import { MARKERS_TYPES } from '@/foundation/constants';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import { eventIdSelector } from '@/foundation/event/selectors';
import {
  ADD_TO_CAL_START,
  ADD_TO_CAL_STOP,
  GET_ENTITY_MARKERS_TOTAL_ONLINE,
  GET_EVENT_MARKERS_ONLINE,
  LIKE_SESSION_START,
  LIKE_SESSION_STOP,
  TOGGLE_EVENT_MARKER_ON_CLIENT,
} from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';
import { showToast } from '@/foundation/toast';

/** What was pressed, and taken back, since the app started, and by whom. */
const pressed: { marker: MarkerRequest; person: string }[] = [];
const pressedBy = (by: string) =>
  pressed.flatMap(({ marker, person }) => (person === by ? marker : []));
/** Those of them that the server hasn't confirmed. */
const underWay = new Set<MarkerRequest>();

/**
 * All hearts and likes of the person, of all events. The answer may not know yet of those that were
 * pressed while it was on its way, or were on theirs when it was asked for.
 */
export const getEventMarkers = (): AsyncAction<Promise<void>> => (dispatch, getState) => {
  const ask = async (): Promise<StoreAction> => {
    const person = getPerson();
    const own = pressedBy(person);
    const firstUnsaved = own.findIndex((marker) => underWay.has(marker));
    const known = firstUnsaved < 0 ? own.length : firstUnsaved;
    const markers = await fetchMarkers();
    const payload = pressedBy(person).slice(known).reduce(toggleMarker, markers);
    return { type: GET_EVENT_MARKERS_ONLINE, payload };
  };
  return dispatch(forOpenEvent({ name: 'markers', eventId: eventIdSelector(getState()), ask }));
};

function toggleOnClient(marker: MarkerRequest): StoreAction {
  pressed.push({ marker, person: getPerson() });
  return { type: TOGGLE_EVENT_MARKER_ON_CLIENT, payload: marker };
}

/** Fetches how many people like a session or a speaker. */
export const getTotalEntityMarkers =
  (entity: Omit<EventMarker, 'markerType'>): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    try {
      const count = await fetchLikes(entity);
      dispatch({ type: GET_ENTITY_MARKERS_TOTAL_ONLINE, payload: { ...entity, count } });
    } catch (error) {
      onError({ error });
    }
  };

/**
 * Marks a session as a favourite or a speaker as liked, or takes the mark away. The store shows it
 * at once and takes it back when the server refuses. Tells whether it was saved.
 */
export const setOrDeleteEventMarkers =
  (marker: MarkerRequest): AsyncAction<Promise<boolean>> =>
  async (dispatch) => {
    const isLike = marker.markerType === MARKERS_TYPES.like;
    const stop = isLike ? LIKE_SESSION_STOP : ADD_TO_CAL_STOP;
    if (isLike) dispatch({ type: LIKE_SESSION_START });
    else dispatch({ type: ADD_TO_CAL_START, payload: marker.entityId });
    dispatch(toggleOnClient(marker));
    underWay.add(marker);
    try {
      await sendMarker(marker);
      if (isLike) dispatch(getTotalEntityMarkers(marker));
      dispatch({ type: stop });
      return true;
    } catch (error) {
      if (isCancel(error)) return false; // what the store holds now is the next person's
      dispatch(toggleOnClient({ ...marker, removeMarker: !marker.removeMarker }));
      const reason = reasonOfRefusal(error);
      if (reason) showToast(reason);
      const errorType = reason ? '' : ERROR_TYPES.generalErrorOnAction;
      onError({ error, errorType, actionType: stop, isAwaited: true });
      return false;
    } finally {
      underWay.delete(marker);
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
