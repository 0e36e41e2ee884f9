/*
 * Dispatches the profile and picture actions on a store and judges them by what the server holds,
 * what it was sent or what the store shows. The two kinds of store decide the target of an edit:
 * atVenue leads to the person's entry of event 77, atClassicEvent to the account. Rules posted to
 * the local platform delay, replace or break chosen answers, and short waits place a second action
 * inside such a delay. The rules and the recorded toasts are shared by the tests, so both are
 * cleared before each one.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { localPlatform } from 'tests/localPlatform';
import { ANNA, PROFILE, signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { getUserProfile, getVenueUserProfile } from '@/api/endpoints/profiles';
import { VenueProfile } from '@/api/records/profiles';
import * as v from '@/api/valibot';
import { personSelector } from '@/community/selectors';
import {
  changeNetworkingProfileImage,
  removeProfileImage,
  uploadUserProfileImage,
} from '@/community/services/ownPicture';
import { profileService } from '@/community/services/profileService';
import {
  getUserNetworkingProfileAction,
  getUserProfileData,
  getVenueUserProfileDetails,
} from '@/community/services/readProfile';
import {
  submitEditProfile,
  updateUserNetworkingProfileAction,
} from '@/community/services/saveProfile';
import { togglePeople } from '@/community/services/venuePeople';
import { GET_EVENT_TABS_ONLINE, SET_CURRENT_EMAIL } from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

// Automocked: a toast is merely recorded, so that a test can tell what the person was told, and
// how often.
jest.mock('@/foundation/toast');

const platform = localPlatform();
const { signInNext } = signedIn(platform);

const eventId = 77;
const DETAILS = `/api/v2/people/events/${eventId}/user/details`;
const image = { uri: 'file:///face.jpg', fileName: 'face.jpg', type: 'image/jpeg' };
const values = { firstName: 'Anni', title: 'Weaver', company: '' };

beforeEach(async () => {
  jest.clearAllMocks();
  await platform.lever('DELETE /_test/rules');
});

/** The device still holds the person's entry of another event, which they had left. */
const atVenue = () =>
  storeWith({
    eventData: {
      event: { id: eventId, name: 'Longwave' },
      venueConfigs: { enabled: true, available: true, features: { community: true } },
    },
    userProfile: {
      userVenueProfile: v.parse(VenueProfile, { userProfileId: 1, company: 'Old', isHidden: true }),
    },
  });
const atClassicEvent = () => storeWith({ eventData: { event: { id: eventId, name: 'Longwave' } } });

test('an edit changes the entry of the open event, and nothing of it but what was edited', async () => {
  const { call } = await platform.signIn('anna@example.com', 7);
  // The server now says isHidden: false while the device says true, so the result below is right
  // only if the save starts from what the server holds.
  await call(`PUT ${DETAILS}`, { isHidden: false, blog: 'anna.example' });
  const store = atVenue();
  expect(await store.dispatch(submitEditProfile(values))).toBe(true);

  const saved = await getVenueUserProfile(eventId);
  const told = { ...values, lastName: 'Lindqvist', country: 'SE' };
  expect(saved).toMatchObject({ ...told, isHidden: false, blog: 'anna.example' });
  expect(store.getState().userProfile.userVenueProfile).toEqual(saved);
});

test('of two edits at once neither undoes the other', async () => {
  const slow = { method: 'PUT', path: DETAILS, delayMs: 200 };
  // Both writes are slow, so the edits overlap. A save writes the whole entry: if they didn't take
  // turns, the second would put back the old title along with its new company.
  await platform.lever('POST /_test/rules', slow); // both have read the entry by then
  const store = atVenue();
  const edits = [{ title: 'Potter' }, { company: 'The Kiln' }];
  await Promise.all(edits.map((edit) => store.dispatch(submitEditProfile(edit))));
  expect(await getVenueUserProfile(eventId)).toMatchObject({ ...edits[0], ...edits[1] });
});

