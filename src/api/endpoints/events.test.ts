/*
 * Runs the event endpoints, the organiser's groups and the profile against a local platform that
 * tests steer with `lever`. Each case pairs a call with the least its answer must hold. The calls
 * share event 77 and group 7, which are set up before every test.
 */
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { getWLEventsByGroupId } from '@/api/endpoints/eventGroups';
import {
  generateRivoUrl,
  getEventById,
  getHasWLPublicEventsByGroup,
  getVenueConfig,
} from '@/api/endpoints/events';
import { getUserProfile } from '@/api/endpoints/profiles';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';

const platform = localPlatform();
signedIn(platform);
beforeEach(async () => {
  // `getWLEventsByGroupId` sends this id as `groupIds`, and its case expects `configId: 7` back.
  jest.replaceProperty(WhiteLabelConfig, 'WLConfigId', '7');
  await platform.lever('PATCH /_test/events/77', { venueConfig: { enabled: true } });
});

const cases = [
  {
    what: 'an event',
    ask: () => getEventById(77),
    gives: { id: 77 },
  },
  {
    what: 'its networking features',
    ask: () => getVenueConfig(70, 77),
    gives: { enabled: true },
  },
  {
    what: 'its badge timeline',
    ask: () => generateRivoUrl({ eventId: 77 }),
    gives: expect.stringMatching(/^http.*77$/),
  },
  {
    what: "an organiser's groups",
    ask: getWLEventsByGroupId,
    gives: [{ configId: 7, events: expect.arrayContaining([expect.objectContaining({ id: 77 })]) }],
  },
  {
    what: 'whoever is signed in',
    ask: getUserProfile,
    gives: { firstName: 'Anna' },
  },
];

test.each(cases)('$what, or a failure in place of half an answer', async ({ ask, gives }) => {
  // The wrapping object is needed because `toMatchObject` takes only objects, while the badge
  // timeline gives a plain string.
  expect({ answer: await ask() }).toMatchObject({ answer: gives });
  // This body is JSON that breaks off in the middle. The good answer is checked first, since the
  // rule would spoil it.
  await platform.lever('POST /_test/rules', { path: '/', body: '{"id":77,"event":{"na' });
  await expect(ask()).rejects.toThrow('has no usable body');
});

test('only a clear no means that an organiser has no open event', async () => {
  // The page of HTML is no boolean, so it falls back to true like a real yes. Only the third round
  // expects false.
  for (const body of [true, '<html>Welcome to the hotel', false]) {
    await platform.lever('POST /_test/rules', { path: '/hasPublicEvent', times: 1, body });
    expect(await getHasWLPublicEventsByGroup()).toBe(body !== false);
  }
});
