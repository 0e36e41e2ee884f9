/**
 * Starts the app on a device whose stored state is whole, damaged or unreadable, and checks what
 * comes back and what is left on the device. The modules under test keep their promises and
 * outcome at module level, so every test resets the registry and requires them afresh. Storage
 * must be filled, and its failures set up, before startUp is required, because loading readAhead
 * already begins to read.
 */
const place = { index: 0, routes: [{ name: 'EventMain' }] };

test.each([
  { state: 'whole', agenda: '{}', navigation: place },
  { state: 'damaged', agenda: '{"sess', navigation: undefined },
])('only a whole state leads back to the last screen: $state', async ({ agenda, navigation }) => {
  jest.resetModules(); // a start of its own, on a device of its own
  const { plainStore } = require('@/foundation/storage/plainStore');
  const { SecureStorage } = require('@/foundation/storage/secureStorage');
  // Creates the key before the start. Finding the same pair afterwards shows that a damaged state
  // doesn't cost the device its key.
  const pair = await SecureStorage.retrieveAESKeyIV();
  await plainStore.setItems({
    root: '{"version":1}',
    'root/agenda': agenda,
    stateRestored: '1',
    NAVIGATION_STATE: JSON.stringify(place),
  });

  const outcome = await require('@/app/startUp').startUp();
  expect(outcome.store.getState().agenda).toBeDefined();
  expect(outcome.navigation).toEqual(navigation);
  expect(await SecureStorage.retrieveAESKeyIV()).toEqual(pair);
});

describe('a device that fails to read', () => {
  const failure = new Error('The database is locked');

  async function deviceWithState() {
    jest.resetModules();
    const { keyValueStore } = require('@/platform/keyValueStore');
    const { secureItems } = require('@/platform/secureItems');
    const { plainStore } = require('@/foundation/storage/plainStore');
    await require('@/foundation/storage/secureStorage').SecureStorage.retrieveAESKeyIV();
    await secureItems.set('currentEmailKey', 'anna@example.com');
    await plainStore.setItems({
      root: '{"version":2}',
      'root/eventData': '{"currentEventId":77}',
      stateRestored: '1',
    });
    // Reads the event through keyValueStore, because the tests make plainStore's own reads fail.
    const holds = async () => ({
      email: await secureItems.get('currentEmailKey'),
      event: JSON.parse(await keyValueStore.getItem('root/eventData')).currentEventId,
    });
    return { plainStore, secureItems, holds };
  }

  async function start() {
    const starting = require('@/app/startUp').startUp();
    // The timers are fake, so awaiting the start at once would hang at the first pause. All pauses
    // of one reading add up to 100 + 500 + 1500 = 2100 ms, well within these ten seconds.
    await jest.advanceTimersByTimeAsync(10_000);
    return starting;
  }

  const whole = { email: 'anna@example.com', event: 77 };
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  test.each([
    ['plainStore', 'getItems'],
    ['secureItems', 'get'],
  ] as const)('for a moment loses nothing: %s', async (store, read) => {
    const device = await deviceWithState();
    // Two failures use up at most two of the four tries.
    jest.spyOn(device[store], read).mockRejectedValueOnce(failure).mockRejectedValueOnce(failure);
    expect((await start()).store.getState().eventData.currentEventId).toBe(77);
    expect(await device.holds()).toEqual(whole);
  });

  test('anything at all is not written over', async () => {
    const { plainStore, holds } = await deviceWithState();
    for (const read of ['getItem', 'getItems']) {
      jest.spyOn(plainStore, read).mockRejectedValue(failure);
    }
    expect((await start()).store).toBeUndefined();
    expect(await holds()).toEqual(whole);
  });

  test('its state alone, time and again, begins anew', async () => {
    const { plainStore, holds } = await deviceWithState();
    // Only getItems fails here, and it never recovers: the app gets a store, but the email and the
    // event are gone.
    jest.spyOn(plainStore, 'getItems').mockRejectedValue(failure);
    expect((await start()).store).toBeDefined();
    expect(await holds()).toEqual({ email: undefined, event: null });
  });
});
