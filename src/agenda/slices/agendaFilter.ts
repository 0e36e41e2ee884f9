/*
 * Keeps what the person has chosen to narrow the agenda by, what the settings offer for choosing,
 * and the state of the agenda's search. The offered filters and locations come with the settings
 * answer, which leaves the current choice alone.
 */
import type { AgendaFilter } from '@/agenda/types';
import type { Location, TagGroup } from '@/api/records/agenda';
import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';

type AgendaFilterState = {
  isFirstLoad: boolean;
  currentFilter: AgendaFilter;
  /** What can be chosen. */
  filters: TagGroup[];
  locations: Location[];
  searchAgendaActive: boolean;
  agendaSearchTerm: string;
};

/** Minutes of the day. */
export const WHOLE_DAY: AgendaFilter['time'] = [0, 1439];

export const NO_FILTER: AgendaFilter = {
  speakers: [],
  filters: [],
  locations: [],
  sublocations: [],
  time: WHOLE_DAY,
};

export const INITIAL_STATE: AgendaFilterState = {
  isFirstLoad: false,
  currentFilter: NO_FILTER,
  filters: [],
  locations: [],
  searchAgendaActive: false,
  agendaSearchTerm: '',
};

/**
 * Drops keys whose value is undefined; spread over the defaults, they would replace an empty list
 * or the whole day with undefined.
 */
const present = (filter: Partial<AgendaFilter>) =>
  Object.fromEntries(Object.entries(filter).filter(([, chosen]) => chosen !== undefined));

export const agendaFilterReducer = eventScoped(
  INITIAL_STATE,
  (state, { type, payload }): AgendaFilterState => {
    switch (type) {
      case types.GET_AGENDA_SETTINGS_START:
        return { ...state, isFirstLoad: !payload.isRefresh };
      case types.GET_AGENDA_SETTINGS_ONLINE: {
        const { filters, locations } = payload.agendaSettings;
        return { ...state, filters, locations, isFirstLoad: false };
      }
      case types.GET_AGENDA_SETTINGS_OFFLINE:
        return { ...state, isFirstLoad: false };
      case types.UPDATE_FILTER_STATUS:
        // Starts from no filter, not from the current one: after a choice of locations, a payload
        // with speakers alone clears the locations.
        return { ...state, currentFilter: { ...NO_FILTER, ...present(payload) } };
      case types.TOGGLE_AGENDA_SEARCH:
        // The term is emptied on opening and on closing, so a closed search can't go on narrowing.
        return { ...state, searchAgendaActive: !state.searchAgendaActive, agendaSearchTerm: '' };
      case types.UPDATE_AGENDA_SEARCH_TERM:
        return { ...state, agendaSearchTerm: payload };
      default:
        return state;
    }
  },
);
