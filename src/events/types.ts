import type { AccountProfile } from '@/community/types';

/** Where an event takes place. */
export type EventVenue = {
  name?: string;
  city?: string;
  address1?: string;
  address2?: string;
  displayAddress?: string;
  latitude?: number;
  longitude?: number;
  /** The same point. */
  location?: { lat: number; lon: number };
};

/** By field of the person's profile or registration form: the name that a link gives it. */
export type UserMapper = Record<string, string>;

type Button = 1 | 2 | 3;
/** The organiser's own buttons on the event's home. */
type CustomButtons = {
  [Field in `customButton${Button}Name` | `customButton${Button}Url`]?: string;
} & { [Field in `customButton${Button}MobileUserMapper`]?: UserMapper | null };

/** An event as the server lists it. */
export type Event = CustomButtons & {
  id: number;
  name: string;
  description?: string;
  created?: number;
  startDate?: number;
  endDate?: number;
  /** Milliseconds since the epoch. */
  startTimestamp?: number;
  endTimestamp?: number;
  /** IANA name. */
  timezone?: string;
  /** `IN_PERSON`: nobody follows it from another time zone. */
  attendanceType?: string;
  hideDates?: boolean;
  datesPlaceholder?: string;
  location?: string;
  headerLogoUrl?: string;
  coverPhotoUrl?: string;
  /** A floor plan. */
  indoorMapUrl?: string;
  venue?: EventVenue | null;
  splashScreenPhotoSet?: { large?: string };
  /** Milliseconds. */
  splashScreenDuration?: number;
  /** Seconds. */
  splashScreenInterval?: number;
  /** In one of two spellings. */
  accountId?: number | string;
  'account-id'?: number | string;
  /** `PUBLIC`: open to everybody. */
  privacy?: string;
  /** In an organiser's list: false when everybody may enter. */
  associatedOnly?: boolean;
  supportEmail?: string;
  twitterHandle?: string;
  twitterHashtag?: string;
};

/** An event in the list of all that a person has. */
export type ListedEvent = Event & {
  groupId: number;
  groupName?: string;
  /** Stands first among those that are over. */
  firstPastEvent?: true;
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
  /** In an organiser's list, in place of the two above. */
  events?: Event[];
  /** The person as this group knows them. */
  userProfile?: AccountProfile;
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
  isCommunityEnabled: boolean;
  communityPageData: TabPlace;
  agendaPageData: TabPlace;
  currentMoreTabRoute: string;
  isLoadError: boolean;
  isEventPublished: boolean;
  /** Null until they are fetched. */
  venueConfigs: VenueConfig | null;
  /** Signs the person in to their badge timeline. It never leaves the memory. */
  rivoTimelineLink: string | null;
};

/** The organiser's cards on the event's home, in their order. */
export type CardsOrder = { name: string; show: boolean }[];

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
