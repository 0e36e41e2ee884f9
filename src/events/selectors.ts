import { createSelector } from '@reduxjs/toolkit';
import type { EventGroup } from '@/api/records/eventGroups';
import type { ListedEvent } from '@/events/types';
import { WhiteLabelConfig } from '@/foundation/configuration/whiteLabelConfig';
import type { RootState } from '@/foundation/store/types';
import { isIncludingText } from '@/foundation/utilities/isIncludingText';

const getAppLevelLoginByTicketId = (state: RootState) => state.eventGroups.appLevelLoginTicketId;
const getGroupLevelLoginTicketId = (state: RootState) =>
  Boolean(state.eventGroupConfig.loginTicketIdEnabled);

/** Whether a ticket number is a way in. An organiser can switch that off in their own app. */
export const isLoginByTicketIdEnabled = (state: RootState) =>
  getAppLevelLoginByTicketId(state) &&
  (!WhiteLabelConfig.isWL || getGroupLevelLoginTicketId(state));

const getEventGroups = (state: RootState) => state.eventGroups.eventGroups;
const getSearchTerm = (state: RootState) => state.eventGroups.searchTerm;

const listed = (list: 'upcomingEvents' | 'pastEvents') => (group: EventGroup) =>
  group[list].map(
    (event): ListedEvent => ({ ...event, groupId: group.configId, groupName: group.appName }),
  );

/** All that a person is registered to: what is still to come, then what is over. */
export const getEventsFromGroups = createSelector([getEventGroups], (eventGroups) => {
  const latestFirst = [...eventGroups].reverse();
  const upcoming = latestFirst.flatMap(listed('upcomingEvents'));
  const past = latestFirst.flatMap(listed('pastEvents'));
  if (past.length > 0) past[0].firstPastEvent = true;
  return [...upcoming, ...past];
});

export const searchEvents = createSelector([getEventsFromGroups, getSearchTerm], (events, term) =>
  term
    ? events.filter(
        ({ name, groupName }) => isIncludingText(name, term) || isIncludingText(groupName, term),
      )
    : events,
);

/** The chosen row of the More list; null while a tab of the bar shows. */
export const getCurrentTabIndex = (state: RootState) => state.eventTabs.tabIndex;
export const getCurrentTab = (state: RootState) => state.eventTabs.currentTab;
