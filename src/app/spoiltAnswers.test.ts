/*
 * Sends spoilt server answers through the app's real requests and looks at what the store holds
 * afterwards. The calls table pairs a path with the action that asks for it; openEvent makes a
 * store and returns a function that sets the answer for a path, dispatches the action and hands
 * back the state. The first group of tests spoils one piece of an answer and expects the rest to
 * survive. The second spoils the whole answer and expects the earlier data to stay.
 */
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import {
  getCurrentSession,
  getEnrichedWithNameAndSelectedTicketsSelector,
  getRawSessions,
} from '@/agenda/selectors';
import { getEventMarkers } from '@/agenda/services/markers';
import { getAgendaSessions, getAgendaSettings } from '@/agenda/services/sessions';
import { getEventTickets } from '@/agenda/services/tickets';
import { getEventTabsData } from '@/api/eventTabs';
import { ANEW } from '@/api/queryService';
import { getProfileSettings, getUserProfileData, searchEventAttendees } from '@/community/actions';
import { refreshEvent } from '@/events/actions';
import { getCardsOrder } from '@/events/home/cardsOrder';
import { priceOf } from '@/events/home/ticketTexts';
import { getEventGroupSettings } from '@/events/services/groupSettings';
import { tabsSelector } from '@/foundation/event/selectors';
import type { AsyncAction, RootState } from '@/foundation/store/types';
import { getMyEventsData } from '@/login/actions';
import { meetingsApi } from '@/meetings/services/meetingsApi';
import { getEventUpdates } from '@/messaging/actions';
import { partnersApi } from '@/partners/services/partnersApi';

const platform = localPlatform();
signedIn(platform);

const eventId = 77;
/**
 * Months count from zero, so this is 5 March 2026, before New York changes to summer time. That is
 * why a test below can expect EST.
 */
const day = Date.UTC(2026, 2, 5);
/**
 * Minutes count from midnight: 540 is 9:00 and 600 is 10:00.
 */
const keynote = { id: 1, startDate: day, endDate: day, startMinute: 540, endMinute: 600 };
/**
 * Its entityId is the keynote's id; with another one the keynote would not count as added to the
 * schedule.
 */
const heart = { eventId, markerType: 'addToCal', entity: 'sessions', entityId: 1 };
/**
 * The time lies in 2999, so that the meeting is still to come whenever the tests run.
 */
const meeting = { id: 1, status: 'PENDING', participants: [], times: ['2999-05-14T10:00:00Z'] };
const { getMeetings } = meetingsApi.endpoints;
const { getSponsors } = partnersApi.endpoints;

type Call = { path: string; ask: AsyncAction<unknown> };
/**
 * The actions are made once, when the module loads, and dispatched again in each round. A path has
 * to match the request its action sends, or the prepared body never reaches it.
 */
const calls = {
  tabs: { path: '/tabs', ask: getEventTabsData() },
  cards: { path: '/cards', ask: getCardsOrder() },
  settings: { path: '/mobileApp', ask: () => getEventGroupSettings(7) },
  groups: { path: '/eventGroups', ask: getMyEventsData() },
  events: { path: '/mobileApp/events', ask: refreshEvent(eventId) },
  sessions: { path: '/userSessions', ask: getAgendaSessions({ eventId }) },
  agenda: { path: '/77/settings', ask: getAgendaSettings({ eventId }) },
  markers: { path: '/markers', ask: getEventMarkers() },
  tickets: { path: '/tickets', ask: getEventTickets(eventId) },
  account: { path: '/userProfile', ask: getUserProfileData() },
  switches: { path: '/userProfileSettings', ask: getProfileSettings() },
  people: { path: '/userSearch', ask: searchEventAttendees({ eventId, page: 0 }) },
  updates: { path: '/messages', ask: getEventUpdates({ eventId }) },
  meetings: {
    path: '/scheduledMeetings',
    // The same eventId is asked for round after round, and RTK Query answers a repeated argument
    // from its cache unless the options demand a new request.
    ask: (dispatch) => dispatch(getMeetings.initiate({ eventId }, ANEW)),
  },
  sponsors: {
    path: '/partners',
    ask: (dispatch) => dispatch(getSponsors.initiate({ eventId }, ANEW)),
  },
} satisfies Record<string, Call>;
/**
 * The satisfies above keeps the literal names of the table, so a misspelt name in a test's bodies
 * fails to compile.
 */
type Bodies = { [Name in keyof typeof calls]?: unknown };

/** The open event's store, and what it holds after each round of answers. */
function openEvent() {
  // Session 1 is the current one, which lets getCurrentSession find the keynote once the sessions
  // have arrived.
  const store = storeWith({
    eventData: {
      event: { id: eventId, name: 'Longwave', timezone: 'America/New_York' },
      currentEventId: eventId,
    },
    agenda: { currentSessionId: 1 },
  });
  // The store outlives a round, so a later answer meets what an earlier one left. Bodies are asked
  // for one after another in the order they are written, and a round without bodies returns the
  // state as it is.
  return async (bodies: Bodies) => {
    for (const [name, body] of Object.entries(bodies)) {
      const { path, ask }: Call = calls[name as keyof Bodies];
      // Clears the answer of the call before, so that rules don't pile up over the rounds.
      await platform.lever('DELETE /_test/rules');
      await platform.lever('POST /_test/rules', { path, body });
      await store.dispatch(ask);
    }
    return store.getState();
  };
}

