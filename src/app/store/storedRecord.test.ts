import { createAppStore } from '@/app/store/createAppStore';
import { keptNames } from '@/app/store/keptSlices';
import { readState, readStoredItems, writeSlices } from '@/app/store/storedRecord';
import type { RootState } from '@/app/store/types';
import { SecureStorage } from '@/foundation/storage/secureStorage';

const initial = createAppStore().getState();
/** As if a request ran and a search was open everywhere when the app was killed. */
const busy = Object.fromEntries(
  Object.entries(initial).map(([name, slice]) => [
    name,
    Object.fromEntries(
      Object.entries(slice).map(([field, value]) => [
        field,
        typeof value === 'boolean' ? !value : value,
      ]),
    ),
  ]),
) as unknown as RootState;

async function restart(state: RootState) {
  const pair = await SecureStorage.retrieveAESKeyIV();
  await writeSlices(state, keptNames, pair);
  const items = await readStoredItems();
  return { items, restored: readState(items, pair, initial)?.state };
}

test('after a restart nothing is busy, and what was set for good still is', async () => {
  const { restored } = await restart(busy);
  const flags = Object.entries(restored ?? {}).flatMap(([name, slice]) =>
    Object.entries(slice).flatMap(([field, value]) =>
      typeof value === 'boolean' ? `${name}.${field}` : [],
    ),
  );
  const isSwitch = (flag: string) => /^(eventGroupConfig|featuresFlags)\./.test(flag);
  expect(flags.filter(isSwitch).length).toBeGreaterThan(10);
  expect(flags.filter((flag) => !isSwitch(flag)).sort()).toEqual([
    'agenda.isRegistrationEnabled',
    'community.isJoinRequested',
    'community.isJoined',
    'eventData.isCommunityEnabled',
    'eventData.isEventPublished',
    'eventGroups.appLevelLoginTicketId',
    'eventUpdates.isUnreadUpdates',
    'inbox.isUnreadMessages',
    'people.isJoinRequested',
    'people.isJoined',
  ]);
});

test('a link that signs somebody in is never written', async () => {
  const eventData = { ...initial.eventData, currentEventId: 5, rivoTimelineLink: 'https://secret' };
  const { items, restored } = await restart({ ...initial, eventData });
  expect(JSON.stringify(items)).not.toContain('secret');
  expect(restored?.eventData?.currentEventId).toBe(5);
});
