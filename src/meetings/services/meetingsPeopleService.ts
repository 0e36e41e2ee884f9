import { type BaseQueryApi, createApi } from '@reduxjs/toolkit/query/react';
import {
  type ByProfileId,
  type ByProfileIds,
  getMatchmakingPeopleByProfileIds,
  getPeopleByProfileIds,
  getPersonByProfileId,
  type MeetingPerson,
} from '@/api/endpoints/meetingPeople';
import { queryService } from '@/api/queryService';
import { featureFlagKeys, getFeatureFlagFromStore } from '@/foundation/flags/featureFlags';
import type { RootState } from '@/foundation/store/types';

type Around = [BaseQueryApi, unknown, Parameters<typeof getPersonByProfileId.queryFn>[3]];

const hasMatchmaking = ([{ getState }]: Around): boolean =>
  Boolean(getFeatureFlagFromStore(getState() as RootState, featureFlagKeys.hasMatchmakingEnabled));

/** From the event's matchmaking profiles where it has them, or else from its directory. */
const findPeople = (wanted: ByProfileIds, ...around: Around) =>
  (hasMatchmaking(around) ? getMatchmakingPeopleByProfileIds : getPeopleByProfileIds).queryFn(
    wanted,
    ...around,
  );

/** Null: the event knows nobody with this id. */
async function findPerson({ eventId, userProfileId }: ByProfileId, ...around: Around) {
  if (!hasMatchmaking(around)) {
    return getPersonByProfileId.queryFn({ eventId, userProfileId }, ...around);
  }
  const { data, error } = await findPeople({ eventId, userProfileIds: [userProfileId] }, ...around);
  return error ? { error } : { data: data.at(0) ?? null };
}

const one = createApi({
  ...queryService,
  reducerPath: 'meetingsPeople',
  endpoints: (build) => ({
    getPerson: build.query<MeetingPerson | null, ByProfileId>({ queryFn: findPerson }),
  }),
});

/**
 * The people of the person's meetings. Each has an answer of their own, which `getPeople` fills for
 * many at once: so opening one meeting takes no name from the others.
 */
export const meetingsPeopleService = one.injectEndpoints({
  endpoints: (build) => ({
    getPeople: build.mutation<MeetingPerson[], ByProfileIds>({
      queryFn: findPeople,
      async onQueryStarted({ eventId }, { dispatch, queryFulfilled }) {
        const found = await queryFulfilled.then(
          ({ data }) => data,
          () => [],
        );
        const entries = found.map((value) => ({
          endpointName: 'getPerson' as const,
          arg: { eventId, userProfileId: value.userProfileId },
          value,
        }));
        dispatch(one.util.upsertQueryEntries(entries));
      },
    }),
  }),
});
