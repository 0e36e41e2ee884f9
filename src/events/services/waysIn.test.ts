/*
 * Runs the ways into the app from a sign-in, a later start or a chosen event, against a local
 * platform whose answers a test can change. Two helpers carry most tests: one runs the flow behind
 * goToMyEvents to its end, the other the flow behind goToEvent. Where an entry ends is read from
 * the calls of the mocked navigate, the toasts shown and the state of the store. Tests about
 * overlapping entries dispatch to the store instead, so that a second action can come while the
 * first is still on its way. Platform answers have to be set before the flow starts, since it
 * fetches at once.
 */
import { waitFor } from '@testing-library/react-native';
import { runSaga } from 'redux-saga';
import { localPlatform } from 'tests/localPlatform';
import { ANNA, PROFILE, signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import { getCurrentEventGroupId, setCurrentEventGroupId } from '@/api/credentials';
import type { Event } from '@/api/records/events';
import { giveUpEntry, goToEvent, goToMyEvents } from '@/events/actions';
import { goToEventFlow } from '@/events/services/goToEventFlow';
import { goToMyEventsFlow } from '@/events/services/goToMyEventsFlow';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import type { DeepLinkRecord } from '@/foundation/deepLink/types';
import type { RootState } from '@/foundation/store/types';
import { setToastRef } from '@/foundation/toast';

// Jest lifts this call above the imports, so the flows already get the replaced loadPeople, while
// the other community actions stay real.
jest.mock('@/community/actions', () => ({
  ...jest.requireActual('@/community/actions'),
  loadPeople: () => () => {}, // nobody waits for them, a test neither
}));

const platform = localPlatform();
const { countOf } = signedIn(platform);

/**
 * One array serves the whole file: the toast ref pushes into it and arrive hands it out as it is,
 * so it is emptied in place before each test and not replaced.
 */
const toasts: string[] = [];
setToastRef({
  showMessage: (text) => void toasts.push(String(text)),
  show: () => {},
  close: () => {},
});

const navigate = jest.fn();
const navigation = { navigate, canGoBack: () => false, goBack: () => {} };
/**
 * A call such as navigate('MainStack', { screen: 'EditProfile' }) counts as 'EditProfile'; a call
 * that names no screen counts as its first argument.
 */
const screens = () => navigate.mock.calls.map(([stack, params]) => params?.screen ?? stack);

beforeEach(() => {
  navigate.mockClear();
  toasts.length = 0;
});

const longwave: Event = { id: 77, name: 'Longwave 2026' };
const ferment: Event = { id: 121, name: 'The Ferment Fair' };
const held = { event: longwave, currentEventId: 77 };
/**
 * Events 77 and 121 count as visited, so they open at EventMain. Events 78 and 79 are not in here,
 * which is why the rows that lead to them end at EditProfile.
 */
const visited = { appSettings: { visitedEvents: { 77: 77, 121: 121 } } };

type Said = Parameters<typeof storeWith>[0];

/** Runs the whole way from a sign-in or a start, and tells where it ended. */
async function arrive(said: Said, { isSilent = false } = {}) {
  // The merge is shallow: a test that gives its own appSettings replaces the visited events as a
  // whole.
  const store = storeWith({ ...visited, ...said });
  const params = isSilent ? { callerContext: 'handleSilentSignIn' as const } : {};
  // The promise settles when the saga has returned, so the state below is the final one; an error
  // thrown in the flow fails the test here.
  await runSaga(store, goToMyEventsFlow, goToMyEvents(navigation, params)).toPromise();
  const { appLoading, eventData, popup }: RootState = store.getState();
  // Checked for every arrival, whatever its outcome: a loader left standing would cover the screen
  // that the person was led to.
  expect(appLoading.showOverAppLoader).toBe(false);
  return { screens: screens(), toasts, openEvent: eventData.currentEventId, popup: popup.title };
}

async function choose(eventGroupId: number | string, event: Event, said: Said = {}) {
  const store = storeWith({ ...visited, ...said });
  await runSaga(store, goToEventFlow, goToEvent(eventGroupId, event, navigation)).toPromise();
  return store.getState() as RootState;
}

/**
 * The record is spread last, so a push can replace the type 'goToEvent' with its own,
 * 'organizer_push'.
 */
const link = (record: DeepLinkRecord) => ({
  deepLinkData: { deepLinkData: { type: 'goToEvent', ...record } },
});
const answerWith = (path: string, answer: object) =>
  platform.lever('POST /_test/rules', { path, ...answer });
const GROUPS = `${PROFILE}/eventGroups`;
/**
 * One group with a single event leaves nothing to choose from, so the flow opens event 77 instead
 * of the list.
 */
const ONLY_LONGWAVE = { body: [{ configId: 7, upcomingEvents: [longwave] }] };

describe('after a sign-in', () => {
  test.each([
    { who: 'somebody with two groups', screens: ['MyEvents'], openEvent: null },
    {
      who: 'somebody with one event',
      answer: ONLY_LONGWAVE,
      screens: ['EventMain'],
      openEvent: 77,
    },
    {
      who: 'somebody without events',
      answer: { body: [] },
      screens: ['AppLevelLogin'],
      toasts: ['No events found for provided credentials'],
    },
    {
      who: 'somebody whose events could not be fetched',
      answer: { status: 503 },
      toasts: [],
      screens: ['MyEvents'],
      openEvent: null,
    },
    {
      who: 'somebody who followed a link to an open event',
      link: { eventGroupId: '7', eventId: '79', isAssociationPrivateEvent: false },
      screens: ['EditProfile'],
      openEvent: 79,
    },
    {
      who: 'somebody who followed a link to a private event of theirs',
      link: { eventGroupId: '12', eventId: '121', isAssociationPrivateEvent: true },
      screens: ['EventMain'],
      openEvent: 121,
    },
    {
      who: 'somebody who followed a link to a private event of others',
      link: { eventGroupId: '7', eventId: '79', isAssociationPrivateEvent: true },
      screens: ['MyEvents'],
      popup: 'Is this the right email?',
    },
    {
      who: 'somebody who tapped a push of another event',
      link: { type: 'organizer_push', eventGroupId: 12, eventId: 121 },
      screens: ['EventMain'],
      openEvent: 121,
    },
    {
      who: 'somebody who tapped a push of an event that is gone',
      link: { type: 'organizer_push', eventGroupId: 7, eventId: 999 },
      toasts: ['Oh snap. There was an error loading this event...'],
      screens: ['MyEvents'],
    },
  ])('$who', async ({ who, answer, link: record, ...ends }) => {
    if (answer) await answerWith(GROUPS, answer);
    // Only the keys that a row names are compared: a row without openEvent says nothing about it.
    // Arrays have to match in length too, so toasts: [] does demand that none was shown.
    expect(await arrive(record ? link(record) : {})).toMatchObject(ends);
  });
});

describe("after a sign-in to an organiser's own app", () => {
  const build: jest.ReplaceProperty<unknown>[] = [];
  beforeEach(() => {
    // The values are replaced on the shared object, so they reach only code that reads them when
    // it runs, as showEventList does inside its body. A constant taken from it at import would
    // keep the old value.
    build.push(jest.replaceProperty(WhiteLabelConfig, 'isWL', true));
    build.push(jest.replaceProperty(WhiteLabelConfig, 'WLConfigId', '7'));
  });
  afterEach(() => {
    // Taking the entries out with splice leaves the array empty, so the next test restores only
    // what it replaced itself.
    for (const property of build.splice(0)) property.restore();
  });
  // With event 81 kept for its members, 79 is the only event of the group that everybody may
  // enter. The next table shows both cases: 79 opens at once, or the list shows when 81 is open as
  // well.
  const leaveOneOpen = () => platform.lever('PATCH /_test/events/81', { associatedOnly: true });

  test.each([
    { open: 'one event', screens: ['EditProfile'], openEvent: 79 },
    { open: 'several events', screens: ['OrganizerEvents'], openEvent: null },
  ])('somebody with events of their own, where everybody may enter $open', async (row) => {
    if (row.open === 'one event') await leaveOneOpen();
    const { screens: opened, openEvent } = await arrive({});
    expect({ opened, openEvent }).toEqual({ opened: row.screens, openEvent: row.openEvent });
  });

  test.each([
    {
      who: 'somebody who followed a link to an event of theirs',
      link: { eventGroupId: '7', eventId: '78', isAssociationPrivateEvent: true },
      screens: ['EditProfile'],
      openEvent: 78,
    },
    {
      who: 'somebody who followed a link to an event of others, not to the only open one',
      answer: ONLY_LONGWAVE,
      link: { eventGroupId: '7', eventId: '78', isAssociationPrivateEvent: true },
      screens: ['OrganizerEvents'],
      openEvent: null,
    },
    {
      who: 'somebody who followed a link to the only open one',
      answer: ONLY_LONGWAVE,
      link: { eventGroupId: '7', eventId: '79', isAssociationPrivateEvent: true },
      screens: ['EditProfile'],
      openEvent: 79,
    },
    {
      who: 'somebody who followed a link to an event of another organiser',
      link: { eventGroupId: '12', eventId: '121', isAssociationPrivateEvent: true },
      screens: ['OrganizerEvents'],
      openEvent: null,
    },
  ])('$who', async ({ who, answer, link: record, ...ends }) => {
    // Event 79 stays the only open one in each row, so that a link which may not be followed could
    // wrongly fall back to it. The rows about 78 of others and about group 12 expect the list with
    // no event open.
    await leaveOneOpen();
    // This answer takes 78 out of the person's own events, and the link to it then counts as one
    // to an event of others.
    if (answer) await answerWith(GROUPS, answer);
    expect(await arrive(link(record))).toMatchObject(ends);
  });

  test.each(['/api/', '/api/v2/mobileApp/eventsGroups'])(
    'a later start at the list says nothing when %s fails',
    async (path) => {
      await answerWith(path, { status: 503 });
      const appLoading = { currentDrawerRouteName: 'MainStack', currentRoute: 'OrganizerEvents' };
      const end = await arrive({ appLoading }, { isSilent: true });
      // The person is at the list already, so success and failure look the same to them: no
      // navigation and no toast.
      expect(end).toMatchObject({ screens: [], toasts: [] });
    },
  );
});

const at = (currentDrawerRouteName: string) => ({ appLoading: { currentDrawerRouteName } });

describe('at a later start', () => {
  // Under EventMain and MainStack the person is inside already and nothing navigates. From the
  // login, or with no route known yet, the held event has to be opened.
  test.each([
    { at: 'EventMain', screens: [] },
    { at: 'MainStack', screens: [] },
    { at: 'LoginStack', screens: ['EventMain'] },
    { at: '', screens: ['EventMain'] },
  ])('the event of the last run shows, from "$at", whatever the server says', async (row) => {
    // With this answer the event can only come from what the store held, so a start without a
    // working server still ends in event 77.
    await answerWith('/api/', { status: 503 });
    const end = await arrive({ eventData: held, ...at(row.at) }, { isSilent: true });
    expect(end).toMatchObject({ screens: row.screens, toasts: [], openEvent: 77 });
  });

  test.each([
    { page: 'Settings', has: 'one event', leadsTo: [] },
    { page: 'MyEvents', has: 'several events', leadsTo: [] },
    { page: 'MyEvents', has: 'one event', leadsTo: ['EventMain'] },
  ])('somebody with $has, who left the app at $page', async (row) => {
    if (row.has === 'one event') await answerWith(GROUPS, ONLY_LONGWAVE);
    const place = { currentDrawerRouteName: 'MainStack', currentRoute: row.page };
    const { screens: opened } = await arrive({ appLoading: place }, { isSilent: true });
    expect(opened).toEqual(row.leadsTo);
    // The groups are asked for only where the answer can lead on: once from MyEvents, even if
    // several events then leave the person there, and not at all from Settings.
    expect(await countOf('GET', GROUPS)).toBe(row.page === 'MyEvents' ? 1 : 0);
  });

  // A refused link and a broken server end alike: the toast tells of it, and the person goes to
  // the held event or, without one, to their list, but not back to the login.
  test.each([
    { holds: 'an event', eventData: held, status: 400, screens: ['EventMain'] },
    { holds: 'none', eventData: {}, status: 400, screens: ['MyEvents'] },
    { holds: 'none', eventData: {}, status: 503, screens: ['MyEvents'] },
  ])('a link answered with $status leaves somebody who holds $holds inside', async (row) => {
    await answerWith('/api/v1/event/79', { status: row.status });
    const said = { eventData: row.eventData, ...link({ eventGroupId: '7', eventId: '79' }) };
    expect(await arrive(said)).toMatchObject({
      screens: row.screens,
      toasts: ['We could not complete the login. Try again?'],
    });
  });

  // A pending link wins over the held event only if its address is that of the person signed in:
  // 121 opens for their own, 77 stays for another.
  test.each([
    { whose: 'their own', email: ANNA, openEvent: 121 },
    { whose: "somebody else's", email: 'ben@example.com', openEvent: 77 },
  ])('a link with $whose address, left pending, leads to $openEvent', async (row) => {
    const pending = link({ eventGroupId: '12', eventId: '121', email: row.email });
    const end = await arrive(
      { eventData: held, ...pending, ...at('EventMain') },
      { isSilent: true },
    );
    expect(end.openEvent).toBe(row.openEvent);
  });

  test('an event without its group leads to the login', async () => {
    await setCurrentEventGroupId('');
    expect((await arrive({ eventData: held }, { isSilent: true })).screens).toEqual([
      'AppLevelLogin',
    ]);
  });
});

test('the event of the last run gives way to the next one two days after its end', async () => {
  const hours = 60 * 60 * 1000;
  const endedFor = (time: number) => ({ ...longwave, endTimestamp: Date.now() - time });
  // The limit is 48 hours after the end: at 47 hours event 77 still opens, at 49 hours the next
  // one does.
  for (const { event, leadsTo } of [
    { event: endedFor(47 * hours), leadsTo: 77 },
    { event: endedFor(49 * hours), leadsTo: 78 },
  ]) {
    await answerWith(GROUPS, {
      times: 1,
      body: [
        {
          configId: 7,
          upcomingEvents: [
            { id: 79, startTimestamp: Date.now() + 9 * hours },
            { id: 78, startTimestamp: Date.now() + 8 * hours },
          ],
        },
      ],
    });
    const said = { eventData: { event, currentEventId: 77 }, ...link({ eventId: '79' }) };
    expect((await arrive(said)).openEvent).toBe(leadsTo);
  }
});

describe('choosing an event', () => {
  // The id of a group comes as a number or as text, and both have to count as the same group;
  // otherwise '7' would empty the store as a change of group does.
  test.each([7, '7'])('of the current group (%p) keeps the rest of the store', async (groupId) => {
    const settings = { latestPoorConnectivityToastAppearance: 5 };
    const eventGroupConfig = { eventGroupId: 7, greeting: 'As it was' };
    const state = await choose(groupId, longwave, { settings, eventGroupConfig });
    expect(state.settings).toMatchObject(settings);
    // Keeping the store does not mean keeping old settings: the greeting is replaced by the one
    // that the server sends.
    expect(state.eventGroupConfig.greeting).toBe('Welcome');
  });

  test('of another group begins anew, but opens no profile a second time', async () => {
    const settings = { latestPoorConnectivityToastAppearance: 5 };
    const state = await choose(12, ferment, { settings });
    // The 5 from the last group falls back to the initial 0, yet the visited events outlive the
    // change, and so the way ends at EventMain and not at the profile.
    expect(state.settings.latestPoorConnectivityToastAppearance).toBe(0);
    expect(state.eventGroupConfig.eventGroupId).toBe(12);
    expect(await getCurrentEventGroupId()).toBe('12');
    expect(screens()).toEqual(['EventMain']);
  });

  test('the held one, in another of its groups, opens it there', async () => {
    await answerWith('/api/v2/mobileApp/events', { body: [longwave] });
    // The event id is 77 before and after, and only the group differs. Whoever compares the event
    // alone would take this for the event already open and leave the group at 7.
    const { eventData } = await choose(12, longwave, { eventData: { ...held, eventGroupId: '7' } });
    expect(eventData).toMatchObject({ currentEventId: 77, eventGroupId: '12' });
    expect(await getCurrentEventGroupId()).toBe('12');
  });

  test('of a new group fills the profile in, addresses included', async () => {
    const known = { emails: [{ email: 'a@b.example' }], primaryEmail: 'a@b.example' };
    await answerWith(`${PROFILE}/attachToEventGroup`, {
      body: { id: 1, status: 'generated', ...known },
    });
    expect((await choose(12, ferment)).userProfile.userProfileData).toMatchObject(known);
  });

  test.each([200, 503])(
    'for the first time leads through the profile (venue: %p)',
    async (status) => {
      // The venue is not needed to enter: with a 503 for it the person still gets to the profile,
      // just as with the platform's own answer.
      if (status !== 200) await answerWith('/api/v1/vesk/', { status });
      await choose(7, longwave, { appSettings: { visitedEvents: {} } });
      expect(navigate).toHaveBeenCalledWith('MainStack', {
        screen: 'EditProfile',
        params: {
          redirectTo: { screen: 'EventMain' },
          redirectBack: { navigator: 'MainStack', screen: 'MyEvents' },
        },
      });
    },
  );

  test.each([
    { problem: 'a failure', path: `${PROFILE}/attachToEvent`, answer: { status: 409 } },
    {
      problem: 'a failure in another group',
      groupId: 12,
      event: ferment,
      path: `${PROFILE}/attachToEvent`,
      answer: { status: 409 },
    },
    {
      problem: 'a failure right after the sign-in',
      from: 'LoginStack',
      path: `${PROFILE}/attachToEvent`,
      answer: { status: 409 },
    },
    { problem: 'an empty list', path: '/api/v2/mobileApp/events', answer: { body: [] } },
    {
      problem: 'no tabs',
      path: '/api/v1/events/77/site',
      answer: { status: 409 },
      says: 'Oh snap. There was an error loading this event...',
    },
  ])('$problem on the way is told', async ({ path, answer, says, ...to }) => {
    await answerWith(path, answer);
    const appLoading = { currentDrawerRouteName: to.from ?? 'MainStack' };
    await choose(to.groupId ?? 7, to.event ?? longwave, { appLoading });
    // A failed entry leaves the person where they were, so nothing navigates from MainStack. Right
    // after the sign-in that place would be the login, and they are led to MyEvents instead.
    expect(screens()).toEqual(to.from ? ['MyEvents'] : []);
    expect(toasts.at(-1)).toBe(says ?? 'Oops, we have a problem going into the event');
  });

  test('an unpublished event says so', async () => {
    await platform.lever('PATCH /_test/events/77', { published: false });
    await choose(7, longwave);
    // The whole array is compared, so the general message about a problem must not follow this
    // one.
    expect(toasts).toEqual(['Event is unpublished, please contact event support team']);
  });

  test('the last choice counts, and late answers change nothing', async () => {
    const store = storeWith(visited);
    // The tabs of 77 come after 300 ms and the second choice after 200 ms, so the first entry is
    // still waiting when it is overtaken.
    await answerWith('/api/v1/events/77/site', { delayMs: 300 });
    store.dispatch(goToEvent(7, longwave, navigation));
    await new Promise((resolve) => setTimeout(resolve, 200));
    store.dispatch(goToEvent(12, ferment, navigation));
    // Ending the first entry must not take down the loader that the second one needs.
    expect(store.getState().appLoading.showOverAppLoader).toBe(true);
    await waitFor(() => expect(screens()).toEqual(['EventMain']), { timeout: 10_000 });
    await new Promise((resolve) => setTimeout(resolve, 400)); // the first answer comes
    const { appLoading, eventData }: RootState = store.getState();
    expect([appLoading.showOverAppLoader, eventData.event.id, eventData.currentEventId]).toEqual([
      false,
      121,
      121,
    ]);
    // Still one call after the late answer: the entry that was overtaken never navigated.
    expect(screens()).toEqual(['EventMain']);
  });

  test('who changes their mind on the way stays where they were', async () => {
    const followed = link({ eventGroupId: '12', eventId: '121' });
    const store = storeWith({ ...visited, ...followed, eventData: held, ...at('EventMain') });
    // The entry is given up after 200 ms, before these tabs come at 300 ms; the wait of 600 ms
    // then gives them time to arrive and do harm.
    await answerWith('/api/v1/events/121/site', { delayMs: 300 });
    store.dispatch(goToEvent(12, ferment, navigation));
    await new Promise((resolve) => setTimeout(resolve, 200));
    store.dispatch(giveUpEntry(navigation));
    await new Promise((resolve) => setTimeout(resolve, 600));
    const { appLoading, eventData, deepLinkData }: RootState = store.getState();
    expect([appLoading.showOverAppLoader, eventData.currentEventId]).toEqual([false, 77]);
    // The link has to go as well, because a link left pending would lead to event 121 again at the
    // next start.
    expect(deepLinkData.deepLinkData).toBeNull();
    expect(screens()).toEqual([]);
  });
});
