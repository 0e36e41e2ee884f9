/*
 * Checks what the root reducer keeps and what it drops on a logout, a change of event, the sign-in
 * of another person and a restore. A used state is made from the initial one by marking every
 * slice, and a table says what has to be left of each. The later tests follow single rules through
 * the same reducer, starting from the used or the initial state.
 */
import type { SliceName } from '@/app/store/keptSlices';
import { RootReducer } from '@/app/store/rootReducer';
import type { RootState } from '@/app/store/types';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import {
  CLEAN_STORE,
  CLEAR_EVENT_DATA_ON_CHANGE,
  SET_CURRENT_EMAIL,
  STATE_RESTORED,
} from '@/foundation/store/actionTypes';

type Slice = Record<string, unknown>;
/**
 * Either the slice as it began, the slice as it was used, or exactly what is left of it.
 */
type Outcome = 'initial' | 'unchanged' | Slice;

const initial = RootReducer(undefined, { type: 'start' });
/**
 * Taken from the reducer itself, so a new slice is tested without being listed here; the type of
 * the outcomes then asks for its entry.
 */
const names = Object.keys(initial) as SliceName[];

/**
 * Shared by the used slice and its expected outcomes, since these two fields outlive both actions.
 */
const shown = { userInterestsShownEvents: { 5: 5 }, imageUploadPromoShownEvents: { 6: 6 } };
/**
 * Contents for slices where the mark alone would not tell enough, because single fields are kept
 * or dropped. A logout, for instance, keeps the deep link but loses the mark beside it.
 */
const said: { [Name in SliceName]?: Slice } = {
  appLoading: { currentRoute: 'MyEvents', showOverAppLoader: true },
  failedLoginAttempts: { failedLoginAttempts: ['an attempt'] },
  eventGroups: { eventGroups: ['a group'], searchActive: true, appLevelLoginTicketId: true },
  deepLinkData: { deepLinkData: { eventId: '12' } },
  matchingCommunity: { ...shown, queryArgs: 'a search' },
  userProfile: { userNetworkingProfile: ['a field'], userNetworkingProfileAttributes: ['a field'] },
  polls: { polls: ['a poll'], sessionPolls: ['a poll'], results: ['a result'] },
};

/** A state in which every slice has something to lose. */
const used = Object.fromEntries(
  names.map((name) => [name, { ...initial[name], isUsed: true, ...said[name] }]),
) as unknown as RootState & Record<SliceName, Slice>;

/**
 * The search in queryArgs is back at its initial value in both outcomes. The mark survives only
 * the change of event, which leaves the other fields of the slice alone.
 */
const matchmaking = { ...initial.matchingCommunity, ...shown };

