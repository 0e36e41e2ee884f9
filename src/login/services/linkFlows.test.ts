/*
 * Follows event links and confirmation links through a store, with the server's answers and the
 * signed-in person faked. The follow helper seeds the state, dispatches one action, waits for the
 * flow to end and reports what a person would notice: the last toast, the opened screens with the
 * popup's title, and the event kept for later. The tables pair a starting situation with that
 * outcome. Mocks are shared between rows, so a row sets its own answers before it calls follow.
 */
import { navigation, openedScreens, toasts } from 'tests/onScreen';
import { storeWith } from 'tests/storeWith';
import { askForGrant, getSignedInEmail } from '@/api/credentials';
import { verifyDevice } from '@/api/endpoints/devices';
import { getEventAssociationPrivacy } from '@/api/endpoints/events';
import { sendLog } from '@/foundation/logging/clientLog';
import type { RootState, StoreAction } from '@/foundation/store/types';
import { completeVerify, handleGoToEventDeepLink } from '@/login/actions';

jest.mock('@/api/endpoints/devices');
jest.mock('@/api/endpoints/events');
jest.mock('@/foundation/logging/clientLog');
// Jest moves these calls above the imports, so the replacement is required inside the factory, not
// imported at the top.
jest.mock('@/events/services/goToMyEventsFlow', () => require('tests/wayToMyEvents'));
// The rest of the module stays real, signInAs included; just the signed-in address and the grant
// are set by the rows.
jest.mock('@/api/credentials', () => ({
  ...jest.requireActual('@/api/credentials'),
  getSignedInEmail: jest.fn(),
  askForGrant: jest.fn(),
}));

const anna = 'anna@example.com';
const ben = 'ben@example.com';
const tokens = { access_token: 'a' };

/** Where a link leads: the screens that open, and the popup that asks or explains. */
async function follow(action: StoreAction, signedIn?: string, waitsFor?: string) {
  jest.mocked(getSignedInEmail).mockResolvedValue(signedIn);
  // Somebody who waits for a mail is in the login stack, which isOnWayIn compares; a stranger has
  // no route here at all.
  const currentDrawerRouteName = waitsFor ? 'LoginStack' : signedIn && 'MainStack';
  const store = storeWith({
    appLoading: { currentDrawerRouteName },
    appLevelLogin: { submittedEmail: waitsFor },
  });
  store.dispatch(action);
  // The faked answers settle at once, so a short real pause is enough for the flow to run to its
  // end.
  await new Promise((resolve) => setTimeout(resolve, 20));
  const { appLoading, popup, deepLinkData }: RootState = store.getState();
  // Checked for whatever follow is given: a flow that ends with the loader still up would leave
  // the screen blocked.
  expect(appLoading.showOverAppLoader).toBe(false);
  // Without a popup its title is undefined and is filtered out, so an empty list means that the
  // person stays where they are.
  return {
    says: toasts.at(-1),
    leadsTo: [...openedScreens(), popup.title].filter(Boolean),
    pending: deepLinkData.deepLinkData,
  };
}

// The rows turn on whose address the link names. With anna waiting, a link for anna or for nobody
// leaves her on her page; one for ben differs from the submitted address, so isOnWayIn is false
// and the login opens.
test.each([
  { who: 'somebody signed in', signedIn: anna, link: {}, at: 'MyEvents', leadsTo: ['MyEvents'] },
  { who: 'a stranger', link: {}, at: 'MyEvents', leadsTo: ['AppLevelLogin'] },
  { who: 'a stranger on the login page', link: {}, at: 'AppLevelLogin', leadsTo: [] },
  { who: 'somebody who waits for their mail', waitsFor: anna, link: {}, leadsTo: [] },
  { who: 'the same, by address', waitsFor: anna, link: { email: anna }, leadsTo: [] },
  { who: 'another address', waitsFor: anna, link: { email: ben }, leadsTo: ['AppLevelLogin'] },
  {
    who: 'its ticket’s holder',
    signedIn: anna,
    link: { email: anna, ticketId: '34' },
    leadsTo: ['MyEvents'],
  },
  { who: 'an address', signedIn: anna, link: { email: ben }, leadsTo: ['AppLevelLogin'] },
])('a link to an event, opened by $who', async (row) => {
  // A row without a route starts on AlmostFinished, which is not the login page, so the outcome
  // depends on isOnWayIn or on who is signed in.
  const { signedIn, waitsFor, link, at = 'AlmostFinished', leadsTo } = row;
  jest.mocked(getEventAssociationPrivacy).mockResolvedValue(true);
  const linkData = { type: 'goToEvent', eventGroupId: '7', eventId: '12', ...link };
  const action = handleGoToEventDeepLink(navigation, at, linkData);
  expect(await follow(action, signedIn, waitsFor)).toMatchObject({
    leadsTo,
    pending: { ...linkData, isAssociationPrivateEvent: true },
  });
});

