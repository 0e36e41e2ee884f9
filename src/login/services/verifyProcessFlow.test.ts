/*
 * Drives verifyProcess from its dispatch to its end, with the device endpoints and the grant
 * faked, and checks what the person is left with. The table covers single sign-ins by mail and by
 * ticket; the tests after it cover what overlaps: a second sign-in, one called off, and one that
 * replaces another person. serverAnswers sets the answers and has to run before the dispatch. The
 * stored credentials are real and outlive a test, so tests that depend on them empty the storage
 * first.
 */
import { navigation, openedScreens, toasts } from 'tests/onScreen';
import { storeWith } from 'tests/storeWith';
import {
  askForGrant,
  getSignedInEmail,
  saveVerificationTokens,
  setCurrentEmail,
} from '@/api/credentials';
import {
  isEmailAssociated,
  requestDeviceByTicketVerification,
  requestDeviceVerification,
} from '@/api/endpoints/devices';
import { giveUpEntry } from '@/events/actions';
import { SecureStorage } from '@/foundation/storage/secureStorage';
import { SHOW_OVER_APP_LOADER } from '@/foundation/store/actionTypes';
import { verifyProcess } from '@/login/actions';
import type { VerificationType } from '@/login/types';

jest.mock('@/api/endpoints/devices');
jest.mock('@/events/services/goToMyEventsFlow', () => require('tests/wayToMyEvents'));
// Only the grant is faked. Saving and reading the signed-in address run for real, which lets the
// last test ask who is signed in.
jest.mock('@/api/credentials', () => ({
  ...jest.requireActual('@/api/credentials'),
  askForGrant: jest.fn(),
}));

const answered = (status: number, data?: unknown) => ({ response: { status, data } });
/**
 * Thrown as it is and not inside a response, because explainFailure reads the flag from the error
 * itself.
 */
const UNASSIGNED = { buyerHasUnassignedTickets: true };
/**
 * The one refusal of a grant that leads on to registering the device; in the table a 500 ends with
 * the toast instead.
 */
const unknownDevice = answered(401);

const start = (verificationType: VerificationType, email = 'anna@example.com') =>
  verifyProcess({ email, verificationType, ticketId: '12', navigation });

/** What each call is answered with: a failure is thrown. */
type Answers = { registered?: unknown; grant?: unknown; registration?: unknown };

/**
 * An object without an access_token is thrown, and anything else is returned: tokens, true, 201
 * and undefined are answers, while UNASSIGNED and answered(500) are failures.
 */
const answer = async (value: unknown) => {
  if (typeof value === 'object' && !('access_token' in (value ?? {}))) throw value;
  return value as never;
};

/**
 * An address counts as registered and a registration succeeds unless a row says otherwise. The
 * grant has no default, so a row that leaves it out would get an empty one.
 */
function serverAnswers({ registered = true, grant, registration = 201 }: Answers) {
  const registering = async () => ({ status: await answer(registration) }) as never;
  jest.mocked(isEmailAssociated).mockImplementation(async () => answer(registered));
  jest.mocked(askForGrant).mockImplementation(() => answer(grant));
  jest.mocked(requestDeviceVerification).mockImplementation(registering);
  jest.mocked(requestDeviceByTicketVerification).mockImplementation(registering);
}

const MAIL = 'EMAIL_CONFIRMATION';
const TICKET = 'TICKET_ID_CONFIRMATION';
const FAILED = 'We could not complete the login. Try again?';
const NO_EVENTS = 'No events found';
const tokens = { access_token: 'a' };
/**
 * The flag matters for an address that the server doesn't know: with a ticket, the open event lets
 * it go on to MyEvents, while the private one ends with the popup. By mail even the open event
 * doesn't help.
 */
const openEvent = { eventId: '12', isAssociationPrivateEvent: false };
const privateEvent = { eventId: '12', isAssociationPrivateEvent: true };

// An outcome that a row leaves out is expected not to happen: no screen, no popup title, no toast.
test.each<
  Answers & {
    by: VerificationType;
    link?: object;
    opens?: string;
    popup?: string;
    toast?: string;
  }