test.each<{ what: string; bodies: Bodies; look: (state: RootState) => unknown; shows: unknown }>([
  {
    what: 'a label of a tab that is a record',
    bodies: { tabs: [null, { type: 'agenda', name: 'Agenda', mobileName: { a: 1 } }] },
    // The null is skipped, and the tab is shown as Agenda although its mobileName can't be used.
    // Home is there without being part of the answer.
    look: (state) => tabsSelector(state).map(({ uniqueName }) => uniqueName),
    shows: ['Home', 'Agenda'],
  },
  {
    what: 'a colour that is a number',
    bodies: { settings: { eventGroupId: 7, mainTitleColor: 7, mainColor: '#2c3271' } },
    // Only the colour that is a number gives way to the default #404040; its valid neighbour is
    // taken over.
    look: (state) => state.eventGroupConfig.lightModeColors,
    shows: expect.objectContaining({ mainTitleColor: '#404040', mainColor: '#2c3271' }),
  },
  {
    what: 'an event without its start date',
    bodies: {
      events: [{ id: eventId, timezone: 'America/New_York', startTimestamp: day }],
      sessions: { sessions: [keynote] },
    },
    look: (state) => getCurrentSession(state)?.sessionTimeObject.eventTimeZoneAbbreviation,
    shows: 'EST',
  },
  {
    what: 'a null among the markers',
    bodies: { markers: [null, heart], sessions: { sessions: [keynote] } },
    look: (state) => getCurrentSession(state)?.isAddedToSchedule,
    shows: true,
  },
  {
    what: 'a null among the parts of a place',
    bodies: {
      agenda: { locations: [{ id: 2, name: 'Hall', sublocations: [null, { id: 3, name: 'A' }] }] },
      sessions: { sessions: [{ ...keynote, locationId: 2, sublocationId: 3 }] },
    },
    look: (state) => getCurrentSession(state)?.location,
    shows: { location: 'Hall', sublocation: 'A' },
  },
  {
    what: 'sessions without an id, a title or a minute',
    bodies: { sessions: { sessions: [{ title: 'Lost' }, { ...keynote, startMinute: null }] } },
    // The session without an id is dropped, since nothing could refer to it. The keynote stays
    // without a title, and its null minute leaves startDate at the plain day.
    look: (state) =>
      getRawSessions(state).map(({ id, title, startDate }) => [id, title, startDate]),
    shows: [[1, '', day]],
  },
  {
    what: "a null among a ticket's entities, and for its currency",
    bodies: {
      tickets: [
        {
          id: 55,
          charge: 1250,
          currencySymbol: null,
          formSubmission: {
            entities: [null, { systemFieldType: 'first-name', submissionValues: ['Anna'] }],
          },
        },
      ],
    },
    // The charge counts hundredths: 1250 becomes 12.5, and the null currency adds nothing to the
    // text. The owner's name is still found behind the null entity.
    look: (state) =>
      getEnrichedWithNameAndSelectedTicketsSelector(state).map((one) => [
        one.ownerFirstName,
        priceOf(one),
      ]),
    shows: [['Anna', '12.5']],
  },
  {
    what: 'an account with a field of tomorrow',
    bodies: { account: { id: 3, firstName: null, pronouns: 'she' } },
    // A field the app doesn't know is kept beside the known ones, so a newer server can't break
    // the account.
    look: (state) => state.userProfile.person,
    shows: expect.objectContaining({ firstName: '', pronouns: 'she' }),
  },
])('$what costs no more than itself', async ({ bodies, look, shows }) => {
  expect(look(await openEvent()(bodies))).toEqual(shows);
});

// Each row names a call, a good answer to it and where the store keeps the result.
test.each<[keyof Bodies, unknown, (state: RootState) => unknown]>([
  ['sessions', { sessions: [keynote] }, getRawSessions],
  ['agenda', { locations: [{ id: 2 }] }, (state) => state.agenda.agendaSettings],
  ['markers', [heart], (state) => state.agenda.eventMarkers],
  ['tickets', [{ id: 55 }], (state) => state.tickets.tickets],
  ['tabs', [{ type: 'agenda' }], (state) => state.eventData.tabs],
  ['cards', [{ name: 'About', show: true }], (state) => state.cardsOrder.cardsOrder],
  ['groups', { configId: 7 }, (state) => state.eventGroups.eventGroups],
  ['settings', { eventGroupId: 7, mainColor: '#123456' }, (state) => state.eventGroupConfig],
  ['switches', { profileViewActivity: true }, (state) => state.settings.userProfileSettings],
  ['people', { content: [{ userProfileId: 3 }] }, (state) => state.people.people],
  ['updates', [{ id: 4 }], (state) => state.eventUpdates.updateMessages],
  ['meetings', { content: [meeting] }, (state) => getMeetings.select({ eventId })(state).data],
  [
    'sponsors',
    { 'event-partners': { sponsors: [{ id: 8 }] } },
    (state) => getSponsors.select({ eventId })(state).data,
  ],
])('what is held of the %s stays when an answer lacks it', async (name, good, look) => {
  const answered = openEvent();
  const before = look(await answered({}));
  const held = look(await answered({ [name]: good }));
  // Proves that the good answer was taken in. Otherwise the checks below would pass on a store
  // that never changed.
  expect(held).not.toEqual(before);
  for (const body of [{ error: 'busy' }, '<html>Welcome to the hotel', ['busy']]) {
    // toBe compares identity: the held object itself must remain, and an equal copy would fail.
    // All three bodies go to the same store in turn, so none of them may leave a trace for the
    // next.
    expect(look(await answered({ [name]: body }))).toBe(held);
  }
});

test('no body at all is how the server says that there are no tickets', async () => {
  // The first round holds ticket 55, so the empty list at the end is a real change and not the
  // state a store begins with.
  const answered = openEvent();
  await answered({ tickets: [{ id: 55 }] });
  expect((await answered({ tickets: '' })).tickets.tickets).toEqual([]);
});
