/*
 * Runs the matchmaking services in a real store against a local platform whose answers can be
 * delayed, refused or lost by rules. The first part covers the person's own profile: saves that
 * must not undo other changes, late reads, joining, leaving and the picture. The second part
 * covers the search for people: its pages, which search is kept and what a row may tell. A second
 * signed-in client plays another device, and its reads show what the server really holds.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { waitFor } from '@testing-library/react-native';
import { localPlatform } from 'tests/localPlatform';
import { ANNA, signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import type { PeopleSearch } from '@/api/endpoints/matchmaking';
import { ANEW } from '@/api/queryService';
import type { ProfileAttribute } from '@/api/records/profiles';
import { setQueryArgs } from '@/community/actions';
import { textIn } from '@/community/contactHeader';
import {
  matchmakingPersonSelector,
  userInterestsSelector,
  userJoinedMatchmakingCommunitySelector,
  userMatchmakingProfileObjectSelector,
} from '@/community/matchmakingSelectors';
import { matchmakingPeopleService } from '@/community/services/matchmakingPeopleService';
import { profileService } from '@/community/services/profileService';
import { updateMatchmakingProfile } from '@/community/services/saveProfile';
import { withAttributes } from '@/community/services/saveWhole';
import { SET_CURRENT_EMAIL } from '@/foundation/store/actionTypes';

// Several tests provoke failures on purpose, and these should not be reported as real ones.
jest.mock('@/foundation/errors/onError', () => ({ onError: jest.fn() }));

const platform = localPlatform();
const { countOf, signInNext } = signedIn(platform);
// A rule without `times` stays in force until it is deleted, so a leftover would reach into the
// next test.
beforeEach(() => platform.lever('DELETE /_test/rules'));

const eventId = 77;
const PEOPLE = `/api/v2/people/events/${eventId}`;
const OWN = `${PEOPLE}/profiles/me`;
const atEvent = () => storeWith({ eventData: { event: { id: eventId, name: 'Longwave' } } });

/** Another device of hers. Its save brings along what it has read before. */
async function onAnotherDevice() {
  const { call } = await platform.signIn('anna@example.com', 7);
  const { body } = await call(`GET ${OWN}`);
  const attributesNow = async () => (await call(`GET ${OWN}`)).body.attributes;
  // `body` was read once at sign-in. Each save therefore starts from that reading and not from the
  // last save.
  const save = (changed: ProfileAttribute) => call(`PUT ${OWN}`, withAttributes([changed])(body));
  return { attributesNow, save };
}

const interests = (value: string[]) => [{ key: 'interests', value, visibility: 'PUBLIC' }];
const { updateProfileAttributes, joinMatchmakingCommunity, leaveMatchmakingCommunity } =
  profileService.endpoints;

test('a change of a profile that nobody has read yet leaves the rest of it alone', async () => {
  const store = atEvent();
  const { attributesNow, save } = await onAnotherDevice();
  // `as never` gets a value past the type that no `ProfileAttribute` allows. The app must hand
  // back even what it doesn't understand.
  await save({ key: 'shoes', value: { eu: 42 } as never }); // nothing that the app could show
  const before = await attributesNow();
  await store.dispatch(updateProfileAttributes.initiate({ eventId, data: interests(['Bees']) }));
  expect(userInterestsSelector(store.getState())).toEqual(['Bees']);
  const attributes = await attributesNow();
  // Interests are left out of the comparison because they are the one attribute meant to differ.
  const others = (all: { key: string }[]) => all.filter(({ key }) => key !== 'interests');
  expect(others(attributes)).toEqual(others(before));
  expect(attributes).toContainEqual(interests(['Bees'])[0]);
});

test('a change keeps what another device has changed since the profile was read', async () => {
  const store = atEvent();
  // The order matters: the app reads first and the other device saves afterwards, so the profile
  // in the store lacks the title when the change is made.
  await store.dispatch(profileService.endpoints.getProfile.initiate({ eventId }));
  const { attributesNow, save } = await onAnotherDevice();
  const title = { key: 'title', value: 'Captain', visibility: 'PUBLIC' };
  await save(title);

  await store.dispatch(updateProfileAttributes.initiate({ eventId, data: interests(['Bees']) }));
  expect(await attributesNow()).toContainEqual(title);
});

