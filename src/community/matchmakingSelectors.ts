import { createSelector, weakMapMemoize } from '@reduxjs/toolkit';
import type { AttributeDefinition, ProfileAttribute } from '@/api/records/profiles';
import { headerOf, IN_HEADER, textIn } from '@/community/contactHeader';
import { matchmakingPeopleService } from '@/community/services/matchmakingPeopleService';
import { profileService } from '@/community/services/profileService';
import type { ContactCardField, MatchmakingContactCard } from '@/community/types';
import { FIELD_VISIBILITY } from '@/foundation/constants';
import { eventIdSelector } from '@/foundation/event/selectors';
import { featureFlagKeys, getFeatureFlagFromStore } from '@/foundation/flags/featureFlags';
import type { RootState } from '@/foundation/store/types';
import { arrayToObj } from '@/foundation/utilities/collections';

/** Whether people find each other by shared interests. */
export const hasMatchmaking = (state: RootState) =>
  Boolean(getFeatureFlagFromStore(state, featureFlagKeys.hasMatchmakingEnabled));

// What the event's matchmaking community knows of the signed-in person

// Made once for each event: they are asked at every change of the store.
const { getProfile, getAttributes } = profileService.endpoints;
const profileFor = weakMapMemoize((eventId: number) => getProfile.select({ eventId }));
const attributesFor = weakMapMemoize((eventId: number) => getAttributes.select({ eventId }));

/** Nothing while it is not loaded. */
export const userMatchmakingProfileSelector = (state: RootState) =>
  profileFor(eventIdSelector(state))(state).data;

/** Its attributes by their keys. */
export const userMatchmakingProfileObjectSelector = createSelector(
  [userMatchmakingProfileSelector],
  (profile): Record<string, ProfileAttribute | undefined> =>
    arrayToObj(profile?.attributes ?? [], 'key'),
);

/** Also while nothing is known. */
export const userJoinedMatchmakingCommunitySelector = (state: RootState) =>
  !userMatchmakingProfileSelector(state)?.isHidden;

const NONE: string[] = [];

export const userInterestsSelector = (state: RootState) => {
  const value = userMatchmakingProfileObjectSelector(state).interests?.value;
  return Array.isArray(value) ? value : NONE;
};

/** The fields that a profile has in the open event, in their order. */
export const matchmakingAttributesSelector = (state: RootState) =>
  attributesFor(eventIdSelector(state))(state).data?.attributes;

type FilledAttribute = AttributeDefinition & Pick<ProfileAttribute, 'value'>;

/** One of them, with what the person filled in. */
export const matchmakingFilledAttributeSelector = createSelector(
  [
    matchmakingAttributesSelector,
    userMatchmakingProfileObjectSelector,
    (_: RootState, { key }: { key: string }) => key,
  ],
  (definitions, profile, key): FilledAttribute | null => {
    const definition = definitions?.find((one) => one.key === key);
    return definition ? { ...definition, value: profile[key]?.value } : null;
  },
);

const hasEntries = (value: ProfileAttribute['value']) => Array.isArray(value) && value.length > 0;

/** By type, whether a value counts as filled in. Of a type that is missing here, none does. */
const isFilled: Record<string, ((value: ProfileAttribute['value']) => boolean) | undefined> = {
  bool: () => true,
  checkboxselect: hasEntries,
  checkbox: hasEntries,
  text: Boolean,
  textarea: Boolean,
  list: Boolean,
  number: Boolean,
  url: Boolean,
  image: Boolean,
};

const SOCIALS = ['linkedinPage', 'facebookPage', 'twitter'];

/** The person's public attributes, as others see them. */
export const matchmakingContactSelector = createSelector(
  [matchmakingAttributesSelector, userMatchmakingProfileObjectSelector],
  (definitions = [], profile): MatchmakingContactCard => {
    const shown = definitions.filter(({ key, type }) => {
      const { value, visibility } = profile[key] ?? {};
      return visibility === FIELD_VISIBILITY.public && isFilled[type]?.(value);
    });
    const fields = shown.map((definition) => ({ ...definition, ...profile[definition.key] }));
    const without = (keys: string[]) => fields.filter(({ key }) => !keys.includes(key));
    const byKey: Record<string, ContactCardField | undefined> = arrayToObj(fields, 'key');
    return {
      header: headerOf(byKey),
      contact: without([...IN_HEADER, ...SOCIALS]),
      profilePreviewData: without(['title', 'company', ...SOCIALS]).filter(
        ({ deletable }) => deletable,
      ),
      socials: {
        twitterHandle: textIn(byKey.twitter),
        linkedinUrl: textIn(byKey.linkedinPage),
        facebookUrl: textIn(byKey.facebookPage),
      },
    };
  },
);

// Its search, and what the person was asked once

export const queryArgsSelector = (state: RootState) => state.matchingCommunity.queryArgs;

export const ifInterestsShownSelector = (state: RootState) =>
  eventIdSelector(state) in state.matchingCommunity.userInterestsShownEvents;

/** There is nothing to ask of who has a picture. */
export const getImageUploadPromoShown = (state: RootState) =>
  eventIdSelector(state) in state.matchingCommunity.imageUploadPromoShownEvents ||
  Boolean(textIn(userMatchmakingProfileObjectSelector(state).thumbnailUrl));

/** Somebody in the list, which stays when a search fails. */
export function matchmakingPersonSelector(state: RootState, userProfileId: number) {
  const { endpoints, util } = matchmakingPeopleService;
  return util
    .selectCachedArgsForQuery(state, 'searchPeople')
    .filter(({ eventId }) => eventId === eventIdSelector(state))
    .flatMap((search) => endpoints.searchPeople.select(search)(state).data?.pages ?? [])
    .flatMap(({ content }) => content)
    .find((person) => person.userProfileId === userProfileId);
}
