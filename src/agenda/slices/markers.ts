/*
 * Keeps a person's hearts and likes together with the like counts, and the flags that show one
 * being saved. A toggle changes the markers and the count at once on the client; later answers
 * replace the markers or set the count outright.
 */
import { type Likes, withLikes, withOwnLike } from '@/agenda/slices/likes';
import type { EventMarker, MarkerRequest } from '@/api/records/agenda';
import * as types from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

type MarkersState = {
  /** Of all events of this person. */
  eventMarkers: EventMarker[];
  likes: Likes;
  /** The session whose heart is being saved. */
  isAddingToCal: number | false;
  isLoadingLike: boolean;
};

export const NO_MARKERS: MarkersState = {
  eventMarkers: [],
  likes: {},
  isAddingToCal: false,
  isLoadingLike: false,
};

/**
 * Takes out the marker that is equal in all four fields, then puts the new one in front unless it
 * is to be removed. Adding the same marker twice therefore leaves one.
 */
export function toggleMarker(
  markers: EventMarker[],
  { removeMarker, ...marker }: MarkerRequest,
): EventMarker[] {
  const fields = ['eventId', 'entity', 'markerType', 'entityId'] as const;
  // One differing field is enough to keep a held marker, so a heart and a like for the same
  // session don't displace each other.
  const others = markers.filter((held) => fields.some((field) => held[field] !== marker[field]));
  return removeMarker ? others : [marker, ...others];
}

/** Hearts and likes. */
export function reactToMarkers<State extends MarkersState>(
  state: State,
  { type, payload }: StoreAction,
): State {
  switch (type) {
    case types.GET_EVENT_MARKERS_ONLINE:
      return { ...state, eventMarkers: payload, isAddingToCal: false, isLoadingLike: false };
    case types.TOGGLE_EVENT_MARKER_ON_CLIENT:
      return {
        ...state,
        eventMarkers: toggleMarker(state.eventMarkers, payload),
        likes: withOwnLike(state.likes, payload),
      };
    case types.ADD_TO_CAL_START:
      return { ...state, isAddingToCal: payload };
    // A session answer ends the saving of a heart just as the stop action does, but leaves a like
    // in progress alone.
    case types.ADD_TO_CAL_STOP:
    case types.GET_AGENDA_SESSIONS_ONLINE:
    case types.GET_AGENDA_FILTERED_SESSIONS_ONLINE:
      return { ...state, isAddingToCal: false };
    case types.GET_AGENDA_SESSIONS_OFFLINE:
      return { ...state, isAddingToCal: false, isLoadingLike: false };
    case types.LIKE_SESSION_START:
      return { ...state, isLoadingLike: true };
    case types.LIKE_SESSION_STOP:
      return { ...state, isLoadingLike: false };
    case types.GET_ENTITY_MARKERS_TOTAL_ONLINE:
      return { ...state, likes: withLikes(state.likes, payload) };
    default:
      return state;
  }
}
