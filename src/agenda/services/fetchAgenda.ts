import { getEventMarkers } from '@/agenda/services/markers';
import {
  getAgendaSessions,
  getAgendaSettings,
  getFilteredSessions,
  getSessionRegistrationLabels,
  getSessionsRegistrationsFeatureStatus,
} from '@/agenda/services/sessions';
import { getSpeakersData } from '@/agenda/services/speakers';
import { getEventTickets } from '@/agenda/services/tickets';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { AsyncAction } from '@/foundation/store/types';
import { fetchPartners } from '@/partners/actions';

type Options = {
  isFirstLoad?: boolean;
  isRefreshing?: boolean;
  /** The list that matches the filter and search of the moment, not the whole one. */
  isFilter?: boolean;
};

/** Starts everything that brings the agenda of the open event up to date, and waits for its sessions. */
export const fetchAgenda =
  ({ isFirstLoad, isFilter, isRefreshing: isRefresh }: Options = {}): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    const eventId = eventIdSelector(getState());
    if (!eventId) return;
    dispatch(getEventTickets(eventId));
    dispatch(getAgendaSettings({ eventId, isRefresh }));
    const { agendaSearchTerm: q } = getState().agendaFilter;
    const listing = isFilter
      ? dispatch(getFilteredSessions({ eventId, isRefresh, q }))
      : dispatch(getAgendaSessions({ eventId, isFirstLoad }));
    dispatch(getEventMarkers());
    dispatch(getSessionRegistrationLabels(eventId));
    dispatch(getSessionsRegistrationsFeatureStatus(eventId));
    dispatch(getSpeakersData({ eventId, isFirstLoad, isRefreshing: isRefresh }));
    dispatch(fetchPartners({ eventId }));
    await listing;
  };