test('who leaves the directory while a save is under way stays out of it', async () => {
  const { call } = await platform.signIn('anna@example.com', 7);
  await call(`PUT ${DETAILS}`, { isHidden: false });
  // Holds back one write for 300 ms. Leaving after 100 ms falls into that gap, when the edit still
  // carries isHidden: false from its read.
  await platform.lever('POST /_test/rules', {
    method: 'PUT',
    path: DETAILS,
    delayMs: 300,
    times: 1,
  });
  const store = atVenue();
  const saving = store.dispatch(submitEditProfile({ title: 'Potter' }));
  await wait(100); // it has read the entry
  await store.dispatch(togglePeople({ eventId, isHidden: true }));
  await saving;
  expect(await getVenueUserProfile(eventId)).toMatchObject({ title: 'Potter', isHidden: true });
  expect(store.getState().people.isJoined).toBe(false);
});

test('an edit of the account empties what was emptied, and nothing else', async () => {
  const { emails, summary, photoUrl } = await getUserProfile();
  // With an empty summary, the comparison below would prove nothing.
  expect(summary).not.toBe('');
  const store = atClassicEvent();
  await store.dispatch(submitEditProfile(values));
  const saved = { firstName: 'Anni', company: '', summary, photoUrl, emails };
  expect(await getUserProfile()).toMatchObject(saved);
  expect(store.getState().userProfile).toMatchObject({ person: saved, isLoading: false });
});

/**
 * A server's answer with few fields, one of them null. Whatever a reader fills in for the absent
 * ones must not be sent back as if the person had said it.
 */
const SAID = { id: 1001, userProfileId: 1001, firstName: 'Anna', photoUrl: null };

test.each([
  { of: 'account', start: atClassicEvent, method: 'GET', path: PROFILE },
  { of: 'entry', start: atVenue, method: 'POST', path: DETAILS },
])('a save of the $of says nothing that nobody has said', async ({ start, method, path }) => {
  // Given once, to the read that the save begins with. The body sent is then this answer plus the
  // title, with photoUrl still null and no lastName, country or company.
  await platform.lever('POST /_test/rules', { method, path, body: SAID, times: 1 });
  expect(await start().dispatch(submitEditProfile({ title: 'Weaver' }))).toBe(true);
  const { body } = await platform.lever(`GET /_test/calls?method=PUT&path=${path}`);
  expect(body.calls[0].body).toEqual({ ...SAID, title: 'Weaver' });
});

// An answer without attributes counts as an empty profile, which can be filled in. One with an
// error, or an empty body, counts as a failed read, so nothing is built on it and the save gives
// false.
test.each([
  { answer: {}, isSaved: true },
  { answer: { attributes: null }, isSaved: true },
  { answer: { error: 'busy' }, isSaved: false },
  { answer: '', isSaved: false },
])('whether a networking profile, $answer, can be filled in: $isSaved', async (row) => {
  const path = `/api/v2/people/events/${eventId}/profiles`;
  await platform.lever('POST /_test/rules', { method: 'GET', path, body: row.answer });
  const title = { key: 'title', value: 'Weaver', visibility: 'PUBLIC' };
  const store = atVenue();
  expect(await store.dispatch(updateUserNetworkingProfileAction([title]))).toBe(row.isSaved);
  if (!row.isSaved) return;
  // The rule still answers GET without attributes, so a title seen here comes from the save
  // itself. The read that follows brings the empty list.
  expect(store.getState().userProfile.userNetworkingProfile).toContainEqual(title);
  await store.dispatch(getUserNetworkingProfileAction(eventId));
  expect(store.getState().userProfile.userNetworkingProfile).toEqual([]);
});

// Both company and web are '' here, and neither may appear in the body. The earlier edit of the
// account shows the other half: the company then reads back as ''.
test('a save of the account leaves out all that is empty', async () => {
  await atClassicEvent().dispatch(submitEditProfile({ ...values, web: '' }));
  const { body } = await platform.lever(`GET /_test/calls?method=PUT&path=${PROFILE}`);
  expect(body.calls[0].body).toMatchObject({ firstName: 'Anni' });
  expect(Object.values(body.calls[0].body)).not.toContain('');
});

