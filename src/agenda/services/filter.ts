import { getCurrentFilter, isEmptyFilter, isWholeDay } from '@/agenda/filterSelectors';
import { getFilteredSessions } from '@/agenda/services/sessions';
import { NO_FILTER, WHOLE_DAY } from '@/agenda/slices/agendaFilter';
import type { AgendaFilter, FilterChip } from '@/agenda/types';
import type { SessionListQuery } from '@/api/endpoints/agenda';
import { networkValidator } from '@/foundation/connection/connectivity';
import { eventIdSelector } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import { objToFlatIds } from '@/foundation/utilities/collections';

/** What the server is asked for. An empty text is asked for by a search, not by a filter. */
export function toQuery(filter: AgendaFilter, q?: string): SessionListQuery {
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

type Filter = { eventId: number } & Partial<AgendaFilter>;

/** Lists what matches a filter. What is left out of it stands for no choice. */
export const filterAgenda =
  ({ eventId, ...filter }: Filter): AsyncAction<Promise<void>> =>
  (dispatch, getState) => {
    dispatch({ type: types.UPDATE_FILTER_STATUS, payload: filter });
    const { agendaSearchTerm } = getState().agendaFilter;
    const query = toQuery({ ...NO_FILTER, ...filter }, agendaSearchTerm || undefined);
    return dispatch(getFilteredSessions({ eventId, query }));
  };

/** Takes one choice out of the filter. Without a connection only the last one: then all show. */
export const removeFilter =
  ({ type, id }: FilterChip): AsyncAction =>
  (dispatch, getState) => {
    const filter = getCurrentFilter(getState());
    const rest =
      type === 'time'
        ? { time: WHOLE_DAY }
        : { [type]: filter[type].filter((chosen) => chosen.id !== id) };
    const left = { ...filter, ...rest };
    const list = () => dispatch(filterAgenda({ eventId: eventIdSelector(getState()), ...left }));
    if (isEmptyFilter(left)) list();
    else networkValidator(list);
  };

type Search = { eventId: number; searchTerm: string };

/** Searches among what the filter of the moment leaves. Offline, only among the speakers. */
export const searchAgenda =
  ({ eventId, searchTerm }: Search): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const isOnline = await networkValidator(() => {}); // says so where it isn't
    const { currentFilter, searchAgendaActive } = getState().agendaFilter;
    if (searchTerm && !searchAgendaActive) return; // it was closed meanwhile
    // Both at once: the list is drawn anew for the answer, not for the question.
    dispatch({ type: types.UPDATE_AGENDA_SEARCH_TERM, payload: searchTerm });
    if (!isOnline) return;
    await dispatch(getFilteredSessions({ eventId, query: toQuery(currentFilter, searchTerm) }));
  };
