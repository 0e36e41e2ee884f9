/** An event as the server lists it. */
export type Event = {
  id: number;
  name: string;
  created?: number;
  startDate?: number;
  endDate?: number;
  /** Milliseconds since the epoch. */
  startTimestamp?: number;
  endTimestamp?: number;
  /** IANA name. */
  timezone?: string;
  hideDates?: boolean;
  datesPlaceholder?: string;
  location?: string;
  headerLogoUrl?: string;
  coverPhotoUrl?: string;
  splashScreenPhotoSet?: { large?: string };
  /** Milliseconds. */
  splashScreenDuration?: number;
  /** Seconds. */
  splashScreenInterval?: number;
  accountId?: number | string;
  'account-id'?: number | string;
  privacy?: string;
  supportEmail?: string;
};

export type EventTab = {
  /** The home tab has none. */
  id?: number | string;
  type: string;
  name?: string;
  /** The label in the app; `name` when absent. */
  mobileName?: string;
  url?: string;
};

/** A tab whose name is its own, so that a screen can be named after it. */
export type NamedTab = EventTab & { uniqueName: string };

/** One organiser's group with the events of this person. */
export type EventGroup = {
  configId: number;
  appName?: string;
  upcomingEvents?: Event[];
  pastEvents?: Event[];
};

/** The networking features of one event. */
export type VenueConfig = {
  enabled: boolean;
  available: boolean;
  accountId?: number;
  features?: { community?: boolean };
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
  previousEventId?: number | null;
  isCommunityEnabled: boolean;
  communityPageData: TabPlace;
  agendaPageData: TabPlace;
  currentMoreTabRoute: string;
  isLoadError: boolean;
  isEventPublished: boolean;
  /** Null until they are fetched. */
  venueConfigs: VenueConfig | null;
  rivoTimelineLink: string | null;
};

/** After a reset only the groups, `isLoading` and `appLevelLoginTicketId` are set. */
export type EventGroupsState = {
  eventGroups: EventGroup[];
  isLoading: boolean;
  /** Whether people may sign in with a ticket number. */
  appLevelLoginTicketId: boolean;
  tokens?: Record<string, unknown>;
  loginTicketId?: boolean;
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