// The privacy request fails before sendDeepLinkData is put, so nothing is pending. What remains is
// giveUpEntry, which sends a stranger to the login and leaves anna where she is.
test.each([
  { signedIn: anna, leadsTo: [] },
  { signedIn: undefined, leadsTo: ['AppLevelLogin'] },
])('a link that finds no connection leads $signedIn to $leadsTo', async ({ signedIn, leadsTo }) => {
  jest.mocked(getEventAssociationPrivacy).mockRejectedValue(new Error('Network Error'));
  const action = handleGoToEventDeepLink(navigation, 'MyEvents', { eventId: '12' });
  expect(await follow(action, signedIn)).toMatchObject({ leadsTo, pending: null });
});

// The question comes before setPrimaryEmail and sendDeepLinkData, so declining it leaves no trace
// of the link.
test('a link with the ticket of somebody else asks first, and keeps nothing until then', async () => {
  const linkData = { type: 'goToEvent', eventId: '12', email: ben, ticketId: '34' };
  const action = handleGoToEventDeepLink(navigation, 'MyEvents', linkData);
  expect(await follow(action, anna)).toMatchObject({
    leadsTo: ['Already logged in'],
    pending: null,
  });
});

/**
 * The capital letter is deliberate input: the row with anna signed in reaches MyEvents without a
 * question only if the address is sanitized before it is compared.
 */
const mailLink = { token: 't', email: 'Anna@example.com' };
/**
 * A function, so that a rejection is made when it is asked for and not while the table is built,
 * where nobody would handle it.
 */
const refused = (status: number) => Promise.reject({ response: { status } });
const FAILED = 'Oops, verification failed';

// Two answers decide together. A 404 means that the link confirms nothing, a 401 that this device
// gets no grant. The 401 alone ends with the toast about the other device; both together make the
// flow throw, which gives FAILED. The 404 alone does no harm, as the grant still lets the person
// in.
test.each([
  { what: 'a good link', leadsTo: ['MyEvents'] },
  { what: 'a link that was pressed before', isUsed: true, leadsTo: ['MyEvents'] },
  {
    what: 'a link of another device',
    isOfOther: true,
    leadsTo: ['AppLevelLogin'],
    says: /other device is signed in/,
  },
  {
    what: 'an old link of another device',
    isUsed: true,
    isOfOther: true,
    leadsTo: ['AppLevelLogin'],
    says: FAILED,
  },
  {
    what: 'a link without its token',
    link: { email: anna },
    leadsTo: ['AppLevelLogin'],
    says: FAILED,
  },
  {
    what: 'half a link, with somebody signed in,',
    link: {},
    signedIn: anna,
    leadsTo: [],
    says: FAILED,
  },
  { what: 'an empty grant', isEmpty: true, leadsTo: ['AppLevelLogin'], says: FAILED },
  { what: 'somebody else signed in', signedIn: ben, leadsTo: ['Already logged in'] },
  {
    what: 'somebody else signed in, who is not meant',
    signedIn: ben,
    isOfOther: true,
    leadsTo: [],
    says: /other device/,
  },
  { what: 'the same person signed in', signedIn: anna, isUsed: true, leadsTo: ['MyEvents'] },
])('$what of a confirmation mail', async ({ link = mailLink, leadsTo, says, ...row }) => {
  // The reset also drops the calls of the row before, which the last expectation would otherwise
  // count.
  jest
    .mocked(verifyDevice)
    .mockReset()
    .mockImplementation(() => (row.isUsed ? refused(404) : ({ status: 200 } as never)));
  const grant = async () => (row.isEmpty ? undefined : tokens);
  jest.mocked(askForGrant).mockImplementation(() => (row.isOfOther ? refused(401) : grant()));
  jest.mocked(sendLog).mockClear();
  const end = await follow(completeVerify(link, navigation), row.signedIn);
  expect(end.leadsTo).toEqual(leadsTo);
  if (says) expect(end.says).toMatch(says);
  const logged = JSON.stringify(jest.mocked(sendLog).mock.calls);
  // Number 10 is logged when the whole flow fails. Other numbers may appear in rows that end well:
  // a link pressed before logs 13 and still leads to MyEvents.
  expect(logged.includes('Mobile #10')).toBe(says === FAILED);
  // Whoever waits for the mail on another device goes on by it.
  expect(jest.mocked(verifyDevice).mock.calls).toEqual('token' in link ? [['t']] : []);
});
