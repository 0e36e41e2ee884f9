import type { EventsListState } from '@/events/types';

const initialState: EventsListState = {
  upcomingEvents: [],
  pastEvents: [],
  requestDoneUpcoming: false,
  requestDonePast: false,
  isRefreshingUpcoming: false,
  isRefreshingPast: false,
  searchActive: false,
  searchTerm: '',
  currentEventsDisplayed: 'upcoming',
};

export const eventsListReducer = (state = initialState): EventsListState => state;
