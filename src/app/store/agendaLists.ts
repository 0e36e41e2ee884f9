import type { Fields } from '@/app/store/storedFields';

// What the agenda shows are records of its whole list, and must be the same ones after a start. So
// only their ids are stored.

type Lists = Record<
  'agendaSessions' | 'agendaFilteredSessions',
  { sessions?: unknown } | undefined
>;
type Session = { id: unknown };

const ALL = 'all';

function change(agenda: Fields, work: (all: Session[], shown: unknown) => unknown): Fields {
  const { agendaSessions, agendaFilteredSessions } = agenda as Lists;
  const all = agendaSessions?.sessions;
  if (!Array.isArray(all) || !agendaFilteredSessions) return agenda;
  const sessions = work(all, agendaFilteredSessions.sessions);
  return { ...agenda, agendaFilteredSessions: { ...agendaFilteredSessions, sessions } };
}

export const withIds = (agenda: Fields) =>
  change(agenda, (all, shown) => {
    if (!Array.isArray(shown)) return shown;
    if (shown.length === all.length && shown.every((one, at) => one === all[at])) return ALL;
    const known = new Set(all);
    return shown.map((one) => (known.has(one) ? one.id : one));
  });

export const withRecords = (agenda: Fields) =>
  change(agenda, (all, shown) => {
    if (shown === ALL) return all;
    if (!Array.isArray(shown)) return shown;
    const byId = new Map(all.map((one) => [one.id, one]));
    return shown.flatMap((one) => (typeof one === 'object' ? one : (byId.get(one) ?? [])));
  });
