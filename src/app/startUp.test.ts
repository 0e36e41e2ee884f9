const place = { index: 0, routes: [{ name: 'EventMain' }] };

test.each([
  { state: 'whole', agenda: '{}', navigation: place },
  { state: 'damaged', agenda: '{"sess', navigation: undefined },
])('only a whole state leads back to the last screen: $state', async ({ agenda, navigation }) => {
  jest.resetModules(); // a start of its own, on a device of its own
  const { plainStore } = require('@/foundation/storage/plainStore');
  const { SecureStorage } = require('@/foundation/storage/secureStorage');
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