// The form began with 'Mate' and PUBLIC, while the server holds 'Captain' and PRIVATE. In the
// first row only the value was changed, so 'Bosun' is saved and PRIVATE stays. In the second only
// the visibility was changed, so 'Captain' stays and becomes PUBLIC.
test.each([
  { changed: { value: 'Bosun' }, left: { value: 'Bosun', visibility: 'PRIVATE' } },
  { changed: { visibility: 'PUBLIC' }, left: { value: 'Captain', visibility: 'PUBLIC' } },
])('of a field that another device has changed, $changed changes no more', async (row) => {
  const { attributesNow, save } = await onAnotherDevice();
  await save({ key: 'title', value: 'Captain', visibility: 'PRIVATE' });
  const initial = { value: 'Mate', visibility: 'PUBLIC' };
  const keys = ['title', 'boat'];
  // Only the changed half stands beside `initial`; the other half is absent, which is how a save
  // can tell what was left alone.
  const data = keys.map((key) => ({ key, initial, ...row.changed }));
  await atEvent().dispatch(updateProfileAttributes.initiate({ eventId, data }));
  // The other device never saved a 'boat', so there the half that wasn't changed is expected to
  // come from `initial`: 'Bosun' with PUBLIC, or 'Mate' with PUBLIC.
  const [title, boat] = [row.left, { ...initial, ...row.changed }];
  const saved = [
    { key: 'title', ...title },
    { key: 'boat', ...boat },
  ];
  expect(await attributesNow()).toEqual(expect.arrayContaining(saved));
});

test('a read that was asked before a save doesn’t undo it, not even for a moment', async () => {
  const store = atEvent();
  const { attributesNow, save } = await onAnotherDevice();
  await save(interests(['Wine'])[0]);
  // The delayed answer is fixed now, while the interests are still 'Wine'. It is thus truly older
  // than the save, however late it arrives.
  const body = { userProfileId: 1001, attributes: await attributesNow() };
  const late = { method: 'GET', path: OWN, body, delayMs: 500, times: 1 };
  await platform.lever('POST /_test/rules', late);
  const reading = store.dispatch(profileService.endpoints.getProfile.initiate({ eventId }));
  // Gives the read time to reach the platform and use up the rule, which holds once. Otherwise the
  // save's own read might be the one delayed.
  await wait(100);
  await store.dispatch(updateProfileAttributes.initiate({ eventId, data: interests(['Bees']) }));
  const seen = new Set<string>();
  // Subscribed only after the save, so `seen` gathers each value shown from then on, and a short
  // return of 'Wine' would be caught.
  store.subscribe(() => seen.add(userInterestsSelector(store.getState()).join()));
  await reading;
  // The other device has read twice, the delayed read is the third and the save reads once itself.
  // The loop waits for a fifth, so that the state is watched until the profile has been read anew.
  while ((await countOf('GET', OWN)) < 5) await wait(10);
  await wait(100);
  expect([...seen]).toEqual(['Bees']);
});

test('what was saved never shows to the next person', async () => {
  const store = atEvent();
  store.dispatch({ type: SET_CURRENT_EMAIL, payload: ANNA });
  // Held for a second, so that the answer meant for Anna is still on its way while the next person
  // signs in.
  const late = { method: 'GET', path: OWN, delayMs: 1000, times: 1 };
  await platform.lever('POST /_test/rules', late);
  const reading = store.dispatch(profileService.endpoints.getProfile.initiate({ eventId }));
  await wait(100);
  await store.dispatch(updateProfileAttributes.initiate({ eventId, data: interests(['Bees']) }));
  const shown = () =>
    profileService.endpoints.getProfile.select({ eventId })(store.getState()).data?.userProfileId;
  // Her id is noted after the save and before the change of person, for comparison with whatever
  // shows later.
  const anna = shown();
  await signInNext();
  // Starts with what shows right after the sign-in, as the subscription reports only later
  // changes.
  const seen = [shown()];
  store.subscribe(() => seen.push(shown()));
  await reading;
  await wait(500);
  expect(seen).not.toContain(anna);
});

