import { isCancel } from 'axios';
import { toggleMarker } from '@/agenda/slices/markers';
import { fetchLikes, fetchMarkers, sendMarker } from '@/api/endpoints/markers';
import { getPerson } from '@/api/endWithPerson';
import type { EventMarker, MarkerRequest } from '@/api/records/agenda';
import { reasonOfRefusal } from '@/api/refusals';
import { MARKERS_TYPES } from '@/foundation/constants';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { forOpenEvent, outdate } from '@/foundation/event/forOpenEvent';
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

type Wish = {
  person: string;
  marker: MarkerRequest;
  /** Whether the server has the marker, as far as it has said. */
  isSet: boolean;
};

/** What the server doesn't have yet: for each marker, what its person wants now. */
const wishes = new Map<string, Wish>();

/** All hearts and likes of the person, of all events. Those that are on their way stay as they show. */
export const getEventMarkers = (): AsyncAction<Promise<void>> => (dispatch, getState) => {
  const ask = async (): Promise<StoreAction> => {
    const markers = await fetchMarkers();
    const own = [...wishes.values()].filter(({ person }) => person === getPerson());
    const payload = own.map(({ marker }) => marker).reduce(toggleMarker, markers);
    return { type: GET_EVENT_MARKERS_ONLINE, payload };
  };
  return dispatch(forOpenEvent({ name: 'markers', eventId: eventIdSelector(getState()), ask }));
};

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

/** One call at a time. What the person has changed meanwhile goes out after it. */
async function send(wish: Wish): Promise<void> {
  const { marker } = wish;
  const hasChanged = () => wish.marker.removeMarker !== marker.removeMarker;
  try {
    await sendMarker(marker);
    wish.isSet = !marker.removeMarker;
  } catch (failure) {
    if (isCancel(failure) || !hasChanged()) throw failure;
  }
  if (hasChanged()) await send(wish);
}

/**
 * Marks a session as a favourite or a speaker as liked, or takes the mark away. The store shows it
 * at once and takes it back when the server refuses.
 */
export const setOrDeleteEventMarkers =
  (marker: MarkerRequest): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const { eventId, markerType, entity, entityId } = marker;
    const isLike = markerType === MARKERS_TYPES.like;
    const stop = isLike ? LIKE_SESSION_STOP : ADD_TO_CAL_STOP;
    if (isLike) dispatch({ type: LIKE_SESSION_START });
    else dispatch({ type: ADD_TO_CAL_START, payload: entityId });
    dispatch({ type: TOGGLE_EVENT_MARKER_ON_CLIENT, payload: marker });

    const person = getPerson();
    const key = [person, eventId, markerType, entity, entityId].join();
    const underWay = wishes.get(key);
    if (underWay) {
      underWay.marker = marker;
      return;
    }
    const wish = { person, marker, isSet: marker.removeMarker };
    wishes.set(key, wish);
    try {
      await send(wish);
      dispatch({ type: stop });
      dispatch(outdate('markers'));
    } catch (error) {
      if (isCancel(error)) return; // what the store holds now is the next person's
      const { isSet } = wish;
      if (isSet === wish.marker.removeMarker) {
        const payload = { ...marker, removeMarker: !isSet };
        dispatch({ type: TOGGLE_EVENT_MARKER_ON_CLIENT, payload });
      }
      const reason = reasonOfRefusal(error);
      if (reason) showToast(reason);
      const errorType = reason ? '' : ERROR_TYPES.generalErrorOnAction;
      onError({ error, errorType, actionType: stop, isAwaited: true });
      dispatch(getEventMarkers()); // the server may have it: then only its answer was lost
    } finally {
      wishes.delete(key);
    }
    if (isLike) dispatch(getTotalEntityMarkers(marker));
  };

type Favourite = { id: number; isAddedToSchedule: boolean };

/** Gives a session of the open event a heart, or takes it back. */
export const toggleFavourite =
  ({ id, isAddedToSchedule }: Favourite): AsyncAction<Promise<void>> =>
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