/** What is left of each slice after a logout, and after another event was entered. */
const outcomes: Record<SliceName, { reset: Outcome; eventChange: Outcome }> = {
  userProfile: {
    reset: 'initial',
    eventChange: {
      ...used.userProfile,
      userNetworkingProfile: [],
      userNetworkingProfileAttributes: [],
    },
  },
  answers: { reset: 'initial', eventChange: 'initial' },
  eventsList: { reset: 'unchanged', eventChange: 'unchanged' },
  eventGroupConfig: { reset: 'initial', eventChange: 'unchanged' },
  agenda: { reset: 'initial', eventChange: 'initial' },
  agendaFilter: { reset: 'initial', eventChange: 'initial' },
  appLoading: {
    reset: { currentRoute: '', showOverAppLoader: true },
    eventChange: 'unchanged',
  },
  popup: { reset: 'initial', eventChange: 'unchanged' },
  inbox: { reset: 'initial', eventChange: 'initial' },
  chat: { reset: 'initial', eventChange: 'initial' },
  chatDrafts: { reset: 'initial', eventChange: 'unchanged' },
  chatHistory: { reset: 'initial', eventChange: 'initial' },
  editProfile: { reset: 'initial', eventChange: 'unchanged' },
  meetingDrafts: { reset: 'initial', eventChange: 'unchanged' },
  eventData: { reset: 'initial', eventChange: 'initial' },
  eventSplash: { reset: 'initial', eventChange: 'initial' },
  partners: { reset: 'initial', eventChange: 'initial' },
  tickets: { reset: 'initial', eventChange: 'initial' },
  cardsOrder: { reset: 'initial', eventChange: 'initial' },
  deepLinkData: { reset: { deepLinkData: { eventId: '12' } }, eventChange: 'unchanged' },
  appLevelLogin: { reset: 'unchanged', eventChange: 'unchanged' },
  failedLoginAttempts: {
    reset: { failedLoginAttempts: ['an attempt'] },
    eventChange: 'unchanged',
  },
  eventUpdates: { reset: 'initial', eventChange: 'initial' },
  settings: { reset: 'initial', eventChange: 'unchanged' },
  speaker: { reset: 'initial', eventChange: 'initial' },
  eventGroups: {
    reset: { eventGroups: ['a group'], appLevelLoginTicketId: true },
    eventChange: 'unchanged',
  },
  community: { reset: 'initial', eventChange: 'initial' },
  people: { reset: 'initial', eventChange: 'initial' },
  polls: {
    reset: 'initial',
    eventChange: { ...used.polls, polls: null, sessionPolls: [], results: [] },
  },
  questions: { reset: 'initial', eventChange: 'initial' },
  questionDrafts: { reset: 'initial', eventChange: 'unchanged' },
  typed: { reset: 'unchanged', eventChange: 'unchanged' },
  featuresFlags: { reset: 'initial', eventChange: 'unchanged' },
  partnersSortingAndFiltering: { reset: 'initial', eventChange: 'initial' },
  appSettings: { reset: 'initial', eventChange: 'unchanged' },
  eventTabs: { reset: 'initial', eventChange: 'unchanged' },
  meetingSettings: { reset: 'initial', eventChange: 'unchanged' },
  meetings: { reset: 'initial', eventChange: 'unchanged' },
  sponsorsAndExhibitors: { reset: 'initial', eventChange: 'unchanged' },
  streamChat: { reset: 'initial', eventChange: 'unchanged' },
  meetingsPeople: { reset: 'initial', eventChange: 'unchanged' },
  profile: { reset: 'initial', eventChange: 'unchanged' },
  matchmakingPeople: { reset: 'initial', eventChange: 'unchanged' },
  matchingCommunity: {
    reset: matchmaking,
    eventChange: { ...matchmaking, isUsed: true },
  },
};

function expected(name: SliceName, outcome: Outcome): unknown {
  if (outcome === 'initial') return initial[name];
  return outcome === 'unchanged' ? used[name] : outcome;
}

test.each(names)('%s after a logout and after a change of event', (name) => {
  const { reset, eventChange } = outcomes[name];
  // Both actions start from the same used state, so neither result builds on the other.
  expect(RootReducer(used, { type: CLEAN_STORE })[name]).toEqual(expected(name, reset));
  expect(RootReducer(used, { type: CLEAR_EVENT_DATA_ON_CHANGE })[name]).toEqual(
    expected(name, eventChange),
  );
});

test('the next person finds nothing of the last one', () => {
  // The address stands in two slices and the ticket number in one; the groups come from the used
  // state.
  const anna = {
    ...used,
    typed: { author: 'anna@example.com', ofOthers: {} },
    appLevelLogin: { appLevelEmail: 'anna@example.com', appLevelTicketId: '1002003004' },
  } as unknown as RootState;
  // An address other than the one in typed.author, which makes this a change of person.
  const next = RootReducer(anna, { type: SET_CURRENT_EMAIL, payload: 'ben@example.com' });
  // What was typed is set apart, since it may still name the last person: her entry is filed under
  // her address.
  const { typed, ...slices } = next;
  expect(Object.keys(typed.ofOthers)).toEqual(['anna@example.com']);
  // Searching the JSON of all other slices finds a leftover wherever it hides, also in a slice
  // added later.
  expect(JSON.stringify(slices)).not.toMatch(/anna|1002003004|a group/);
  // The page in front and what was typed to sign in go on, the link that is followed, the flags.
  const kept = names.filter((name) => JSON.stringify(next[name]) !== JSON.stringify(initial[name]));
  // In alphabetical order, to match the sorted names. A slice is listed if it differs from its
  // initial state in anything: eventGroups is here although the line above shows that its groups
  // are gone.
  expect(kept.sort()).toEqual([
    'appLevelLogin',
    'appLoading',
    'deepLinkData',
    'eventGroups',
    'failedLoginAttempts',
    'featuresFlags',
    'popup',
    'typed',
  ]);
});

