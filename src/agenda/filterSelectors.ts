import { createSelector } from '@reduxjs/toolkit';
import type { FilterChip } from '@/agenda/types';
import type { RootState } from '@/foundation/store/types';
import { getHourOfDayFromMinutes } from '@/foundation/time/sessionTimes';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';

export const getCurrentFilter = (state: RootState) => state.agendaFilter.currentFilter;
/** What can be chosen. */
export const getFilters = (state: RootState) => state.agendaFilter.filters;
export const getLocations = (state: RootState) => state.agendaFilter.locations;

/** Exactly these minutes stand for no choice of a time. */
export const isWholeDay = ([start, end]: [number, number]) => start === 0 && end === 1439;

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

/**
 * What the agenda is narrowed to; the same record for as long as that stays. Without a filter and a
 * search it is `undefined`.
 */
export const getNarrowing = createSelector(
  [getActiveFiltersAsFlatList, (state: RootState) => state.agendaFilter.agendaSearchTerm],
  (filters, q) => (filters.length > 0 || q ? { filters, q } : undefined),
);

export const getHasActiveFilters = (state: RootState) =>
  getActiveFiltersAsFlatList(state).length > 0;
