/*
 * Reads the person's matchmaking profile of an event and saves changes to it, with RTK Query as
 * the cache. The queries come first, because a save needs their getProfile and cache tools; the
 * mutations are then injected into the same API. A save reads the held profile, changes it and
 * writes it back whole, then puts the result in the cache and asks for it again. Joining, leaving
 * and attributes differ in the change alone, while a picture is uploaded first and then saved as
 * an attribute.
 */
import { type BaseQueryApi, createApi } from '@reduxjs/toolkit/query/react';
import type { QueryFailure } from '@/api/axiosAuthenticatedBaseQuery';
import {
  attributesQuery,
  heldProfileQuery,
  ownProfileQuery,
  ownProfileUpdate,
} from '@/api/endpoints/matchmaking';
import { uploadToCloudinary } from '@/api/endpoints/pictures';
import { getPerson } from '@/api/endWithPerson';
import { causeOf } from '@/api/failures';
import { ANEW, queryService } from '@/api/queryService';
import { type HeldProfile, PeopleProfile } from '@/api/records/matchmaking';
import * as v from '@/api/valibot';
import { inPictureQueue, saveWhole, withAttributes } from '@/community/services/saveWhole';
import type { AttributeChange } from '@/community/types';
import { FIELD_VISIBILITY } from '@/foundation/constants';
import { onError } from '@/foundation/errors/onError';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import type { UploadedFile } from '@/platform/filePart/types';

type OfEvent = { eventId: number };
type Send = Parameters<typeof ownProfileQuery.queryFn>[3];

const ownProfile = createApi({
  ...queryService,
  reducerPath: 'profile',
  endpoints: (build) => ({
    getProfile: build.query(ownProfileQuery),
    getAttributes: build.query(attributesQuery),
  }),
});

/**
 * Turns a result with an error into a throw, so that a failed read or write rejects inside
 * saveWhole instead of passing for data.
 */
function dataOf<Data>({ data, error }: { data?: Data; error?: unknown }) {
  if (error) throw error;
  return data as Data;
}

/** What was saved shows at once, and is then read again. */
const saving = <Args extends OfEvent>(
  changeBy: (args: Args) => (held: HeldProfile) => HeldProfile,
) => ({
  async queryFn(args: Args, { dispatch }: BaseQueryApi, _options: unknown, send: Send) {
    // Noted before the first await, to be compared afterwards: somebody else may be signed in by
    // then.
    const person = getPerson();
    // Holds eventId alone, for it is also the cache key: with the other args in it, the result
    // would land in an entry that a reader of { eventId } doesn't see.
    const event = { eventId: args.eventId };
    const { getRunningQueryThunk, upsertQueryData } = ownProfile.util;
    try {
      const saved = await saveWhole({
        read: async () => dataOf(await heldProfileQuery.queryFn(event, undefined, undefined, send)),
        change: changeBy(args),
        write: async (profile) => {
          dataOf(await send(ownProfileUpdate(event, profile)));
          return profile;
        },
      });
      const data = v.parse(PeopleProfile, saved);
      const show = () => dispatch(upsertQueryData('getProfile', event, data));
      await show();
      // A read that was asked before the save can't be called off, and would have the last word.
      const older = dispatch(getRunningQueryThunk('getProfile', event));
      // Not awaited, so the mutation ends without it. After an older read, the saved profile is
      // shown again and then a new read starts; RTK Query would skip that one while the older was
      // still pending.
      Promise.resolve(older).then(async () => {
        if (getPerson() !== person) return;
        if (older) await show();
        dispatch(ownProfile.endpoints.getProfile.initiate(event, ANEW));
      });
      return { data };
    } catch (error) {
      // The server may have it: then only its answer was lost.
      if (getPerson() === person) dispatch(ownProfile.endpoints.getProfile.initiate(event, ANEW));
      return { error: error as QueryFailure };
    }
  },
});

const savingMembership = (isHidden: boolean) =>
  saving<OfEvent>(() => (held) => ({ ...held, isHidden }));

type Attributes = OfEvent & {
  data: AttributeChange[];
};

const savingAttributes = saving<Attributes>(({ data }) => withAttributes(data));

type Picture = OfEvent & {
  /** None takes the picture away. */
  image: UploadedFile | null;
};

const savingPicture = {
  // One turn in the queue covers upload and save together. A removal asked for meanwhile starts
  // after both, so its empty value is written last.
  queryFn: ({ eventId, image }: Picture, api: BaseQueryApi, options: unknown, send: Send) =>
    inPictureQueue(async () => {
      const value = image ? await uploadToCloudinary(image) : '';
      const failure = { data: errors.profileImageUploadFailed, originalError: undefined };
      // Undefined means a failed upload, whereas '' is a removal and goes on to be saved.
      if (value === undefined) return { error: failure }; // the person was told
      const picture = { key: 'thumbnailUrl', value, visibility: FIELD_VISIBILITY.public };
      const change = { eventId, data: [picture] };
      const saved = await savingAttributes.queryFn(change, api, options, send);
      if (saved.error) {
        onError({ error: causeOf(saved.error), msg: errors.profileImageUploadFailed });
        showToast(errors.profileImageUploadFailed);
      }
      return saved;
    }),
};

/** The person's own matchmaking profile, by event. To be in the community is not to be hidden. */
export const profileService = ownProfile.injectEndpoints({
  endpoints: (build) => ({
    updateProfileAttributes: build.mutation(savingAttributes),
    updateProfilePicture: build.mutation(savingPicture),
    joinMatchmakingCommunity: build.mutation(savingMembership(false)),
    leaveMatchmakingCommunity: build.mutation(savingMembership(true)),
  }),
});

export const {
  useGetProfileQuery,
  useGetAttributesQuery,
  useUpdateProfileAttributesMutation,
  useUpdateProfilePictureMutation,
  useJoinMatchmakingCommunityMutation,
  useLeaveMatchmakingCommunityMutation,
} = profileService;
