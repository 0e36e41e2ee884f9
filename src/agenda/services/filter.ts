import { getCurrentFilter, isEmptyFilter } from '@/agenda/filterSelectors';
import { getFilteredSessions } from '@/agenda/services/sessions';
import { WHOLE_DAY } from '@/agenda/slices/agendaFilter';
import type { AgendaFilter, FilterChip } from '@/agenda/types';
import { networkValidator } from '@/foundation/connection/connectivity';
import { eventIdSelector } from '@/foundation/event/selectors';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';

type Filter = { eventId: number } & Partial<AgendaFilter>;

/** Lists what matches a filter. What is left out of it stands for no choice. */
export const filterAgenda =
  ({ eventId, ...filter }: Filter): AsyncAction<Promise<void>> =>
  (dispatch, getState) => {
    dispatch({ type: types.UPDATE_FILTER_STATUS, payload: filter });
    const q = getState().agendaFilter.agendaSearchTerm || undefined;
    return dispatch(getFilteredSessions({ eventId, q }));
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

/** Searches among what the filter of the moment leaves. */
export const searchAgenda =
  ({ eventId, searchTerm }: Search): AsyncAction<Promise<void>> =>
  (dispatch) => {
    networkValidator(() => {}); // says so where there is no connection
    dispatch({ type: types.UPDATE_AGENDA_SEARCH_TERM, payload: searchTerm });
    return dispatch(getFilteredSessions({ eventId, q: searchTerm }));
  };