test.each([
  { of: 'account', start: atClassicEvent, path: PROFILE, ask: getUserProfileData() },
  { of: 'entry', start: atVenue, path: DETAILS, ask: getVenueUserProfileDetails(eventId) },
])('a read of the $of that was asked before a save doesn’t undo it', async (read) => {
  const { call } = await platform.signIn('anna@example.com', 7);
  const method = read.of === 'account' ? 'GET' : 'POST';
  const { body } = await call(`${method} ${read.path}`);
  // The answer from before the save, given once and 500 ms late. The early read takes it up, so
  // the save's own read gets a current one.
  const late = { method, path: read.path, body, delayMs: 500, times: 1 };
  await platform.lever('POST /_test/rules', late);
  const store = read.start();
  const reading = store.dispatch(read.ask);
  await wait(100);
  await store.dispatch(submitEditProfile({ title: 'Glazier' }));
  await reading;
  expect(personSelector(store.getState())).toMatchObject({ title: 'Glazier' });
});

test.each([
  { of: 'account', start: atClassicEvent, path: PROFILE, read: getUserProfile },
  { of: 'entry', start: atVenue, path: DETAILS, read: () => getVenueUserProfile(eventId) },
])('a save of the $of never reaches that of the next person', async ({ start, path, read }) => {
  const store = start();
  store.dispatch({ type: SET_CURRENT_EMAIL, payload: ANNA });
  // The first save is held at its read for 500 ms, and the next person signs in after 100. Both
  // saves are unfinished at that moment: one waits for its answer, the other for its turn.
  await platform.lever('POST /_test/rules', { path, delayMs: 500, times: 1 });
  const saving = Promise.all([
    store.dispatch(submitEditProfile(values)),
    store.dispatch(submitEditProfile({ title: 'Weaver' })), // waits for the first
  ]);
  await wait(100); // it reads what the server has
  await signInNext();
  await saving;
  const theirs = await read();
  expect(theirs).toMatchObject({ firstName: 'Priya' });
  // Both edits set this title, so it would betray either of them.
  expect(theirs.title).not.toBe('Weaver');
  expect(showToast).not.toHaveBeenCalled();
});

const TOLD = {
  account: errors.saveProfileFailed,
  entry: errors.venueProfileDetailsUpdateFailed,
};

test.each([
  { of: 'account', start: atClassicEvent, path: PROFILE, answer: { status: 500 } },
  { of: 'account', start: atClassicEvent, path: PROFILE, answer: { cut: true } },
  { of: 'entry', start: atVenue, path: DETAILS, answer: { status: 400 } },
] as const)('a save of the $of that ended in $answer counts as none', async (failing) => {
  // The rule names no method, so it can strike the read that comes before the write. The outcome
  // has to be the same: false, a single toast and no lasting busy state.
  await platform.lever('POST /_test/rules', { path: failing.path, ...failing.answer });
  const store = failing.start();
  expect(await store.dispatch(submitEditProfile(values))).toBe(false);
  expect(jest.mocked(showToast).mock.calls).toEqual([[TOLD[failing.of]]]);
  expect(store.getState().userProfile.isLoading).toBe(false);
});

test('a new picture leaves the rest of the entry alone, and a refused one all of it', async () => {
  const { call } = await platform.signIn('anna@example.com', 7);
  await call(`PUT ${DETAILS}`, { blog: 'anna.example' });
  const store = atVenue();
  await store.dispatch(uploadUserProfileImage(image));
  const saved = await getVenueUserProfile(eventId);
  expect(saved.blog).toBe('anna.example');
  expect(saved.photoUrl).toContain('/pictures/uploads/');
  expect(store.getState().userProfile).toMatchObject({
    userVenueProfile: saved,
    isSavingImage: false,
  });

  // From here the image host fails. The entry must equal the earlier one as a whole, and the
  // single toast, counted over the entire test, shows that the first upload reported nothing.
  await platform.lever('POST /_test/rules', { path: '/image/upload', status: 500 });
  await store.dispatch(uploadUserProfileImage(image));
  expect(await getVenueUserProfile(eventId)).toEqual(saved);
  expect(showToast).toHaveBeenCalledTimes(1);
  expect(store.getState().userProfile.isSavingImage).toBe(false);
});

