import { getEventMarkers } from '@/agenda/services/markers';
import { getAgendaSessions, getAgendaSettings } from '@/agenda/services/sessions';
import { getEventTickets } from '@/agenda/services/tickets';
import { networkValidator } from '@/foundation/connection/connectivity';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { AsyncAction } from '@/foundation/store/types';

type Options = { isFirstLoad?: boolean; isRefreshing?: boolean };

/**
 * Starts everything that brings the agenda of the open event up to date, and waits for none of it.
 * Offline, what the device holds stays as it is.
 */
export const fetchAgenda =
  ({ isFirstLoad = false, isRefreshing = false }: Options = {}): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (!(await networkValidator())) return;
    const eventId = eventIdSelector(getState());
    if (!eventId) return;
    dispatch(getEventTickets(eventId));
    dispatch(getAgendaSettings({ eventId, isRefresh: isRefreshing }));
    dispatch(getAgendaSessions({ eventId, isFirstLoad }));
    dispatch(getEventMarkers());
  };
