/** The records that travel between platform and app, under the names they have on the wire. */

/** Milliseconds since 1970. */
type Ms = number;
/** 00:00 UTC of a calendar date on the event's own clock, in ms. Not an instant. */
type DayStamp = number;
/** An instant such as `2025-03-05T14:30:00.000Z`. */
type Iso = string;

// ---- App, groups, events ---------------------------------------------------------------------

export type VersionInfo = {
  /** Above 2 the app asks for an update. */
  appVersion: number;
  /** Every login older than this is wiped at each start. */
  releaseDate?: string;
  appLevelLoginTicketIdEnabled: boolean;
  title?: string;
  text?: string;
};

type DarkColor =
  | 'mainColor'
  | 'mainTitleColor'
  | 'mainTextColor'
  | 'buttonTextColor'
  | 'backgroundSkinColor'
  | 'backgroundCardsColor';

export type GroupColors = Record<
  DarkColor | `${DarkColor}Darkmode` | 'secondaryColor' | 'linkColor' | 'bannerTextColor',
  string
>;

export type GroupSettings = GroupColors & {
  eventGroupId: number;
  accountId: number;
  appName: string;
  whiteLabelApp: boolean;
  whiteLabelStatus: string;
  mainFontType: string;
  mainFontId: number | null;
  secondaryFontId: number | null;

  mainIcon: string;
  loginScreenBackground: string;
  bannerImage: string;
  splashScreen: string;
  splashScreenDuration: Ms;
  headerImage: string;
  showHeaderImage: boolean;

  bannerText: string;
  hideBannerText: boolean;
  headerText: string;
  greeting: string;
  showGreetingName: boolean;
  removeBranding: boolean;
  darkmodeEnabled: boolean;

  emailFeedbackTo: string;
  emailFeedbackBcc: string;
  emailFeedbackSubject: string;
  googleAnalyticsId: string;
  dynamicLinksConfig: {
    domain: string;
    androidPackageName: string;
    iosStoreId: string;
    iosBundleId: string;
  };

  oneEventApp: boolean;
  loginTicketIdEnabled: boolean;
  veskDesign: boolean;
};

export type EventGroup = {
  configId: number;
  appName: string;
  upcomingEvents: Event[];
  pastEvents: Event[];
  userProfile: AccountProfile;
};

export type Event = {
  id: number;
  name: string;
  description?: string;
  startTimestamp: Ms;
  endTimestamp: Ms;
  startDate: Ms;
  endDate: Ms;
  created: Ms;
  /** IANA name of the event's clock. */
  timezone: string;
  attendanceType: 'IN_PERSON' | 'HYBRID' | 'VIRTUAL';
  hideDates: boolean;
  datesPlaceholder: string;
  location: string;
  coverPhotoUrl: string;
  headerLogoUrl: string;
  indoorMapUrl: string;
  splashScreenPhotoSet?: { large: string };
  /** Seconds. */
  splashScreenInterval?: number;
  splashScreenDuration?: Ms;
  accountId: number;
  privacy: 'PUBLIC' | 'PRIVATE';
  associatedOnly: boolean;
  supportEmail: string;
  twitterHandle: string;
  twitterHashtag: string;
  website: string;
  venue: Venue;
  customButton1Name?: string;
  customButton1Url?: string;
  customButton1MobileUserMapper?: Record<string, string>;
  customButton2Name?: string;
  customButton2Url?: string;
  customButton2MobileUserMapper?: Record<string, string>;
};

export type Venue = {
  name: string;
  city: string;
  address1: string;
  address2: string;
  displayAddress: string;
  latitude: number;
  longitude: number;
  location: { lat: number; lon: number };
};

export type EventTab = {
  id: number;
  type:
    | 'home'
    | 'tweets'
    | 'polls'
    | 'community'
    | 'speakers'
    | 'agenda'
    | 'sponsors'
    | 'exhibitors'
    | 'custom'
    | 'social';
  name: string;
  mobileName?: string;
  url?: string;
};

