import { comesBack, type SliceName } from '@/app/store/keptSlices';
import { TAB_TYPES } from '@/foundation/navigation/routeNames';

export type Fields = Record<string, unknown>;

function kindOf(value: unknown) {
  if (value === null) return 'null';
  return Array.isArray(value) ? 'list' : typeof value;
}

export const isRecord = (value: unknown): value is Fields => kindOf(value) === 'object';

/** A field is of the kind of its first value. These begin as null, and are this later. */
const laterKinds: Record<string, ReturnType<typeof kindOf>> = {
  'agenda.agendaFilteredSessions.sessions': 'list',
  'agenda.agendaSessions.sessions': 'list',
  'agenda.currentSessionId': 'number',
  'agenda.selectedIndex': 'number',
  'chat.currentTarget': 'number',
  'eventData.currentEventId': 'number',
  'eventData.venueConfigs': 'object',
  'eventTabs.tabIndex': 'number',
  'polls.currentPoll': 'object',
  'polls.polls': 'list',
  'questions.session': 'object',
};

/** In place of the first value. An event without a tab would be blank until the server answers. */
const standIns: Fields = { 'eventData.tabs': [{ type: TAB_TYPES.HOME, mobileName: 'Home' }] };

function fits(path: string, held: unknown, first: unknown) {
  const kind = first === null || first === undefined ? laterKinds[path] : kindOf(first);
  return !kind || held === first || kindOf(held) === kind;
}

/** What is of the wrong kind would take a screen down much later: it gives way to its first value. */
function mend(path: string, held: unknown, first: unknown, damaged: string[]): unknown {
  if (!fits(path, held, first)) {
    damaged.push(path);
    return standIns[path] ?? first;
  }
  if (Array.isArray(held) && held.includes(null)) {
    damaged.push(path);
    return held.filter((entry) => entry !== null);
  }
  if (!isRecord(held) || !isRecord(first)) return held;
  const fields = Object.entries(held).map(([field, value]) => [
    field,
    mend(`${path}.${field}`, value, first[field], damaged),
  ]);
  return Object.fromEntries(fields.filter(([, value]) => value !== undefined));
}

/** The fields of a stored slice that come back. Adds the names of damaged ones to `damaged`. */
export function readFields(name: SliceName, slice: Fields, initial: Fields, damaged: string[]) {
  const lasting = Object.entries(slice).filter(([field, value]) => comesBack(name, field, value));
  return mend(name, Object.fromEntries(lasting), initial, damaged) as Fields;
}
