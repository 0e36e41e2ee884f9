import type { Session } from '../world/records';

/** What the person filters the agenda by. Everything is optional, and all of it has to hold. */
export type AgendaFilter = {
  /** Tag ids. */
  filters?: number[];
  locations?: number[];
  sublocations?: number[];
  speakers?: number[];
  /** Minutes of the day between which a session starts. */
  startTime?: number;
  endTime?: number;
  q?: string;
  /** Every chosen tag has to be there, not just one of them. */
  shouldMatchAllFilters?: boolean;
};

export function passes(session: Session, filter: AgendaFilter): boolean {
  const { filters = [], locations = [], sublocations = [], speakers = [] } = filter;
  const tags = session.filters.flatMap((group) => group.tags);
  const hasTag = (tag: number) => tags.includes(tag);
  const startMinute = session.startMinute ?? Number.NaN;
  const text = `${session.title} ${session.description ?? ''}`.toLowerCase();

  return [
    !filters.length ||
      (filter.shouldMatchAllFilters ? filters.every(hasTag) : filters.some(hasTag)),
    !(locations.length + sublocations.length) ||
      locations.includes(session.locationId ?? 0) ||
      sublocations.includes(session.sublocationId ?? 0),
    !speakers.length || session.speakers.some(({ speakerId }) => speakers.includes(speakerId)),
    filter.startTime === undefined || startMinute >= filter.startTime,
    filter.endTime === undefined || startMinute <= filter.endTime,
    text.includes((filter.q ?? '').trim().toLowerCase()),
  ].every(Boolean);
}