export type HomeCard = { name: string; show: boolean };

export type VenueConfig = {
  enabled: boolean;
  available: boolean;
  accountId: number;
  features: { community: boolean };
};

// ---- People ----------------------------------------------------------------------------------

export type AccountProfile = {
  id: number;
  firstName: string;
  lastName: string;
  title: string;
  company: string;
  /** ISO code. */
  country: string;
  oneLiner: string;
  summary: string;
  web: string;
  blog: string;
  primaryEmail: string;
  emails: string[];
  photoUrl: string;
  twitterHandle: string;
  industry: string;
  /** `{"linkedinUrl": …, "publicProfileUrl": …}` as JSON text, or empty. */
  linkedinProfile: string;
  groupId?: number;
  status?: 'generated';
};

type VenueFields = {
  userProfileId: number;
  firstName: string;
  lastName: string;
  title: string;
  company: string;
  country: string;
  summary: string;
  web: string;
  blog: string;
  twitterHandle: string;
  primaryEmail: string;
  emails: string[];
  photoUrl: string;
  isHidden: boolean;
};

/** The user's own. */
export type VenueProfile = VenueFields & {
  /** A plain address. */
  linkedinId: string;
};

/** Other people. */
export type VenuePerson = VenueFields & {
  /** JSON in a text, as in AccountProfile. */
  linkedinProfile: string;
};

export type ClassicPerson = {
  id: number;
  prefix?: string;
  firstName: string;
  lastName: string;
  suffix?: string;
  photoUrl: string;
  thumbnailSet?: { medium: string };
  title: string;
  company: string;
  summary: string;
  web: string;
  blog: string;
  twitterHandle: string;
  /** JSON in a text, as in AccountProfile, or empty. */
  linkedinProfile: string;
  myLead: boolean;
};

export type PeopleProfile = {
  userProfileId: number;
  /** The person's record in this event. */
  contactId: number;
  /** true: not in the community. */
  isHidden: boolean;
  attributes: ProfileAttribute[];
};

export type Visibility = 'PUBLIC' | 'PRIVATE';

export type ProfileAttribute = {
  key: string;
  value: string | string[] | boolean;
  visibility: Visibility;
};

export type AttributeDefinition = {
  key: string;
  type:
    | 'bool'
    | 'checkboxselect'
    | 'checkbox'
    | 'date'
    | 'list'
    | 'text'
    | 'textarea'
    | 'number'
    | 'url'
    | 'image';
  displayName: string;
  position: number;
  defaultVisibility: Visibility;
  allowHide: boolean;
  editAvailable: boolean;
  deletable: boolean;
  values?: { value: string }[];
};

/** One page of a longer list. */
export type Page = {
  /** From 0. */
  number: number;
  size: number;
  totalElements: number;
  totalPages: number;
};

export type UserSettings = {
  profileViewActivity: boolean;
  profileViewPush: boolean;
  notificationsPush: boolean;
  chatPush: boolean;
};

// ---- Agenda ----------------------------------------------------------------------------------

/** When a session is: on the event's own clock, and the same instants in UTC. */
export type SessionTimes = {
  startDate: DayStamp;
  endDate: DayStamp;
  /** Minutes after midnight on the event's clock. */
  startMinute: number;
  endMinute: number;
  startTime: Iso;
  endTime: Iso;
};

/** Without times a session is not scheduled yet. */
export type Session = Partial<SessionTimes> & {
  id: number;
  title: string;
  description?: string;
  locationId?: number;
  sublocationId?: number;
  speakers: { speakerId: number; role: string }[];
  sponsors: number[];
  sponsorsTitle?: string;
  /** Tag ids by group. */
  filters: { id: number; tags: number[] }[];
  registration: boolean;
  registrationCapacityEnable: boolean;
  registrationFull: boolean;
  enableVirtualSession: boolean;
  enableRecordingSession: boolean;
  recordingSession: { recordingIsReady: boolean; broadcastRecording: boolean };
  recordingImageUrl: string;
  thumbnailUrl: string;
  qna: { enable: boolean };
  chat: {
    enable: boolean;
    channels: { channelId: string; title: string; rank: number }[];
  };
  attachments: Attachment[];
  attachmentsTitle?: string;
  backgroundColor?: string;
  isRegistered?: boolean;
  isAddedToSchedule?: boolean;
};

