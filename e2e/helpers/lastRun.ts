import { randomBytes } from 'node:crypto';
import { testClient } from '../../server/testClient';
import type { EventTab, Ticket } from '../../server/world/records';
import type { DeviceStorage } from './deviceStorage';
import { seal } from './storedSlices';

const GROUP = 7;

/** What the device holds after a person followed an event of the group: logins and its data. */
export async function leaveLastRun(
  address: string,
  storage: DeviceStorage,
  email: string,
  eventId: number,
) {
  const { lever, signIn } = testClient(address);
  // Its picture would lie over the event for the first seconds of each start.
  await lever(`PATCH /_test/events/${eventId}`, { splashScreenPhotoSet: {} });
  const { device, group, call } = await signIn(email, GROUP);
  const read = async (name: string, body?: unknown) => (await call(name, body)).body;

  const { event } = await read(`GET /api/v1/event/${eventId}`);
  const listed: EventTab[] = await read(`GET /api/v1/events/${eventId}/site/mobile/tabs`);
  const tabs = [
    { type: 'home', mobileName: 'Home' },
    ...listed.filter(({ type }) => type !== 'home'),
  ];
  const { sessions } = await read(`POST /api/v2/agenda/events/${eventId}/userSessions`, {});
  const agendaSettings = await read(`GET /api/v2/agenda/events/${eventId}/settings`);
  const speakers = await read(`GET /api/v2/agenda/events/${eventId}/speakers`);
  const tickets: Ticket[] = await read(`GET /api/v2/userProfile/tickets?eventId=${eventId}`);
  const person = await read('GET /api/v2/userProfile');

  const storageKey = `${randomBytes(32).toString('hex')}!!${randomBytes(16).toString('hex')}`;
  await storage.setSecrets({
    'storage-encryption-key': storageKey,
    currentEmailKey: email,
    verificationTokenKey: JSON.stringify({ [email]: device }),
    tarvoloData: JSON.stringify({ [GROUP]: { ...group, email, eventGroupId: GROUP } }),
    currentEventGroup: String(GROUP),
  });
  const { firstName, lastName } = person;
  const agendaTab = tabs.findIndex(({ type }) => type === 'agenda');
  const slices = {
    eventData: {
      event,
      agendaPageData: { name: tabs[agendaTab].mobileName, index: agendaTab },
      currentEventId: eventId,
      tabs,
      isEventPublished: true,
      venueConfigs: null,
    },
    agenda: { agendaSessions: { sessions }, agendaSettings },
    speaker: { speakers },
    tickets: { tickets, selectedTicketsIds: tickets.map(({ id }) => id) },
    appSettings: { updatePromptTimestamp: 0, visitedEvents: { [eventId]: eventId } },
  };
  await storage.setPlain({
    root: JSON.stringify({ version: 1 }),
    stateRestored: '1',
    'root/userProfile': seal({ person, userProfileData: person, firstName, lastName }, storageKey),
    ...Object.fromEntries(
      Object.entries(slices).map(([name, slice]) => [`root/${name}`, JSON.stringify(slice)]),
    ),
  });
  return { event, tabs, sessions, tickets };
}
