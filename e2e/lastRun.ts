/*
 * Fills a device's storage as an earlier run of the app would have left it, so that a start can be
 * tested without going through the login. It signs in to the test server, fetches the event's data
 * there, and writes the logins as secrets and the state as plain slices.
 */
import { testClient } from '../server/testClient';
import type { DeviceStorage } from './deviceStorage';

const EVENT = 77;
const GROUP = 7;

/** What the device holds after a person followed the event under way: logins and its data. */
export async function leaveLastRun(address: string, storage: DeviceStorage, email: string) {
  const { device, group, call } = await testClient(address).signIn(email, GROUP);
  const read = async (name: string, body?: unknown) => (await call(name, body)).body;

  const { event } = await read(`GET /api/v1/event/${EVENT}`);
  const tabs = await read(`GET /api/v1/events/${EVENT}/site/mobile/tabs`);
  const { sessions } = await read(`POST /api/v2/agenda/events/${EVENT}/userSessions`, {});
  const speakers = await read(`GET /api/v2/agenda/events/${EVENT}/speakers`);
  const settings = await read(`GET /api/v2/mobileApp?id=${GROUP}`);

  await storage.setSecrets({
    currentEmailKey: email,
    verificationTokenKey: JSON.stringify({ [email]: device }),
    tarvoloData: JSON.stringify({ [GROUP]: { ...group, email, eventGroupId: GROUP } }),
    currentEventGroup: String(GROUP),
  });
  // Home goes first and is dropped from the fetched tabs, so it can't appear twice: agenda, home
  // becomes home, agenda.
  const home = { type: 'home', mobileName: 'Home' };
  const slices = {
    eventData: {
      event,
      currentEventId: EVENT,
      tabs: [home, ...tabs.filter((tab: { type: string }) => tab.type !== 'home')],
      isEventPublished: true,
      venueConfigs: null,
    },
    agenda: { agendaSessions: { sessions } },
    speaker: { speakers },
    appSettings: { updatePromptTimestamp: 0, visitedEvents: { [EVENT]: EVENT } },
  };
  // Each slice is stored as its own JSON text, for example under "root/agenda".
  await storage.setPlain({
    root: JSON.stringify({ version: 1 }),
    stateRestored: '1',
    ...Object.fromEntries(
      Object.entries(slices).map(([name, slice]) => [`root/${name}`, JSON.stringify(slice)]),
    ),
  });
  // The settings are handed back to the caller but not written to the device.
  return { event, sessions, settings };
}