test('the account shows its new picture, and none once it was removed', async () => {
  const store = atClassicEvent();
  const shown = () => store.getState().userProfile.person.photoUrl;
  await store.dispatch(uploadUserProfileImage(image));
  expect(shown()).toContain('/pictures/uploads/');
  expect(shown()).toBe((await getUserProfile()).photoUrl);
  await store.dispatch(removeProfileImage());
  expect(shown()).toBe('');
  expect((await getUserProfile()).photoUrl).toBe('');
});

test('a picture of the networking profile shows there and in the directory', async () => {
  const store = atVenue();
  const shown = () => store.getState().userProfile.userVenueProfile.photoUrl;
  await store.dispatch(changeNetworkingProfileImage(image));
  expect(shown()).toContain('/pictures/uploads/');
  // The value is the address shown in the directory, so the check holds only if both profiles got
  // the same picture.
  const picture = { key: 'thumbnailUrl', value: shown(), visibility: 'PUBLIC' };
  expect(store.getState().userProfile.userNetworkingProfile).toContainEqual(picture);
  await store.dispatch(changeNetworkingProfileImage());
  expect(shown()).toBe('');
});

/**
 * Wraps the mutation as an action of the image alone, so that the table below can treat it like
 * the others. Null takes the picture away.
 */
const changeMatchmakingImage =
  (chosen: typeof image | null): AsyncAction<unknown> =>
  (dispatch) =>
    dispatch(profileService.endpoints.updateProfilePicture.initiate({ eventId, image: chosen }));

test.each([
  {
    of: 'account',
    start: atClassicEvent,
    upload: uploadUserProfileImage,
    remove: removeProfileImage,
  },
  { of: 'entry', start: atVenue, upload: uploadUserProfileImage, remove: removeProfileImage },
  {
    of: 'networking profile',
    start: atVenue,
    upload: changeNetworkingProfileImage,
    remove: changeNetworkingProfileImage,
  },
  {
    of: 'matchmaking profile',
    start: atVenue,
    upload: changeMatchmakingImage,
    remove: () => changeMatchmakingImage(null),
  },
])('a picture of the $of that is removed while it is uploaded is gone', async (its) => {
  // These are the upload paths of the image host and of the account. Slowed by 200 ms, an upload
  // would end after a removal that didn't wait for it.
  for (const path of ['/image/upload', `${PROFILE}/uploadPhoto`])
    await platform.lever('POST /_test/rules', { path, delayMs: 200 });
  const store = its.start();
  // The order counts: the upload is dispatched first and so has the first turn.
  await Promise.all([store.dispatch(its.upload(image)), store.dispatch(its.remove())]);
  const read = its.of === 'account' ? getUserProfile() : getVenueUserProfile(eventId);
  expect((await read).photoUrl).toBe('');
  expect(store.getState().userProfile.isSavingImage).toBe(false);
});

test('a picture stays with the event for which it was chosen', async () => {
  const { call } = await platform.signIn('anna@example.com', 7);
  const shownAt = async (event: number) => (await getVenueUserProfile(event)).photoUrl;
  // Emptied first, so that the address found at the end can't be an old one.
  await call(`PUT ${DETAILS}`, { photoUrl: '' });
  const next = { id: 80, name: 'Open Bench Days' };
  const before = await shownAt(next.id);
  const store = atVenue();
  const saved = store.dispatch(changeNetworkingProfileImage(image));
  // Opens event 80 while the picture is still on its way. The action took 77 from the store before
  // its first await, so the picture goes there and event 80 keeps what it had.
  store.dispatch({ type: GET_EVENT_TABS_ONLINE, payload: { data: [], event: next } });
  await saved;
  expect(await shownAt(eventId)).toContain('/pictures/uploads/');
  expect(await shownAt(next.id)).toBe(before);
});