test('interests that the networking editor has hidden show again after a save', async () => {
  const store = atEvent();
  const { attributesNow, save } = await onAnotherDevice();
  const [shown] = interests(['Bees']);
  await save({ ...shown, visibility: 'PRIVATE' });
  await store.dispatch(profileService.endpoints.getProfile.initiate({ eventId }));

  const title = { key: 'title', value: 'Bosun', visibility: 'PUBLIC' };
  // The interests are not among the changes here, yet the save is expected to make them PUBLIC
  // again.
  await store.dispatch(updateMatchmakingProfile([title]));
  expect(await attributesNow()).toEqual(expect.arrayContaining([shown, title]));

  await save({ ...shown, visibility: 'PRIVATE' });
  // The store already holds this profile, and a plain second `initiate` could be answered from the
  // cache. The app has to learn first that the interests are hidden once more.
  await store.dispatch(profileService.endpoints.getProfile.initiate({ eventId }, ANEW));
  // Now the interests themselves change, without a visibility, and must come out PUBLIC as well.
  await store.dispatch(updateMatchmakingProfile([{ key: 'interests', value: ['Wine'] }]));
  expect(await attributesNow()).toContainEqual({ ...shown, value: ['Wine'] });
});

test.each([{}, { attributes: null }])('a profile without a list, %p, takes one', async (empty) => {
  const body = { userProfileId: 1001, ...empty };
  // The rule holds for one read, the one the save makes before it writes.
  await platform.lever('POST /_test/rules', { method: 'GET', path: OWN, body, times: 1 });
  const change = { eventId, data: interests(['Bees']) };
  const { error } = await atEvent().dispatch(updateProfileAttributes.initiate(change));
  expect(error).toBeUndefined();
});

test('nothing is sent when the profile can’t be read, and nothing changes when it is refused', async () => {
  const change = { eventId, data: interests(['Bees']) };
  // Without `times` the rule would also meet a repeated read. No PUT may follow, since a save
  // built on an unread profile would wipe out the rest of it.
  await platform.lever('POST /_test/rules', { method: 'GET', path: OWN, status: 500 });
  const unread = await atEvent().dispatch(updateProfileAttributes.initiate(change));
  expect(unread.error).toMatchObject({ status: 500 });
  expect(await countOf('PUT', OWN)).toBe(0);

  await platform.lever('DELETE /_test/rules');
  await platform.lever('POST /_test/rules', { method: 'PUT', path: OWN, status: 400 });
  // A fresh store, so that nothing from the failed attempt above can influence the second half.
  const store = atEvent();
  const refused = await store.dispatch(updateProfileAttributes.initiate(change));
  expect(refused.error).toMatchObject({ status: 400 });
  expect(userInterestsSelector(store.getState())).not.toEqual(['Bees']);
});

test('joining and leaving show at once, though nobody holds the profile', async () => {
  const store = atEvent();
  const isMember = () => userJoinedMatchmakingCommunitySelector(store.getState());
  // Leaving comes first so that joining has something to change. `toBe(false)` also rules out a
  // membership that is merely unknown.
  await store.dispatch(leaveMatchmakingCommunity.initiate({ eventId }));
  expect(isMember()).toBe(false);
  await store.dispatch(joinMatchmakingCommunity.initiate({ eventId }));
  expect(isMember()).toBe(true);
});

test('who has left has left, though the answer was lost', async () => {
  const store = atEvent();
  await store.dispatch(joinMatchmakingCommunity.initiate({ eventId }));
  // The platform carries out the PUT but its answer never arrives, so the app sees an error for a
  // change that has happened.
  await platform.lever('POST /_test/rules', { method: 'PUT', path: OWN, loseAnswer: true });
  const { error } = await store.dispatch(leaveMatchmakingCommunity.initiate({ eventId }));
  expect(error).toBeTruthy();
  const isMember = () => userJoinedMatchmakingCommunitySelector(store.getState());
  // The mutation has already ended with an error, so the right membership can only come later and
  // has to be waited for.
  await waitFor(() => expect(isMember()).toBe(false));
});

test('a picture that can’t be put on the image host leaves the old one', async () => {
  const { updateProfilePicture, getProfile } = profileService.endpoints;
  const store = atEvent();
  const pictureIn = () =>
    textIn(userMatchmakingProfileObjectSelector(store.getState()).thumbnailUrl);
  await store.dispatch(getProfile.initiate({ eventId }, { subscribe: false }));
  const before = pictureIn();
  // Without this, two empty pictures would count as the old one being kept.
  expect(before).toBeTruthy();

  const image = { uri: 'file://anna.jpg', fileName: 'anna.jpg', type: 'image/jpeg' };
  await platform.lever('POST /_test/rules', { path: '/image/upload', status: 500 });
  const refused = await store.dispatch(updateProfilePicture.initiate({ eventId, image }));
  expect(refused.error).toBeTruthy();
  // The upload comes before the save, so when it fails the profile is not written at all.
  expect(await countOf('PUT', OWN)).toBe(0);
  expect(pictureIn()).toBe(before);

  // `null` takes the picture away and needs no image host, whose rule is still failing at this
  // point.
  await store.dispatch(updateProfilePicture.initiate({ eventId, image: null }));
  expect(pictureIn()).toBe('');
});

