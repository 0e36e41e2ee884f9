/*
 * Runs the flow for a link to an event through a real store, with the token lookup, the server's
 * answer and the current email mocked. Each row says who opens the link and where they are, and
 * expects the exact calls to navigate.
 */
import { storeWith } from 'tests/storeWith';
import { getVerificationTokensByEmailFromStorage } from '@/api/credentials';
import { getEventAssociationPrivacy } from '@/api/endpoints/events';
import { getCurrentEmail } from '@/foundation/storage/credentialItems';
import { handleGoToEventDeepLink } from '@/login/actions';

jest.mock('@/api/credentials', () => ({
  ...jest.requireActual('@/api/credentials'),
  getVerificationTokensByEmailFromStorage: jest.fn(),
}));
jest.mock('@/api/endpoints/events', () => ({ getEventAssociationPrivacy: jest.fn() }));
jest.mock('@/foundation/storage/credentialItems', () => ({
  ...jest.requireActual('@/foundation/storage/credentialItems'),
  getCurrentEmail: jest.fn(),
}));

const login = ['LoginStack', { screen: 'AppLevelLogin' }];
const myEvents = ['MainStack', { screen: 'MyEvents' }];
const anna = 'anna@example.com';

// In the last row, somebody is signed in with the very address in the link, yet the login opens:
// an address in the link outweighs the session.
test.each([
  { who: 'somebody signed in', signedIn: anna, link: {}, at: 'MyEvents', leadsTo: [myEvents] },
  { who: 'a stranger', link: {}, at: 'MyEvents', leadsTo: [login] },
  { who: 'a stranger on the login page', link: {}, at: 'AppLevelLogin', leadsTo: [] },
  { who: 'an address', signedIn: anna, link: { email: anna }, at: 'MyEvents', leadsTo: [login] },
])('a link to an event, opened by $who', async ({ signedIn, link, at, leadsTo }) => {
  jest.mocked(getCurrentEmail).mockResolvedValue(signedIn);
  // A token exists just for the one who is signed in.
  jest
    .mocked(getVerificationTokensByEmailFromStorage)
    .mockImplementation(async (email) => (email === signedIn ? { access_token: 'a' } : undefined));
  jest.mocked(getEventAssociationPrivacy).mockResolvedValue({ data: { private: true } } as never);
  const navigation = { navigate: jest.fn(), canGoBack: () => false, goBack: () => {} };
  const store = storeWith();

  const linkData = { type: 'goToEvent', eventGroupId: '7', eventId: '12', ...link };
  store.dispatch(handleGoToEventDeepLink(navigation, at, linkData));
  // The flow runs up to its first request within dispatch, so the loader is on at once.
  expect(store.getState().appLoading.showOverAppLoader).toBe(true);
  // Lets the promises that are already resolved run out, and with them the rest of the flow.
  await new Promise(setImmediate);

  // toEqual passes over fields that are undefined, such as an email or ticketId that the link
  // lacks.
  expect(store.getState().deepLinkData.deepLinkData).toEqual({
    ...linkData,
    isAssociationPrivateEvent: true,
  });
  expect(navigation.navigate.mock.calls).toEqual(leadsTo);
  expect(store.getState().appLoading.showOverAppLoader).toBe(false);
});