test('of sign-ins all is known but for ticket numbers once in, and nothing of the last person', () => {
  const attempt = (email: string, ticketId?: string) => ({
    type: 'APP_LEVEL_LOGIN_ATTEMPT',
    payload: { email, ticketId, verificationType: 'TICKET_ID_CONFIRMATION' },
  });
  const isIn = { type: 'AUTHORIZE_TO_MY_EVENTS' };
  const signIn = (payload: string) => ({ type: SET_CURRENT_EMAIL, payload });
  // Plays the actions in order from the initial state and gives the address and ticket number of
  // each attempt that is left.
  const triesAfter = (...actions: { type: string }[]) =>
    actions
      .reduce(RootReducer, initial as RootState)
      .failedLoginAttempts.failedLoginAttempts.map(({ email, ticketId }) => [email, ticketId]);

  const anna = [attempt('anna', '12'), attempt('anna', '34'), signIn('anna')];
  // Begins with the logout of the person before, which by itself forgets no attempt.
  const ben = [{ type: CLEAN_STORE }, attempt('ben', '56')];
  // Newest first. Signing in with her own address keeps her attempts, and the numbers stay because
  // she is not in yet.
  expect(triesAfter(...anna)).toEqual([
    ['anna', '34'],
    ['anna', '12'],
  ]);
  // Going in took the numbers 12 and 34 but left the addresses. Number 56 came after that and
  // stays. toEqual passes over undefined items, so a lone address matches a pair without a number.
  expect(triesAfter(...anna, isIn, ...ben)).toEqual([['ben', '56'], ['anna'], ['anna']]);
  // Only the sign-in of another person removes the attempts of the last one; his own stays, with
  // its number.
  expect(triesAfter(...anna, isIn, ...ben, signIn('ben'))).toEqual([['ben', '56']]);
});

test("an organiser's app keeps its group over a logout", () => {
  const build = jest.replaceProperty(WhiteLabelConfig, 'isWL', true);
  // The very same object, where the table above expects the initial one for an app without this
  // flag.
  expect(RootReducer(used, { type: CLEAN_STORE }).eventGroupConfig).toBe(used.eventGroupConfig);
  // The configuration is shared by the tests of this module, so the flag is put back.
  build.restore();
});

test('restored slices take the place of the initial ones, restored queries join their service', () => {
  const answer = { status: 'fulfilled', endpointName: 'getMeetings', data: ['a meeting'] };
  // Names two slices only: one an ordinary slice with a single field, the other a query cache with
  // empty parts beside its queries.
  const restored = RootReducer(initial, {
    type: STATE_RESTORED,
    payload: {
      settings: { latestPoorConnectivityToastAppearance: 7 },
      meetings: { queries: { getMeetings: answer }, mutations: {}, subscriptions: {}, config: {} },
    },
  });
  // Stored fields are laid over the initial ones, so a field that was not stored still has its
  // value.
  expect(restored.settings).toEqual({
    ...initial.settings,
    latestPoorConnectivityToastAppearance: 7,
  });
  // Only the queries are taken over. The empty config of the payload must not replace the one that
  // the service set up.
  expect(restored.meetings).toEqual({
    ...initial.meetings,
    queries: { getMeetings: answer },
  });
  // A slice that the payload does not name stays the same object, so comparing by reference sees
  // no change in it.
  expect(restored.agenda).toBe(initial.agenda);
});
