import { getEventPeople, searchEventPeople, updatePeopleMember } from '@/api/endpoints/community';
import type { VenuePerson } from '@/api/records/community';
import { changeMembership } from '@/community/services/changeMembership';
import { getVenueUserProfileDetails } from '@/community/services/readProfile';
import { inProfileQueue } from '@/community/services/saveWhole';
import type { ListLoading } from '@/community/slices/memberPages';
import { networkValidator } from '@/foundation/connection/connectivity';
import { ATTENDEES_FETCH_COUNT } from '@/foundation/constants';
import { onError } from '@/foundation/errors/onError';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import { eventIdSelector } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, StoreAction } from '@/foundation/store/types';

// The directory of people that an event with a venue has

type Search = Partial<ListLoading> & {
  eventId: number;
  /** Missing: the text that was searched for last. */
  query?: string;
  /** Counted from 0. */
  page: number;
};

/** Fetches a page of those who match. */
export const searchEventAttendees =
  ({ eventId, page, ...search }: Search): AsyncAction<Promise<void>> =>
  (dispatch, getState) => {
    const { query = getState().people.query, ...flags } = search;
    dispatch({ type: types.GET_PEOPLE_START, payload: { query, ...flags } });
    const size = ATTENDEES_FETCH_COUNT;
    const asked = { q: query, offset: page * size, count: size };
    const ask = async (): Promise<StoreAction> => {
      const ownId = getState().userProfile.person.id;
      const answer = await searchEventPeople(eventId, { query, page, size, ownId });
      return { type: types.PEOPLE_FETCHED, payload: { ...answer, asked } };
    };
    const failed = types.GET_PEOPLE_END;
    networkValidator(() => {}); // tells who is offline
    return dispatch(forOpenEvent({ name: 'people', about: asked, eventId, ask, failed }));
  };

/** Looks people up who are not on the device. Null when that fails, nothing when it can't be tried. */
export const getPeopleByUserProfileIds =
  (
    eventId: number,
    ownId: number | undefined,
    ids: number[] = [],
  ): AsyncAction<Promise<VenuePerson[] | null | undefined>> =>
  async (dispatch, getState) => {
    if (!(await networkValidator(() => {}))) return undefined;
    try {
      const payload = await getEventPeople(eventId, ids, ownId);
      if (eventIdSelector(getState()) === eventId) {
        dispatch({ type: types.GET_PEOPLE_MEMBERS_FETCHED, payload });
      }
      return payload;
    } catch (error) {
      onError({ error });
      return null;
    }
  };

/** Shows the person in the directory, which is to join, or takes them out of it. */
export const togglePeople = ({ eventId, isHidden }: { eventId: number; isHidden: boolean }) =>
  changeMembership(eventId, {
    start: { type: types.EVENT_JOIN_PEOPLE_COMMUNITY_START },
    ask: () => inProfileQueue(() => updatePeopleMember(eventId, isHidden)),
    done: {
      type: isHidden
        ? types.EVENT_LEAVE_PEOPLE_COMMUNITY_ONLINE
        : types.EVENT_JOIN_PEOPLE_COMMUNITY_ONLINE,
    },
    failed: { type: types.EVENT_JOIN_PEOPLE_COMMUNITY_ERROR },
    check: getVenueUserProfileDetails(eventId),
  });

export const setJoinStep = (step: number): StoreAction => ({
  type: types.SET_JOIN_STEP,
  payload: { step },
});
