/*
 * Prepares a browser's storage so that the app's next start finds somebody logged in and in an
 * event. A test client signs in from Node and reads the event's data from the local server; the
 * logins then go in as secrets, and the answers go through the app's own code in the page. The
 * page has to stand on the app's address by then, since browser storage belongs to an origin.
 */
import { testClient } from '../../server/testClient';
import type { EventTab, Ticket } from '../../server/world/records';
import { takeCode } from './appCode';
import type { DeviceStorage } from './deviceStorage';

const GROUP = 7;

/**
 * Has to run in the page before `store`, which finds these exports on `globalThis.appCode`.
 */
const load = takeCode(`
  export { writeSlices } from '@/app/store/storedRecord';
  export { migrate } from '@/app/store/migration';
  export { SecureStorage } from '@/foundation/storage/secureStorage';`);

/** Runs in the page: answers of the server pass the app's door, and are stored as the app does it. */
async function store(answers: Record<string, object>) {
  // biome-ignore lint/suspicious/noExplicitAny: the bundle's global
  const { writeSlices, migrate, SecureStorage } = (globalThis as any).appCode;
  const pair = await SecureStorage.retrieveAESKeyIV();
  // The keys of `answers` name the slices to write, whatever else `migrate` may return.
  await writeSlices(migrate(answers), Object.keys(answers), pair);
}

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
  // Home comes first and only once: listed as agenda, home, speakers, the tabs become home,
  // agenda, speakers, and `agendaTab` is 1. An event without an agenda tab gives -1, and reading
  // its `mobileName` below throws.
  const tabs = [
    { type: 'home', mobileName: 'Home' },
    ...listed.filter(({ type }) => type !== 'home'),
  ];
  const { sessions } = await read(`POST /api/v2/agenda/events/${eventId}/userSessions`, {});
  const agendaSettings = await read(`GET /api/v2/agenda/events/${eventId}/settings`);
  const speakers = await read(`GET /api/v2/agenda/events/${eventId}/speakers`);
  const tickets: Ticket[] = await read(`GET /api/v2/userProfile/tickets?eventId=${eventId}`);
  const person = await read('GET /api/v2/userProfile');
  const { firstName, lastName } = person;
  const agendaTab = tabs.findIndex(({ type }) => type === 'agenda');

  // Secrets are plain strings, so nested values go in as JSON, logins by email and by group.
  await storage.setSecrets({
    currentEmailKey: email,
    verificationTokenKey: JSON.stringify({ [email]: device }),
    tarvoloData: JSON.stringify({ [GROUP]: { ...group, email, eventGroupId: GROUP } }),
    currentEventGroup: String(GROUP),
  });
  await storage.setPlain({ stateRestored: '1' });
  await load(storage.page);
  await storage.page.evaluate(store, {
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
    userProfile: { person, userProfileData: person, firstName, lastName },
  });
  return { event, tabs, sessions, tickets };
}
