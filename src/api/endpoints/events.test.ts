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
  jest.replaceProperty(WhiteLabelConfig, 'WLConfigId', '7');
  await platform.lever('PATCH /_test/events/77', { venueConfig: { enabled: true } });
});

const cases = [
  {
    what: 'an event',
    ask: async () => (await getEventById(77)).data.event,
    gives: { id: 77 },
  },
  {
    what: 'its networking features',
    ask: async () => (await getVenueConfig(70, 77)).data[0],
    gives: { enabled: true },
  },
  {
    what: 'its badge timeline',
    ask: async () => (await generateRivoUrl({ eventId: 77 })).data,
    gives: expect.stringMatching(/^http.*77$/),
  },
  {
    what: "an organiser's groups",
    ask: getWLEventsByGroupId,
    gives: [{ configId: 7, events: expect.arrayContaining([expect.objectContaining({ id: 77 })]) }],
  },
  {
    what: 'whoever is signed in',
    ask: async () => (await getUserProfile()).data,
    gives: { firstName: 'Anna' },
  },
];

test.each(cases)('$what, or a failure in place of half an answer', async ({ ask, gives }) => {
  expect({ answer: await ask() }).toMatchObject({ answer: gives });
  await platform.lever('POST /_test/rules', { path: '/', body: '{"id":77,"event":{"na' });
  await expect(ask()).rejects.toThrow('The answer is no');
});

test('only a clear no means that an organiser has no open event', async () => {
  for (const body of [true, '<html>Welcome to the hotel', false]) {
    await platform.lever('POST /_test/rules', { path: '/hasPublicEvent', times: 1, body });
    expect((await getHasWLPublicEventsByGroup()).data).toBe(body !== false);
  }
});
