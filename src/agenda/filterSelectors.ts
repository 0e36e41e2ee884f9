/*
 * Reads the agenda's filter from the store in the forms that its users need: sections to choose
 * from, chips for what is chosen, a query for the server and a text for the whole narrowing. All
 * of them treat the time range [0, 1439] as no choice, through isWholeDay, so the chips, the query
 * and the emptiness check agree. The derived lists are memoised and keep their identity until
 * their inputs change.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { AgendaFilter, FilterChip, FilterLocation, FilterSection } from '@/agenda/types';
import type { SessionListQuery } from '@/api/endpoints/agenda';
import type { Location } from '@/api/records/agenda';
import type { RootState } from '@/foundation/store/types';
import { agenda } from '@/foundation/texts';
import { getHourOfDayFromMinutes } from '@/foundation/time/sessionTimes';
import { objToFlatIds } from '@/foundation/utilities/collections';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';

/**
 * The choice in force, as opposed to the offer that the next two selectors read.
 */
export const getCurrentFilter = (state: RootState) => state.agendaFilter.currentFilter;
/** What can be chosen. */
export const getFilters = (state: RootState) => state.agendaFilter.filters;
export const getLocations = (state: RootState) => state.agendaFilter.locations;

/**
 * Copies the main location's name onto each sublocation, because a chosen sublocation is later
 * kept apart from its parent and its chip still has to read "Hall, Gallery".
 */
const withMainLocation = ({ sublocations, ...location }: Location): FilterLocation => ({
  ...location,
  sublocations: sublocations.map((one) => ({ ...one, mainLocation: location.name })),
});

/** Exactly these minutes stand for no choice of a time. */
export const isWholeDay = ([start, end]: [number, number]) => start === 0 && end === 1439;

/**
 * Everything but the time is expected to be a list. A new field of AgendaFilter without a length
 * of 0 when unchosen would make each filter count as active.
 */
export const isEmptyFilter = ({ time, ...chosen }: AgendaFilter) =>
  isWholeDay(time) && Object.values(chosen).every(({ length }) => length === 0);

/** What the server is asked for. */
export function toQuery(filter: AgendaFilter, q?: string): SessionListQuery {
  // A whole day destructures an empty array, so both times are undefined and no time limit is
  // asked for; [570, 1439] gives startTime 570 and endTime 1439.
  const [startTime, endTime] = isWholeDay(filter.time) ? [] : filter.time;
  return {
    filters: objToFlatIds(filter.filters),
    locations: objToFlatIds(filter.locations),
    sublocations: objToFlatIds(filter.sublocations),
    speakers: objToFlatIds(filter.speakers),
    startTime,
    endTime,
    q,
  };
}

/** The sections of the filter screen: the time, each group of tags, and the locations. */
export const getAgendaFiltersData = createSelector(
  [getFilters, getLocations],
  (groups, locations): FilterSection[] => [
    { name: agenda.time, data: [{ kind: 'time' }] },
    ...groups
      .filter(({ name, tags }) => name && tags.length > 0)
      .map(({ name, tags }): FilterSection => ({ name, data: [{ kind: 'tags', tags }] })),
    ...(locations.length > 0
      ? [
          {
            name: agenda.location,
            data: [{ kind: 'locations', locations: locations.map(withMainLocation) }],
          } satisfies FilterSection,
        ]
      : []),
  ],
);

/** The chosen filter, choice by choice. Empty: the agenda shows everything. */
export const getActiveFiltersAsFlatList = createSelector(
  [getCurrentFilter],
  ({ time, filters, locations, sublocations, speakers }): FilterChip[] => [
    ...(isWholeDay(time)
      ? []
      : [
          {
            type: 'time' as const,
            id: 'time' as const,
            name: time.map((minute) => getHourOfDayFromMinutes(minute, 'hh:mma')).join(' - '),
          },
        ]),
    ...filters.map(({ id, name }) => ({ type: 'filters' as const, id, name })),
    ...locations.map(({ id, name }) => ({ type: 'locations' as const, id, name })),
    ...sublocations.map(({ id, name, mainLocation }) => ({
      type: 'sublocations' as const,
      id,
      name,
      fullName: `${mainLocation}, ${name}`,
    })),
    ...speakers.map(({ id, firstname, lastname }) => ({
      type: 'speakers' as const,
      id,
      name: lastname || firstname,
      fullName: concatFirstAndLastNames(firstname, lastname),
    })),
  ],
);

/** What the agenda is narrowed to, as a text; an empty one without a filter and a search. */
export const getNarrowing = createSelector(
  [getCurrentFilter, (state: RootState) => state.agendaFilter.agendaSearchTerm],
  (filter, q) => (isEmptyFilter(filter) && !q ? '' : JSON.stringify(toQuery(filter, q))),
);

/**
 * Counts chips only, so a search term alone does not make the filters active, although it does
 * make getNarrowing non-empty.
 */
export const getHasActiveFilters = (state: RootState) =>
  getActiveFiltersAsFlatList(state).length > 0;