export type Attachment = {
  id: number;
  type: 'audio' | 'video' | 'image' | 'document';
  icon?: string;
  name: string;
  url: string;
};

export type AgendaSettings = {
  locations: {
    id: number;
    name: string;
    sublocations: { id: number; name: string }[];
  }[];
  filters: TagGroup[];
  startDate: DayStamp;
  endDate: DayStamp;
  datesLabelType: 'LABELS' | 'DATES';
  /** Keys: `all-days`, `not-scheduled`, `day-<day stamp>`. */
  datesLabelMapping: Record<string, string>;
  allowRating: boolean;
  rateAfterSessionStart: boolean;
  showAddToCal: boolean;
};

export type TagGroup = {
  id: number;
  name: string;
  tags: { id: number; name: string }[];
};

type RegistrationLabel = 'capacityLimitReached' | 'capacityLimit' | 'capacityUnlimit';

export type RegistrationLabels = Record<RegistrationLabel | `${RegistrationLabel}Custom`, string> &
  Record<`${RegistrationLabel}Enabled`, boolean>;

export type Ticket = {
  /** The ticket number. */
  id: number;
  ticketName: string;
  eventId: number;
  personId: number;
  /** In hundredths. */
  charge: number;
  currencySymbol: string;
  formFields: { attributeKey: string; values: string[] }[];
  formSubmission: {
    entities: {
      systemFieldType: 'first-name' | 'last-name';
      submissionValues: string[];
    }[];
  };
};

export type RegistrationRule = {
  ticketRule: { limited: boolean; max: number | null };
  sessions: number[];
  overlappingSessions: number[];
};

export type Marker = {
  eventId: number | string;
  markerType: 'addToCal' | 'like';
  entity: 'sessions' | 'speakers';
  entityId: number | string;
  removeMarker?: boolean;
};

export type Rating = { rate: number; feedback: string };

export type VideoRecord = {
  type: 'WEBCASTING' | 'EMBEDDED' | 'VIDEO_PROVIDER' | 'SIMULIVE' | 'EXTERNAL' | 'NEWROW' | string;
  attendeeUrl?: string;
  recordingUrl?: string;
  token?: string;
};

export type Speaker = {
  id: number;
  prefix?: string;
  firstname: string;
  lastname: string;
  suffix?: string;
  title: string;
  company: string;
  role: string;
  bio: string;
  web: string;
  blog: string;
  twitterHandle: string;
  countryCode: string;
  country: string;
  /** A plain address, unlike everywhere else. */
  linkedinProfile: string;
  thumbnailUrl: string;
  thumbnailSet: { large: string; medium: string };
};

// ---- Meetings --------------------------------------------------------------------------------

export type Meeting = {
  id: number;
  status: 'PENDING' | 'SCHEDULED' | 'CANCELLED';
  /** Exactly two. */
  participants: {
    userProfileId: number;
    role: 'ATTENDEE_HOST' | 'ATTENDEE_GUEST';
  }[];
  /** Proposed starts; the first counts. */
  times: Iso[];
  duration: Ms;
  /** Set once the meeting is scheduled or cancelled. */
  startDate?: Iso;
  endDate?: Iso;
  locationId: number | null;
  physicalLocation: string | null;
  intro: string;
};

export type NewMeeting = {
  locationType: 'PHYSICAL';
  selectedTimes: Iso[];
  members: { userProfileId: number; required: boolean }[];
  intro: string;
  physicalLocation: string | null;
  locationId: number | null;
  source: { type: string; id: number };
  meetingChannel: { type: string; subtype: string };
};

