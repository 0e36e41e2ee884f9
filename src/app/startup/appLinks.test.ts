/*
 * Sends links through the start of the app and through the running app, and compares the steps
 * they cause. Settings requests, dispatched action types and screens all go into the one list
 * mockDone, so a single comparison checks their order too.
 */
import { screenOf } from 'tests/onScreen';
import { setConnected } from 'tests/platform/network';
import { nonAuthenticatedInstance } from '@/api/clients';
import { saveVerificationTokens, setCurrentEmail } from '@/api/credentials';
import { handleInitialDynalink, handleLaterLink } from '@/app/startup/appLinks';
import type { Destination } from '@/foundation/navigation/types';
import { holdStore } from '@/foundation/store/storeHandle';

// Jest lifts this call above the imports and lets its factory use only outer variables whose names
// begin with mock. mockDone is touched only when the function is called, by which time it exists.
jest.mock('@/events/services/groupSettings', () => ({
  getEventGroupSettings: async (id: string) => void mockDone.push(`settings of ${id}`),
}));

const mockDone: string[] = [];
const navigation = {
  navigate: (...to: Destination) => void mockDone.push(screenOf(to)),
  canGoBack: () => false,
  goBack: () => {},
};

beforeEach(() => {
  // Emptied in place, because the functions above hold on to this very array.
  mockDone.length = 0;
  setConnected(true);
  holdStore({
    getState: () => ({ appLoading: { currentRoute: 'MyEvents' } }),
    // Showing and hiding the loader is not recorded, so the expected steps name only where a link
    // leads.
    dispatch: ({ type }: { type: string }) => /LOADER/.test(type) || mockDone.push(type),
  } as never);
  const paths: Record<string, string> = { 'https://short/summit': 'tarvolo://?type=goToEvent' };
  jest.spyOn(nonAuthenticatedInstance, 'post').mockImplementation(async (_address, body) => {
    const { url } = body as { url: string };
    return { data: { path: paths[url] } };
  });
});

const toEvent = 'HANDLE_GO_TO_EVENT_DEEP_LINK';

const LOGIN = ['AppLevelLogin'];

// The third entry is for links that act differently in the running app: an ignored one still has
// to lead a start somewhere, but changes nothing later.
test.each<[string, string[], string[]?]>([
  ['tarvolo://?type=appLevelLogin', LOGIN],
  ['tarvolo://?id=5', LOGIN],
  ['tarvolo://?id=5&type=goToEvent', [toEvent]],
  ['tarvolo://?type=goToEvent&eventGroupId=7', ['settings of 7', toEvent]],
  ['tarvolo://?type=verifyUserDevice&token=a', ['COMPLETE_VERIFY_USER']],
  ['tarvolo://?type=join', ['COMPLETE_VERIFY_USER']],
  ['tarvolo://?', ['COMPLETE_VERIFY_USER']],
  ['tarvolo://?type=goToEvent&text=type=nothing', LOGIN, []],
  ['https://short/summit', [toEvent]],
  ['https://short/gone', LOGIN],
])('%s leads a stranger to %j, also into the running app', async (link, steps, later = steps) => {
  await handleInitialDynalink(link, navigation);
  await handleLaterLink(link, navigation);
  expect(mockDone).toEqual([...steps, ...later]);

  setConnected(false);
  await handleInitialDynalink(link, navigation);
  await handleLaterLink(link, navigation);
  // Offline, the start goes to the login and the later link does nothing, so exactly one step is
  // added.
  expect(mockDone).toEqual([...steps, ...later, ...LOGIN]);
});

test('a link that only opens the app leaves somebody where they are', async () => {
  await saveVerificationTokens({ access_token: 'a', refresh_token: 'r' }, 'anna@example.com');
  await setCurrentEmail('anna@example.com');
  mockDone.length = 0;
  await handleLaterLink('tarvolo://?type=appLevelLogin', navigation);
  expect(mockDone).toEqual([]);
  await handleInitialDynalink('tarvolo://?type=appLevelLogin', navigation);
  expect(mockDone.at(-1)).toBe('AUTHORIZE_TO_MY_EVENTS');
});
