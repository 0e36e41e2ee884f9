import { type BaseQueryApi, createApi } from '@reduxjs/toolkit/query/react';
import type { QueryFailure } from '@/api/axiosAuthenticatedBaseQuery';
import { attributesQuery, ownProfileQuery, ownProfileUpdate } from '@/api/endpoints/matchmaking';
import { uploadToCloudinary } from '@/api/endpoints/pictures';
import { causeOf } from '@/api/failures';
import { queryService } from '@/api/queryService';
import type { PeopleProfile } from '@/api/records/matchmaking';
import type { ProfileAttribute } from '@/api/records/profiles';
import { inTurn } from '@/community/services/inTurn';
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
 * The profile is saved whole, so each change begins with the one that the server has. Only attributes
 * can be left out: another device may be changing them. What was saved shows at once, and is then
 * read again.
 */
const saving = <Args extends OfEvent>(change: (args: Args) => Partial<PeopleProfile>) => ({
  queryFn: (args: Args, { dispatch }: BaseQueryApi, _options: unknown, send: Send) =>
    inTurn(async () => {
      const { getProfile } = ownProfile.endpoints;
      const event = { eventId: args.eventId };
      const anew = { subscribe: false, forceRefetch: true };
      const held = await dispatch(getProfile.initiate(event, anew));
      if (!held.isSuccess) return { error: held.error as QueryFailure };

      const sent = { ...held.data, ...change(args) };
      const { error } = await send(ownProfileUpdate(args.eventId, sent));
      if (error) return { error };
      const others = held.data.attributes.filter(
        (one) => !sent.attributes.some(({ key }) => key === one.key),
      );
      const profile = { ...sent, attributes: [...others, ...sent.attributes] };
      dispatch(ownProfile.util.updateQueryData('getProfile', event, () => profile));
      dispatch(getProfile.initiate(event, anew));
      return { data: profile };
    }),
});

type Attributes = OfEvent & {
  /** Those that changed, or all. */
  data: Pick<ProfileAttribute, 'key' | 'value' | 'visibility'>[];
};

/** Editors add fields of their own to an attribute, which stay here. */
const savingAttributes = saving<Attributes>(({ data }) => ({
  attributes: data.map(({ key, value, visibility }) => ({ key, value, visibility })),
}));

type Picture = OfEvent & {
  /** None takes the picture away. */
  image: UploadedFile | null;
};

const savingPicture = {
  async queryFn({ eventId, image }: Picture, api: BaseQueryApi, options: unknown, send: Send) {
    const value = image ? await uploadToCloudinary(image) : '';
    const failure = { data: errors.profileImageUploadFailed, originalError: undefined };
    if (value === undefined) return { error: failure }; // the person was told
    const picture = { key: 'thumbnailUrl', value, visibility: FIELD_VISIBILITY.public };
    const saved = await savingAttributes.queryFn({ eventId, data: [picture] }, api, options, send);
    if (saved.error) {
      onError({ error: causeOf(saved.error), msg: errors.profileImageUploadFailed });
      showToast(errors.profileImageUploadFailed);
    }
    return saved;
  },
};

/** The person's own matchmaking profile, by event. To be in the community is not to be hidden. */
export const profileService = ownProfile.injectEndpoints({
  endpoints: (build) => ({
    updateProfileAttributes: build.mutation(savingAttributes),
    updateProfilePicture: build.mutation(savingPicture),
    joinMatchmakingCommunity: build.mutation(saving<OfEvent>(() => ({ isHidden: false }))),
    leaveMatchmakingCommunity: build.mutation(saving<OfEvent>(() => ({ isHidden: true }))),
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
