import { storeWith } from 'tests/storeWith';
import { getShownPerson } from '@/community/selectors';
import { profileService } from '@/community/services/profileService';
import { featureFlagKeys } from '@/foundation/flags/featureFlags';

const attributes = [
  { key: 'firstName', value: 'Anna' },
  { key: 'thumbnailUrl', value: 'anna.png' },
];

test.each([
  { eventId: 121, shown: { id: 1, firstName: 'Anna', photo: 'anna.png' } },
  { eventId: 77, shown: {} },
])('at matchmaking event 121, the profile for $eventId shows as $shown', ({ eventId, shown }) => {
  const store = storeWith({
    eventData: { event: { id: 121, name: 'The Ferment Fair' } },
    featuresFlags: { [featureFlagKeys.hasMatchmakingEnabled]: true },
  });
  const value = { userProfileId: 1, isHidden: false, attributes };
  const answer = profileService.util.upsertQueryEntries([
    { endpointName: 'getProfile', arg: { eventId }, value },
  ]);
  const profile = profileService.reducer(undefined, answer);
  expect(getShownPerson({ ...store.getState(), profile })).toEqual(shown);
});
