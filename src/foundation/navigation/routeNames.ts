export const STACKS_NAMES = {
  login: 'LoginStack',
  events: 'MainStack',
  selectedEvent: 'EventMain',
  bottomTabs: 'BottomTabs',
  meetingsSettings: 'MeetingsSettings',
} as const;

// Screens that other code opens by name. The stacks name the others themselves.

export const LOGIN_STACK_SCREENS_NAMES = { LOGIN_BY_EMAIL: 'AppLevelLogin' } as const;

export const EVENTS_STACK_SCREENS_NAMES = {
  EDIT_PROFILE: 'EditProfile',
  MY_EVENTS: 'MyEvents',
  ORGANIZER_EVENTS: 'OrganizerEvents',
  USER_PROFILE: 'UserProfile',
} as const;

export const SELECTED_EVENT_STACK_SCREENS_NAMES = {
  INBOX: 'Inbox',
  EVENT_UPDATES: 'EventUpdates',
  SINGLE_MEETING: 'SingleMeeting',
  MY_SCHEDULE: 'MySchedule',
  MATCHMAKING_ATTENDEE: 'MatchmakingAttendeeScreen',
  FILTER_MATCHMAKING_COMMUNITY: 'FilterMatchmakingCommunity',
} as const;

/** The kinds of an event's tabs. */
export const TAB_TYPES = {
  HOME: 'home',
  TWEETS: 'tweets',
  POLLS: 'polls',
  COMMUNITY: 'community',
  SPEAKERS: 'speakers',
  AGENDA: 'agenda',
  SPONSORS: 'sponsors',
  EXHIBITORS: 'exhibitors',
  CUSTOM: 'custom',
  SOCIAL: 'social',
  MORE: 'more',
  ONSITE_ENGAGE: 'ONSITE_ENGAGE',
} as const;

/** The tabs that the app adds itself. */
export const BOTTOM_TABS_TYPES_TO_SCREEN_NAMES = {
  [TAB_TYPES.MORE]: 'More',
  [TAB_TYPES.ONSITE_ENGAGE]: 'rivo',
} as const;

/** The route of an event's tab, by the name that it alone has. */
export const routeOfTab = (uniqueName: string) => `${uniqueName}Tab` as const;

export const MAX_NUMBER_OF_TABS_IN_BAR = 5;
/** With more tabs than slots, the last slot is "More" and lists the tabs from this index on. */
export const LAST_VISIBLE_TAB_INDEX = 4;
/** Milliseconds. */
export const TRANSITION_BETWEEN_TABS_DURATION = 150;
