import { screenOf } from 'tests/onScreen';
import { setConnected } from 'tests/platform/network';
import { nonAuthenticatedInstance } from '@/api/clients';
import { handleInitialDynalink, handleLaterLink } from '@/app/startup/appLinks';
import type { Destination } from '@/foundation/navigation/types';
import { holdStore } from '@/foundation/store/storeHandle';

jest.mock('@/api/groupSettings', () => ({
  getEventGroupSettings: async (id: string) => void mockDone.push(`settings of ${id}`),
}));

const mockDone: string[] = [];
const navigation = {
  navigate: (...to: Destination) => void mockDone.push(screenOf(to)),
  canGoBack: () => false,
  goBack: () => {},
};

beforeEach(() => {
  mockDone.length = 0;
  setConnected(true);
  holdStore({
    getState: () => ({ appLoading: { currentRoute: 'MyEvents' } }),
    dispatch: ({ type }: { type: string }) => void mockDone.push(type),
  } as never);
  const paths: Record<string, string> = { 'https://short/summit': 'tarvolo://?type=goToEvent' };
  jest.spyOn(nonAuthenticatedInstance, 'post').mockImplementation(async (_address, body) => {
    const { url } = body as { url: string };
    return { data: { path: paths[url] } };
  });
});

const toEvent = 'HANDLE_GO_TO_EVENT_DEEP_LINK';

test.each([
  ['tarvolo://?type=appLevelLogin', ['AppLevelLogin']],
  ['tarvolo://?id=5', ['AppLevelLogin']],
  ['tarvolo://?id=5&type=goToEvent', [toEvent]],
  ['tarvolo://?type=goToEvent&eventGroupId=7', ['settings of 7', toEvent]],
  ['tarvolo://?type=verifyUserDevice&token=a', ['COMPLETE_VERIFY_USER']],
  ['tarvolo://?type=join', ['COMPLETE_VERIFY_USER']],
  ['tarvolo://?', ['COMPLETE_VERIFY_USER']],
  ['tarvolo://?type=goToEvent&text=type=nothing', []],
  ['https://short/summit', [toEvent]],
  ['https://short/gone', []],
])('%s leads to %j, also into the running app, and offline nowhere', async (link, steps) => {
  await handleInitialDynalink(link, navigation);
  await handleLaterLink(link, navigation);
  expect(mockDone).toEqual([...steps, ...steps]);

  setConnected(false);
  await handleInitialDynalink(link, navigation);
  await handleLaterLink(link, navigation);
  expect(mockDone).toEqual([...steps, ...steps]);
});