>([
  { by: MAIL, grant: tokens, opens: 'MyEvents' },
  { by: MAIL, grant: unknownDevice, opens: 'AlmostFinished' },
  { by: MAIL, grant: unknownDevice, registration: 200, toast: FAILED },
  { by: MAIL, grant: undefined, toast: FAILED },
  { by: MAIL, grant: answered(500), toast: FAILED },
  { by: MAIL, registered: false, link: openEvent, popup: NO_EVENTS },
  { by: MAIL, registered: UNASSIGNED, popup: 'Ticket Not Yet Registered', toast: FAILED },
  { by: TICKET, registered: false, popup: NO_EVENTS },
  { by: TICKET, registered: false, link: privateEvent, popup: NO_EVENTS },
  { by: TICKET, registered: false, link: openEvent, grant: tokens, opens: 'MyEvents' },
  {
    by: TICKET,
    grant: unknownDevice,
    registration: UNASSIGNED,
    popup: 'Ticket Not Yet Registered',
    toast: FAILED,
  },
  {
    by: TICKET,
    grant: unknownDevice,
    registration: answered(409, { message: 'Wrong email address' }),
    popup: NO_EVENTS,
  },
  {
    by: TICKET,
    grant: unknownDevice,
    registration: answered(409, 'Ticket not exists'),
    popup: NO_EVENTS,
  },
])('a sign-in ends, and leaves nothing waiting: %j', async (row) => {
  serverAnswers(row);
  const store = storeWith({ deepLinkData: { deepLinkData: row.link } } as never);
  // Looks at the state after each change and not just at the end, since a popup covered by the
  // loader for a moment would be missed otherwise.
  store.subscribe(() => {
    const { popup, appLoading } = store.getState();
    expect(popup.showPopup && appLoading.showOverAppLoader).toBe(false); // nobody could answer it
  });
  store.dispatch({ type: SHOW_OVER_APP_LOADER }); // as a link does
  store.dispatch(start(row.by));
  // Set during the dispatch itself, before an answer can have come.
  expect(store.getState().appLevelLogin.isLoggingIn).toBe(true);
  await new Promise((resolve) => setTimeout(resolve, 20));

  const { appLevelLogin, appLoading, popup } = store.getState();
  expect(openedScreens()).toEqual(row.opens ? [row.opens] : []);
  expect(popup.title).toBe(row.popup);
  expect(toasts).toEqual(row.toast ? [row.toast] : []);
  // Both flags must be down for failures as well, or the person could not try again.
  expect([appLevelLogin.isLoggingIn, appLoading.showOverAppLoader]).toEqual([false, false]);
});

test('of two sign-ins only the second one counts', async () => {
  serverAnswers({ grant: tokens });
  let answerFirst = (_: boolean) => {};
  // Holds back the answer to the first call alone; the second call falls through to the answer
  // that serverAnswers has set.
  jest.mocked(isEmailAssociated).mockImplementationOnce(
    () =>
      new Promise((resolve) => {
        answerFirst = resolve;
      }),
  );
  const store = storeWith();
  store.dispatch(start(MAIL, 'typo@example.com'));
  store.dispatch(start(MAIL));
  // On its own this answer would open the popup about missing events. It arrives after the second
  // start, so it must have no effect.
  answerFirst(false);
  await new Promise((resolve) => setTimeout(resolve, 20));

  expect(openedScreens()).toEqual(['MyEvents']);
  expect(store.getState().popup.showPopup).toBe(false);
  expect(store.getState().appLevelLogin.isLoggingIn).toBe(false);
});

test('a sign-in that is called off leads nowhere, whatever the server says later', async () => {
  // Removes whoever an earlier test has signed in, since giveUpEntry leads somewhere else for a
  // person who is signed in.
  await SecureStorage.cleanAllStorages();
  serverAnswers({ grant: tokens });
  const store = storeWith({ appLoading: { showOverAppLoader: true } });
  store.dispatch(start(TICKET));
  // Dispatched in the same turn as the start, so the sign-in is called off before its answers are
  // handled.
  store.dispatch(giveUpEntry(navigation));
  await new Promise((resolve) => setTimeout(resolve, 20));

  const { appLevelLogin, appLoading } = store.getState();
  // The login is opened by giveUpEntry; a MyEvents in the list would mean that the abandoned
  // sign-in went on.
  expect(openedScreens()).toEqual(['AppLevelLogin']);
  expect([appLevelLogin.isLoggingIn, appLoading.showOverAppLoader]).toEqual([false, false]);
});

test('a ticket number on a new device replaces who is signed in, and keeps the link', async () => {
  const ben = 'ben@example.com';
  await SecureStorage.cleanAllStorages();
  serverAnswers({ grant: tokens });
  // The first question is refused, which leads to registering by ticket. The second one, from
  // completeVerify, gets the tokens.
  jest.mocked(askForGrant).mockRejectedValueOnce(unknownDevice);
  const store = storeWith({ deepLinkData: { deepLinkData: privateEvent } });
  // Ben is signed in through the real storage, so the flow finds somebody to replace.
  await setCurrentEmail(ben);
  await saveVerificationTokens(tokens, ben);
  store.dispatch(start(TICKET));
  await new Promise((resolve) => setTimeout(resolve, 50));

  // No question about switching is asked, unlike with a link from a mail, because the ticket may
  // replace him.
  expect(store.getState().popup.title).toBeUndefined();
  expect(openedScreens()).toEqual(['MyEvents']);
  // The switch to anna must not clear the event that the link named.
  expect(store.getState().deepLinkData.deepLinkData).toEqual(privateEvent);
  expect(await getSignedInEmail()).toBe('anna@example.com');
});
