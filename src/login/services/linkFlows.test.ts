import { navigation, openedScreens } from 'tests/onScreen';
import { storeWith } from 'tests/storeWith';
import {
  getSignedInEmail,
  getVerificationTokensByEmail,
  getVerificationTokensByEmailFromStorage,
} from '@/api/credentials';
import { verifyDevice } from '@/api/endpoints/devices';
import { getEventAssociationPrivacy } from '@/api/endpoints/events';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import type { RootState, StoreAction } from '@/foundation/store/types';
import { completeVerify, handleGoToEventDeepLink } from '@/login/actions';

jest.mock('@/api/endpoints/devices');
jest.mock('@/api/endpoints/events');
jest.mock('@/events/services/goToMyEventsFlow', () => require('tests/wayToMyEvents'));
jest.mock('@/api/credentials', () => ({
  ...jest.requireActual('@/api/credentials'),
  getSignedInEmail: jest.fn(),
  getVerificationTokensByEmail: jest.fn(),
  getVerificationTokensByEmailFromStorage: jest.fn(),
}));
jest.mock('@/foundation/storage/credentialItems', () => ({
  ...jest.requireActual('@/foundation/storage/credentialItems'),
  getCurrentEmail: jest.fn(),
}));

const anna = 'anna@example.com';
const ben = 'ben@example.com';
const tokens = { access_token: 'a' };

/** Where a link leads: the screens that open, and the popup that asks or explains. */
async function follow(action: StoreAction, signedIn?: string) {
  jest.mocked(getSignedInEmail).mockResolvedValue(signedIn);
  jest.mocked(getCurrentEmail).mockResolvedValue(signedIn);
  jest
    .mocked(getVerificationTokensByEmailFromStorage)
    .mockImplementation(async (email) => (email === signedIn ? tokens : undefined));
  const store = storeWith();
  store.dispatch(action);
  await new Promise((resolve) => setTimeout(resolve, 20));
  const { appLoading, popup, deepLinkData }: RootState = store.getState();
  expect(appLoading.showOverAppLoader).toBe(false);
  return {
    leadsTo: [...openedScreens(), popup.title].filter(Boolean),
    pending: deepLinkData.deepLinkData,
  };
}

test.each([
  { who: 'somebody signed in', signedIn: anna, link: {}, at: 'MyEvents', leadsTo: ['MyEvents'] },
  { who: 'a stranger', link: {}, at: 'MyEvents', leadsTo: ['AppLevelLogin'] },
  { who: 'a stranger on the login page', link: {}, at: 'AppLevelLogin', leadsTo: [] },
  {
    who: 'its ticket’s holder',
    signedIn: anna,
    link: { email: anna, ticketId: '34' },
    leadsTo: ['MyEvents'],
  },
  { who: 'an address', signedIn: anna, link: { email: ben }, leadsTo: ['AppLevelLogin'] },
])('a link to an event, opened by $who', async ({ signedIn, link, at, leadsTo }) => {
  jest.mocked(getEventAssociationPrivacy).mockResolvedValue(true);
  const linkData = { type: 'goToEvent', eventGroupId: '7', eventId: '12', ...link };
  expect(await follow(handleGoToEventDeepLink(navigation, at, linkData), signedIn)).toEqual({
    leadsTo,
    pending: { ...linkData, isAssociationPrivateEvent: true },
  });
});

test.each([
  { signedIn: anna, leadsTo: [] },
  { signedIn: undefined, leadsTo: ['AppLevelLogin'] },
])('a link that finds no connection leads $signedIn to $leadsTo', async ({ signedIn, leadsTo }) => {
  jest.mocked(getEventAssociationPrivacy).mockRejectedValue(new Error('Network Error'));
  const action = handleGoToEventDeepLink(navigation, 'MyEvents', { eventId: '12' });
  expect(await follow(action, signedIn)).toEqual({ leadsTo, pending: null });
});

test('a link with the ticket of somebody else asks first, and keeps nothing until then', async () => {
  const linkData = { type: 'goToEvent', eventId: '12', email: ben, ticketId: '34' };
  expect(await follow(handleGoToEventDeepLink(navigation, 'MyEvents', linkData), anna)).toEqual({
    leadsTo: ['Already logged in'],
    pending: null,
  });
});

const mailLink = { token: 't', email: anna };

test.each([
  { what: 'a good link', leadsTo: ['MyEvents'] },
  { what: 'a link without its token', link: { email: anna }, leadsTo: ['AppLevelLogin'] },
  { what: 'half a link, with somebody signed in,', link: {}, signedIn: anna, leadsTo: [] },
  { what: 'another answer than yes', status: 204, leadsTo: ['AppLevelLogin'] },
  { what: 'an empty grant', grant: undefined, leadsTo: ['AppLevelLogin'] },
  { what: 'somebody else signed in', signedIn: ben, leadsTo: ['Already logged in'] },
  { what: 'the same person signed in', signedIn: anna, status: 500, leadsTo: ['MyEvents'] },
])('$what of a confirmation mail', async ({ link = mailLink, status = 200, ...row }) => {
  jest.mocked(verifyDevice).mockResolvedValue({ status } as never);
  const grant = 'grant' in row ? row.grant : tokens;
  jest.mocked(getVerificationTokensByEmail).mockResolvedValue(grant);
  const { leadsTo } = await follow(completeVerify(link, navigation), row.signedIn);
  expect(leadsTo).toEqual(row.leadsTo);
});
