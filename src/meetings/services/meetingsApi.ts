/*
 * Builds the meetings cache in two steps: `reading` holds the queries and the tags they provide,
 * and the mutations are injected afterwards, because their handler patches the list through
 * `reading`. Cancelling and declining change the cached list as soon as they start, and undo just
 * their own change when the request fails. The tags they invalidate then make the queries in use
 * fetch again, so that the server's list replaces the guess.
 */
import { type BaseQueryApi, createApi } from '@reduxjs/toolkit/query/react';
import { getRegisteredSessions } from '@/agenda/selectors';
import {
  accepting,
  availabilityQuery,
  cancelling,
  declining,
  locationsQuery,
  meetingCreation,
  meetingQuery,
  meetingsQuery,
  type OfEvent,
  type OfMeeting,
} from '@/api/endpoints/meetings';
import { queryService } from '@/api/queryService';
import type { Meeting, TimedMeeting } from '@/api/records/meetings';
import type { RootState } from '@/foundation/store/types';
import { isSameId } from '@/foundation/utilities/isSameId';
import { withFreeTimeslot, withMeetingBack } from '@/meetings/freeTimeslot';
import { transformScheduleResponseData, transformSingleMeeting } from '@/meetings/meetingList';
import { validateLocationsResponse } from '@/meetings/services/validateLocationsResponse';

/** Each list with a freed time is an answer of its own. What changes at once is the one without. */
type Listed = OfEvent & { deletedMeetingId?: Meeting['id'] | null };

/**
 * Has to stand apart from the mutations: `addFreeTimeslot` uses its typed `endpoints` and `util`,
 * and a handler that named the api it belongs to would make the inferred type refer to itself.
 */
const reading = createApi({
  ...queryService,
  reducerPath: 'meetings',
  tagTypes: ['MeetingAvailability', 'MeetingsSchedule', 'MeetingLocations'],
  // The list and the single meeting share the tag `MeetingsSchedule`, so one answered invitation
  // refreshes both. The argument is the cache key: a list with a `deletedMeetingId` is held beside
  // the one without, and patching one leaves the other as it was.
  endpoints: (build) => ({
    getMeetings: build.query<TimedMeeting[], Listed>({
      ...meetingsQuery((meetings, { deletedMeetingId }: Listed) =>
        transformScheduleResponseData(meetings, deletedMeetingId),
      ),
      providesTags: ['MeetingsSchedule'],
    }),
    getMeetingById: build.query({
      ...meetingQuery(transformSingleMeeting),
      providesTags: ['MeetingsSchedule'],
    }),
    getMeetingAvailability: build.query({
      ...availabilityQuery,
      providesTags: ['MeetingAvailability'],
    }),
    getMeetingLocations: build.query({
      ...locationsQuery(validateLocationsResponse),
      providesTags: ['MeetingLocations'],
    }),
  }),
});

type Store = Pick<BaseQueryApi, 'dispatch' | 'getState'>;

/** Takes a meeting off the list before the server has answered. Gives what takes that back. */
function addFreeTimeslot({ eventId, meetingId }: OfMeeting, { dispatch, getState }: Store) {
  const state = getState() as RootState;
  // Undefined when the list without a freed time has not been fetched. The meeting is kept from
  // here, as the undo needs it after it has left the list.
  const held = reading.endpoints.getMeetings.select({ eventId })(state).data;
  const meeting = held?.find(({ id }) => isSameId(id, meetingId));
  // With nothing listed there is nothing to change, but the caller still needs a function for its
  // `catch`.
  if (!meeting) return () => {};
  // The recipe gets the list as the cache holds it when `change` is called, not as it was when the
  // answer was sent.
  const change = (recipe: (meetings: TimedMeeting[]) => TimedMeeting[]) => {
    dispatch(reading.util.updateQueryData('getMeetings', { eventId }, recipe));
  };
  const seats = getRegisteredSessions(state);
  change((meetings) => withFreeTimeslot(meetings, meetingId, seats));
  // Puts back one meeting, not a copy of the old list. Say A and B are declined together, and A is
  // refused while B goes through: a copy taken before A would bring B back as well.
  return () => change((meetings) => withMeetingBack(meetings, meeting));
}

async function showAtOnce(
  meeting: OfMeeting,
  { queryFulfilled, ...store }: Store & { queryFulfilled: Promise<unknown> },
): Promise<void> {
  // The argument of `catch` is worked out first, so the list changes at once and just the undo
  // waits for a failure. Catching also keeps this handler from rejecting; whoever dispatched the
  // mutation still gets the error in its result.
  await queryFulfilled.catch(addFreeTimeslot(meeting, store));
}

/** The person's meetings, the answers to them, and when others are free. */
export const meetingsApi = reading.injectEndpoints({
  // A fixed array of tags is invalidated after a refusal too, so the list is asked for again
  // either way. `createMeeting` decides by the failure: one with status 409 invalidates both tags,
  // one without a status none.
  endpoints: (build) => ({
    createMeeting: build.mutation({
      ...meetingCreation,
      // A refused time may be gone. After a lost connection asking would only fail too, and hide why.
      invalidatesTags: (_, failure) =>
        failure && !failure.status ? [] : ['MeetingAvailability', 'MeetingsSchedule'],
    }),
    cancelMeeting: build.mutation({
      query: cancelling,
      onQueryStarted: showAtOnce,
      invalidatesTags: ['MeetingAvailability', 'MeetingsSchedule'],
    }),
    declineInvitation: build.mutation({
      query: declining,
      onQueryStarted: showAtOnce,
      invalidatesTags: ['MeetingsSchedule'],
    }),
    acceptInvitation: build.mutation({
      query: accepting,
      invalidatesTags: ['MeetingAvailability', 'MeetingsSchedule'],
    }),
  }),
});

export const {
  useGetMeetingsQuery,
  useGetMeetingByIdQuery,
  useGetMeetingAvailabilityQuery,
  useGetMeetingLocationsQuery,
  useCreateMeetingMutation,
  useCancelMeetingMutation,
  useDeclineInvitationMutation,
  useAcceptInvitationMutation,
} = meetingsApi;
