import type { AgendaFilter } from '@/agenda/types';
import {
  CLEAR_EVENT_DATA_ON_CHANGE,
  TOGGLE_AGENDA_SEARCH,
  UPDATE_FILTER_STATUS,
} from '@/foundation/store/actionTypes';
import type { StoreAction } from '@/foundation/store/types';

type AgendaFilterState = {
  isFirstLoad: boolean;
  currentFilter: AgendaFilter;
  /** What can be chosen. */
  filters: unknown[];
  locations: unknown[];
  searchAgendaActive: boolean;
  agendaSearchTerm: string;
};

const NO_FILTER: AgendaFilter = {
  speakers: [],
  filters: [],
  locations: [],
  sublocations: [],
  time: [0, 1439],
};

export const INITIAL_STATE: AgendaFilterState = {
  isFirstLoad: false,
  currentFilter: NO_FILTER,
  filters: [],
  locations: [],
  searchAgendaActive: false,
  agendaSearchTerm: '',
};

const present = (filter: Partial<AgendaFilter>) =>
  Object.fromEntries(Object.entries(filter).filter(([, chosen]) => chosen !== undefined));

export function agendaFilterReducer(
  state = INITIAL_STATE,
  { type, payload }: StoreAction,
): AgendaFilterState {
  switch (type) {
    case UPDATE_FILTER_STATUS:
      return { ...state, currentFilter: { ...NO_FILTER, ...present(payload) } };
    case TOGGLE_AGENDA_SEARCH:
      return { ...state, searchAgendaActive: !state.searchAgendaActive, agendaSearchTerm: '' };
    case CLEAR_EVENT_DATA_ON_CHANGE:
      return { ...state, searchAgendaActive: false, agendaSearchTerm: '' };
    default:
      return state;
  }
}
