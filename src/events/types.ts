import type { EventGroup } from '@/api/records/eventGroups';
import type { Event, EventTab, HomeCard, VenueConfig } from '@/api/records/events';
import type { NamedTab } from '@/foundation/event/types';

/** An event in the list of all that a person has. */
export type ListedEvent = Event & {
  groupId: number;
  groupName: string;
  /** Stands first among those that are over. */
  firstPastEvent?: true;
};

/** Where one of the event's tabs stands, for screens that lead there. */
type TabPlace = { name?: string; index?: number | null };

/** The open event. */
export type EventDataState = {
  /** The home tab first. */
  tabs: EventTab[];
  event: Event;
  /** The event whose tabs are held. */
  currentEventId: number | null;
  /** The group in which it was entered. */
  eventGroupId: string;
  isCommunityEnabled: boolean;
  communityPageData: TabPlace;
  agendaPageData: TabPlace;
  currentMoreTabRoute: string;
  /** Height by width of its pictures, by their addresses. */
  pictureRatios: Record<string, number>;
  isLoadError: boolean;
  isEventPublished: boolean;
  /** Null until they are fetched. */
  venueConfigs: VenueConfig | null;
  /** Signs the person in to their badge timeline. It never leaves the memory. */
  rivoTimelineLink: string | null;
};

/** The organiser's cards on the event's home, in their order. */
export type CardsOrder = HomeCard[];

/** After a reset only the groups and `appLevelLoginTicketId` are set. */
export type EventGroupsState = {
  eventGroups: EventGroup[];
  /** Whether people may sign in with a ticket number. */
  appLevelLoginTicketId: boolean;
  showVerifySpinner?: boolean;
  searchActive?: boolean;
  searchTerm?: string;
};

/** The organiser's events. */
export type EventsListState = {
  upcomingEvents: Event[];
  pastEvents: Event[];
  requestDoneUpcoming: boolean;
  requestDonePast: boolean;
  isRefreshingUpcoming: boolean;
  isRefreshingPast: boolean;
  /** The last question for them was not answered. */
  hasFailedUpcoming: boolean;
  hasFailedPast: boolean;
  searchActive: boolean;
  searchTerm: string;
  currentEventsDisplayed: 'upcoming' | 'past';
};

/** The picture that an event shows over the app from time to time. */
export type EventSplashState = {
  showSplash: boolean;
  splashSource: string;
  isSplashBlocked: boolean;
  /** The event whose screens are in front. */
  focusedEventId: number | null;
};

/** What the screen of a tab is given. */
export type OfTab = { tab: NamedTab };
