/*
 * Derives both of the organiser's lists from the `eventsList` state, narrowed by the event's name.
 */
import { createSelector } from '@reduxjs/toolkit';
import type { RootState } from '@/foundation/store/types';
import { isIncludingText } from '@/foundation/utilities/isIncludingText';

/** The search goes through the list on show. The other one stays whole. */
const getTermFor = (list: 'upcoming' | 'past') => (state: RootState) =>
  state.eventsList.currentEventsDisplayed === list ? state.eventsList.searchTerm : '';

/**
 * While the past list is on show, typing leaves both inputs of this selector as they were, so it
 * hands back the same array.
 */
export const organizerUpcomingEventsSelector = createSelector(
  [(state: RootState) => state.eventsList.upcomingEvents, getTermFor('upcoming')],
  (events, term) => events.filter(({ name }) => !term || isIncludingText(name, term)),
);

/**
 * The mirror of the above: it filters anew only while `past` is displayed.
 */
export const organizerPastEventsSelector = createSelector(
  [(state: RootState) => state.eventsList.pastEvents, getTermFor('past')],
  (events, term) => events.filter(({ name }) => !term || isIncludingText(name, term)),
);
