/** @jest-environment node */
import { testPlatform } from './testClient';
import type { ClassicPerson, PeopleProfile, VenuePerson } from './world/records';

const client = testPlatform();
type Caller = Awaited<ReturnType<typeof client.signIn>>;
let anna: Caller;
let ben: Caller;
beforeEach(async () => {
  anna = await client.signIn('anna@example.com');
  ben = await client.signIn('ben@example.com');
});

const PEOPLE = '/api/v2/people/events/77';

test('what a person hides is gone for others at once, also from their searches', async () => {
  const me = (await anna.call(`GET ${PEOPLE}/profiles/me`)).body as PeopleProfile;
  // Ben runs the search, so the result is what other people can find of Anna. Without an interest
  // the filter list stays empty and only the words count.
  const search = async (query: string, interest?: string): Promise<PeopleProfile[]> => {
    const value = { first: 'interests', second: interest };
    const filters = interest ? [{ field: 'ATTRIBUTES_STRING', value, action: 'EQ' }] : [];
    const request = { query, page: 0, size: 100, filters };
    return (await ben.call(`POST ${PEOPLE}/profiles/search`, request)).body.content;
  };
  const finds = async (...asked: Parameters<typeof search>) =>
    (await search(...asked)).some(({ userProfileId }) => userProfileId === me.userProfileId);
  // The destructuring keeps only the first of her interests. It must exist: with undefined, the
  // later call would search without a filter and prove nothing.
  const [interest] = me.attributes.flatMap(({ key, value }) =>
    key === 'interests' ? (value as string[]) : [],
  );
  // Both ways of finding her must work first, otherwise the two false results after the change
  // could have another cause.
  expect([await finds('Ateljé'), await finds('', interest)]).toEqual([true, true]);

  const hidden = ['company', 'interests'];
  const attributes = me.attributes.map((attribute) => ({
    ...attribute,
    visibility: hidden.includes(attribute.key) ? 'PRIVATE' : attribute.visibility,
  }));
  await anna.call(`PUT ${PEOPLE}/profiles/me`, { ...me, attributes });

  expect([await finds('Ateljé'), await finds('', interest)]).toEqual([false, false]);
  const page: PeopleProfile = (await ben.call(`GET ${PEOPLE}/profiles/${me.contactId}`)).body;
  // The expected keys come from the profile as it was before the change, in the same order: those
  // that were public already, minus the two just hidden.
  expect(page.attributes.map(({ key }) => key)).toEqual(
    me.attributes
      .filter(({ key, visibility }) => visibility === 'PUBLIC' && !hidden.includes(key))
      .map(({ key }) => key),
  );
  const seen: VenuePerson = (
    await ben.call(`GET ${PEOPLE}/user/details/search/${me.userProfileId}`)
  ).body;
  expect(seen).toMatchObject({ firstName: 'Anna', company: '' });

  await anna.call(`PUT ${PEOPLE}/user/details`, { isHidden: true });
  expect(await finds('Anna')).toBe(false);
});

test('a private community lets in by its code, and shows nothing before', async () => {
  const community = '/api/v2/community/122';
  const total = async () => (await anna.call(`GET ${community}/search?count=20`)).body.total;
  // Neither a call without a code nor one with a wrong code lets her in, and both get the same
  // 409.
  for (const code of ['', '?code=CHEESE']) {
    expect((await anna.call(`POST ${community}${code}`)).status).toBe(409);
  }
  // This call succeeds but does not make her a member: the search still counts nobody until the
  // right code is sent.
  expect((await anna.call(`POST ${community}/private`)).status).toBe(200);
  expect(await total()).toBe(0);
  expect((await anna.call(`POST ${community}?code=OLIVES`)).status).toBe(200);
  expect(await total()).toBeGreaterThan(20);
});

test('a view that is sent twice is seen once, and by nobody when views are kept private', async () => {
  const annaId = (await anna.call('GET /api/v2/userProfile')).body.id;
  // The timestamp is the only part that differs between views, so two calls with the same number
  // are the same view sent again.
  const view = (activityTimestamp: number) =>
    ben.call('POST /api/v2/userProfile/activities?eventId=77', {
      userActivities: [
        {
          eventId: 77,
          activity: 'view',
          entityType: 'person',
          entityId: annaId,
          activityTimestamp,
        },
      ],
    });
  const viewers = async (): Promise<string[]> =>
    (await anna.call('GET /api/v2/community/77/search?count=5&filter=view')).body.users.map(
      ({ firstName }: ClassicPerson) => firstName,
    );
  const updates = async () =>
    (await anna.call('GET /api/v2/messages?eventId=77&notifications=true')).body.length;

  // The update count is taken before the private view, so the final check of one more also proves
  // that the private view caused none.
  const [known, before] = [await viewers(), await updates()];
  await ben.call('PUT /api/v2/userProfile/userSettings', { profileViewActivity: false });
  await view(1);
  expect(await viewers()).toEqual(known);

  await ben.call('PUT /api/v2/userProfile/userSettings', { profileViewActivity: true });
  await view(2);
  await view(2);
  // The list is asked for with a count of 5, so Ben in front leaves room for four. With five known
  // viewers the last drops out, with three all stay.
  expect(await viewers()).toEqual(['Ben', ...known.slice(0, 4)]);
  expect(await updates()).toBe(before + 1);
});
