import {
  fetchSingleAttendeeRequest,
  getCommunityMembers,
  getMemberFaces,
  type MembersQuery,
  markLeadRequest,
} from '@/api/endpoints/community';
import type { ClassicPerson } from '@/api/records/community';
import { networkValidator } from '@/foundation/connection/connectivity';
import { ATTENDEES_FETCH_COUNT, ATTENDEES_HWO_VIEWED_FETCH_COUNT } from '@/foundation/constants';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import {
  eventIdSelector,
  getIsKindKnown,
  getIsVenueCommunityEnabled,
} from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AppDispatch, AsyncAction, StoreAction } from '@/foundation/store/types';
import { put, readStore, runAction, untilStore } from '@/foundation/store/waitFor';
import { firstAndLast } from '@/foundation/utilities/firstAndLast';

// The members of an event's classic community

type Page = StoreAction<'EVENT_COMMUNITY_FETCH_BY_QUERY'>['payload'];

/** How to ask for them. Where people have profiles for the event, these say how they are shown. */
function* findRequest() {
  yield* untilStore(getIsKindKnown);
  return (yield* readStore(getIsVenueCommunityEnabled)) ? getMemberFaces : getCommunityMembers;
}

/** The next page of the search, or its first one anew. */
export const fetchMembersPage = (payload: Page = {}): StoreAction => ({
  type: types.EVENT_COMMUNITY_FETCH_BY_QUERY,
  payload,
});

const searchSoon = firstAndLast((dispatch: AppDispatch) => dispatch(fetchMembersPage()), 500);

export const fetchAttendees =
  (query: Partial<MembersQuery>): AsyncAction =>
  (dispatch) => {
    dispatch({ type: types.EVENT_COMMUNITY_UPDATE_QUERY, payload: query });
    searchSoon(dispatch);
  };

export function* fetchCommunityMembers({
  payload: { isInfinite = false, isRefreshing = false },
}: StoreAction<'EVENT_COMMUNITY_FETCH_BY_QUERY'>): Generator<unknown, void> {
  const request = yield* findRequest();
  const eventId = yield* readStore(eventIdSelector);
  const { query, listed, total } = yield* readStore((state) => state.community);
  const isLoadingList = !isInfinite && !isRefreshing;
  yield put({
    type: types.GET_COMMUNITY_ATTENDEES_START,
    payload: { isInfinite, isRefreshing, isLoadingList },
  });
  const offset = isInfinite ? listed.offset + listed.count : 0;
  const left = isInfinite ? total - offset : Number.POSITIVE_INFINITY;
  const page = { ...query, offset, count: Math.min(ATTENDEES_FETCH_COUNT, left) };
  const ask = async (): Promise<StoreAction> => ({
    type: types.GET_COMMUNITY_ATTENDEES_ONLINE,
    payload: { data: await request(eventId, page), asked: page },
  });
  const failed = types.GET_COMMUNITY_ATTENDEES_OFFLINE;
  networkValidator(() => {}); // tells who is offline
  yield* runAction(forOpenEvent({ name: 'classicMembers', about: page, eventId, ask, failed }));
}

/** Those who looked at the person's profile last. */
export const fetchWhoViewedMyProfile = (): StoreAction => ({
  type: types.EVENT_COMMUNITY_FETCH_BY_FILTER,
  payload: { relation: 'view', count: ATTENDEES_HWO_VIEWED_FETCH_COUNT },
});

export function* getCommunityMembersByFilter({
  payload: { relation, count },
}: StoreAction<'EVENT_COMMUNITY_FETCH_BY_FILTER'>): Generator<unknown, void> {
  const request = yield* findRequest();
  const eventId = yield* readStore(eventIdSelector);
  const userId = yield* readStore((state) => state.userProfile.person.id);
  const ask = async (): Promise<StoreAction> => ({
    type: types.GET_COMMUNITY_ATTENDEES_ONLINE,
    payload: {
      data: await request(eventId, { count, filter: relation }),
      isWhoViewedCard: true,
      userId,
    },
  });
  yield* runAction(forOpenEvent({ name: 'profileViewers', eventId, ask }));
}

/** Looks a member up who is not on the device. Fails when the community has nobody with this id. */
export const fetchSingleAttendee =
  (eventId: number, userId: number): AsyncAction<Promise<ClassicPerson>> =>
  async (dispatch, getState) => {
    const attendee = await fetchSingleAttendeeRequest(eventId, userId);
    if (!attendee) throw new Error('no requested attendee');
    if (eventIdSelector(getState()) === eventId) {
      dispatch({ type: types.ADD_ATTENDEE, payload: { attendee } });
    }
    return attendee;
  };

/** Notes a member as a lead, or no longer. */
export const markOrUnmarkAsLead =
  (
    eventId: number,
    { id, myLead }: Pick<ClassicPerson, 'id' | 'myLead'>,
    shouldRemoveFromList = false,
  ): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const markAsLead = !myLead;
    dispatch({ type: types.MARK_AS_LEAD_START, payload: id });
    const ask = async (): Promise<StoreAction> => {
      await markLeadRequest(eventId, id, markAsLead);
      return { type: types.MARK_AS_LEAD_ONLINE, payload: { markAsLead, shouldRemoveFromList } };
    };
    const failed = types.MARK_AS_LEAD_OFFLINE;
    const repeatWhile = () => false;
    await dispatch(forOpenEvent({ name: `lead ${id}`, eventId, ask, failed, repeatWhile }));
  };
