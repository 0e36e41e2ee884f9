import type { Fields } from '@/app/store/storedFields';

// What the agenda shows are records of its whole list, and must be the same ones after a start. So
// only their ids are stored.

type Lists = Record<
  'agendaSessions' | 'agendaFilteredSessions',
  { sessions?: unknown } | undefined
>;
type Session = { id: unknown };

const ALL = 'all';

/** `all` is nothing before the first answer, and where a piece of the list was lost. */
type Work = (shown: Session[] | typeof ALL, all?: Session[]) => unknown;

function change(agenda: Fields, work: Work): Fields {
  const { agendaSessions, agendaFilteredSessions } = agenda as Lists;
  const all = Array.isArray(agendaSessions?.sessions) ? agendaSessions.sessions : undefined;
  const shown = agendaFilteredSessions?.sessions as Session[] | typeof ALL | null;
  if (!Array.isArray(shown) && shown !== ALL) return agenda;
  return {
    ...agenda,
    agendaFilteredSessions: { ...agendaFilteredSessions, sessions: work(shown, all) },
  };
}

export const withIds = (agenda: Fields) =>
  change(agenda, (shown, all) => {
    if (!all || shown === ALL) return shown;
    if (shown.length === all.length && shown.every((one, at) => one === all[at])) return ALL;
    const known = new Set(all);
    return shown.map((one) => (known.has(one) ? one.id : one));
  });

export const withRecords = (agenda: Fields) =>
  change(agenda, (shown, all) => {
    if (shown === ALL) return all ?? null;
    const byId = new Map(all?.map((one) => [one.id, one]));
    const found = shown.flatMap((one) => (typeof one === 'object' ? one : (byId.get(one) ?? [])));
    return found.length === shown.length ? found : null;
  });