const { searchPeople } = matchmakingPeopleService.endpoints;
/**
 * The arguments make up the cache key, so calls with this same object add pages to one list.
 */
const everybody: PeopleSearch = {
  eventId,
  query: '',
  filters: [],
  sortBy: 'ALPHABETICAL_NAME',
  sortOrder: 'ASC',
};
/**
 * 'forward' asks for the page after the last one held, or for the first page when there is none.
 * `subscribe: false` leaves no subscription behind.
 */
const next = { direction: 'forward', subscribe: false } as const;

test('the pages bring each member once, also when one fails on the way', async () => {
  const store = atEvent();
  const fetchNext = () => store.dispatch(searchPeople.initiate(everybody, next));
  await fetchNext();
  await platform.lever('POST /_test/rules', { path: `${PEOPLE}/profiles/search`, status: 500 });
  expect((await fetchNext()).isError).toBe(true);
  await platform.lever('DELETE /_test/rules');
  // The failed page was not added, so the next call asks for the same one again. The loop's work
  // is all in its condition, which ends once no page is left.
  while ((await fetchNext()).hasNextPage);

  const pages = searchPeople.select(everybody)(store.getState()).data?.pages ?? [];
  const ids = pages.flatMap(({ content }) => content).map(({ contactId }) => contactId);
  // With a single page the test would prove nothing about the joints between pages.
  expect(pages.length).toBeGreaterThan(1);
  expect(ids).toHaveLength(pages[0].page.totalElements);
  // The length above shows that nobody is missing from the total; the set shows that nobody came
  // twice.
  expect(new Set(ids).size).toBe(ids.length);
});

test('of several searches only the latest is kept, and one that comes late is dropped', async () => {
  const store = atEvent();
  const search = (query: string) =>
    store.dispatch(searchPeople.initiate({ ...everybody, query }, { subscribe: false }));
  await search('a');
  const rule = { path: `${PEOPLE}/profiles/search`, delayMs: 300, times: 1 };
  await platform.lever('POST /_test/rules', rule);
  const late = search('an');
  // Lets 'an' take the delay, which holds once, and gives it an earlier start than 'ann'. 'ann'
  // then ends first and removes both 'a' and 'an', and the late answer must not bring 'an' back.
  await wait(10);
  await Promise.all([late, search('ann')]);

  const kept = Object.keys(store.getState().matchmakingPeople.queries);
  expect(kept).toEqual([expect.stringContaining('"query":"ann"')]);
});

test('who is in the list can still be opened after a search that failed', async () => {
  const store = atEvent();
  const { data } = await store.dispatch(searchPeople.initiate(everybody, next));
  const [first] = data?.pages[0].content ?? [];
  await platform.lever('POST /_test/rules', { path: `${PEOPLE}/profiles/search`, status: 500 });
  // The current search changes to 'ann' while its request fails, so the person can only be found
  // in the earlier list.
  store.dispatch(setQueryArgs({ query: 'ann' }));
  await store.dispatch(searchPeople.initiate({ ...everybody, query: 'ann' }, next));
  expect(matchmakingPersonSelector(store.getState(), first.userProfileId)).toEqual(first);
});

test('rows know of somebody only what everybody may', async () => {
  const attributes = [
    { key: 'firstName', value: 'Ida', visibility: 'PUBLIC' },
    { key: 'company', value: 'Secret Labs', visibility: 'PRIVATE' },
    { key: 'interests', value: ['Bees'], visibility: 'PRIVATE' },
  ];
  const body = { content: [{ userProfileId: 5, contactId: 'c5', attributes }], page: {} };
  await platform.lever('POST /_test/rules', { path: `${PEOPLE}/profiles/search`, body });
  const { data } = await atEvent().dispatch(searchPeople.initiate(everybody, next));
  // A private text becomes an empty string and a private list an empty one, so a row keeps its
  // shape without giving anything away.
  expect(data?.pages[0].content).toEqual([
    expect.objectContaining({ userProfileId: 5, firstName: 'Ida', company: '', interests: [] }),
  ]);
});
