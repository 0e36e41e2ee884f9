import { getEventPeople, searchEventPeople, updatePeopleMember } from '@/api/endpoints/community';
import type { VenuePerson } from '@/api/records/community';
import { changeMembership } from '@/community/services/changeMembership';
import { tellSearcher } from '@/community/services/tellSearcher';
import { networkValidator } from '@/foundation/connection/connectivity';
import { ATTENDEES_FETCH_COUNT } from '@/foundation/constants';
import { onError } from '@/foundation/errors/onError';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import { eventIdSelector } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction, RootState, StoreAction } from '@/foundation/store/types';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

// The directory of people that an event with a venue has

const getOwnId = (state: RootState) => state.userProfile.person.id;

type Search = {
  eventId: number;
  query?: string;
  /** Counted from 0. */
  page: number;
  isLoadingList?: boolean;
  isRefreshing?: boolean;
  isInfinite?: boolean;
};

/** The latest search. An answer to an earlier one would get between its pages. */
let latest = {};

/** Fetches a page of those who match. */
export const searchEventAttendees =
  ({ eventId, query = '', page, ...flags }: Search): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const search = {};
    latest = search;
    const isWanted = () => latest === search;
    dispatch({ type: types.GET_PEOPLE_START, payload: { query, ...flags } });
    if (await networkValidator()) {
      const ownId = getOwnId(getState());
      const ask = async (): Promise<StoreAction> => {
        const options = { query, page, size: ATTENDEES_FETCH_COUNT, ownId };
        const answer = await tellSearcher(query, searchEventPeople(eventId, options));
        return { type: types.PEOPLE_FETCHED, payload: { ...answer, query } };
      };
      await dispatch(forOpenEvent({ name: 'people', about: { query, page }, eventId, ask }));
    } else if (isWanted()) {
      showToast(errors.noConnection);
    }
    if (isWanted()) dispatch({ type: types.GET_PEOPLE_END });
  };

/** Looks people up who are not on the device. Null when that fails, nothing when it can't be tried. */
export const getPeopleByUserProfileIds =
  (
    eventId: number,
    ownId: number | undefined,
    ids: number[] = [],
  ): AsyncAction<Promise<VenuePerson[] | null | undefined>> =>
  async (dispatch, getState) => {
    if (!(await networkValidator())) {
      showToast(errors.noConnection);
      return undefined;
    }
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
    ask: () => updatePeopleMember(eventId, isHidden),
    done: {
      type: isHidden
        ? types.EVENT_LEAVE_PEOPLE_COMMUNITY_ONLINE
        : types.EVENT_JOIN_PEOPLE_COMMUNITY_ONLINE,
    },
    failed: { type: types.EVENT_JOIN_PEOPLE_COMMUNITY_ERROR },
  });

export const setJoinStep = (step: number): StoreAction => ({
  type: types.SET_JOIN_STEP,
  payload: { step },
});