export type MeetingLocation = { id: number; name: string };

export type MeetingSettings = {
  timezoneId: string;
  bufferTime: number;
  leadTime: number;
  meetingDuration: Ms;
  maxMeetingsPerDay?: number | null;
  /** Times of day are UTC on that date. An end before its start lies on the next day. */
  schedulingHours: {
    date: string;
    intervals: { start: string; end: string }[];
  }[];
};

// ---- Messages, polls, partners, logs ---------------------------------------------------------

export type ChatMessage = {
  id: number;
  sourceId: number;
  targetId: number;
  eventId: number;
  text: string;
  created: Ms;
  read: boolean;
  /** The other person, also on messages that the user sent. */
  userProfile: {
    id: number;
    firstName: string;
    lastName: string;
    photoUrl: string;
    title: string;
    company: string;
  };
};

export type EventUpdate = {
  id: number;
  eventId: number;
  action: 'scheduled_meeting' | 'profile_view' | string;
  text: string;
  created: Ms;
  read: boolean;
  triggeredBy?: number;
  meetingId?: number;
  meetingNotificationType?: 'CREATED' | 'CONFIRMED' | 'DECLINED' | 'CANCELLED';
};

export type Poll = {
  id: number;
  name: string;
  partnerId?: number;
  privatePoll: boolean;
  startMethod: 'manual' | 'automatic';
  startTimestamp: Ms | null;
  endTimestamp: Ms | null;
  showResults: boolean;
  voted: boolean;
  questions: {
    id: number;
    text: string;
    entryType: 'TEXT' | 'CHOICE';
    mandatory: boolean;
    choices: { id: number; text: string }[];
  }[];
};

export type PollResult = {
  /** The question's id. */
  id: number;
  resultType: 'PERCENT' | 'COUNT';
  /** By choice id. Needed for COUNT too: the length of the bar. */
  resultsPercentage: Record<string, number>;
  results: Record<string, number>;
  textResults: string[];
};

export type QuestionRules = {
  /** Somebody reads a question before the others see it. */
  moderated: boolean;
  allowAnonymous: boolean;
};

export type Question = {
  id: string;
  text: string;
  created: Ms;
  status: 'waiting' | 'posted' | 'rejected';
  voteCount: number;
  isVotedByMe: boolean;
  anonymous: boolean;
  /** Not there for an anonymous question, whoever asks. */
  author?: {
    firstName: string;
    lastName: string;
    title: string;
    company: string;
    photoUrl: string;
  };
};

export type Partner = {
  id: number;
  'partner-type': 'SPONSOR' | 'EXHIBITOR';
  'company-name'?: string;
  'logo-url'?: string;
  description?: string;
  'location-at-event'?: string;
  'tier-label'?: string;
  /** Hex without #. */
  'tier-color'?: string;
  'offer-text'?: string;
  email?: string;
  'website-url'?: string;
  'linkedin-url'?: string;
  'facebook-url'?: string;
  'twitter-handle'?: string;
  'custom-button-1-name'?: string;
  'custom-button-1-url'?: string;
  'custom-button-2-name'?: string;
  'custom-button-2-url'?: string;
};

export type Activity = {
  eventId: number;
  activity: 'view';
  entityType: 'person' | 'speaker' | 'partner' | 'session';
  entityId: number;
  context: 'iphone' | 'android';
  activityTimestamp: Ms;
  visible: boolean;
};

/** What the app logs: these fields first, then the record's own, which win over them. */
export type LogRecord = {
  type: 'mobile_app';
  timestamp: string;
  timezone?: string;
  deviceUID?: string;
  os?: string;
  osVersion?: string;
  appVersion?: string;
  appName?: string;
  isEmulator?: boolean;
  model?: string;
  brand?: string;
  [field: string]: unknown;
};
