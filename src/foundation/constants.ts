import { Dimensions, Platform } from 'react-native';
import { OFF_WHITE_600 } from '@/foundation/theme/colors';

export const IS_IOS = Platform.OS === 'ios';

/** A phone with a notch, whichever way it is held. */
export const IS_IPHONE_X = () => {
  const { height, width } = Dimensions.get('window');
  return IS_IOS && !Platform.isTV && (height >= 812 || width >= 812);
};

/** Points. */
export const NOTCH_HEIGHT = 34;
/** Stands between words that must not wrap apart. */
export const NON_BREAKABLE_SPACE = '\u00A0';

export const IOS_DATE_ISO_STRING_FORMAT = 'YYYY-MM-DDTHH:mm:ss.SSSZ';
/** Prints the seconds twice in place of the milliseconds; the device's calendar takes it so. */
export const ANDROID_DATE_ISO_STRING_FORMAT = 'YYYY-MM-DDTHH:mm:ss.sss[Z]';
export const DATE_ISO_STRING_FORMAT = IS_IOS
  ? IOS_DATE_ISO_STRING_FORMAT
  : ANDROID_DATE_ISO_STRING_FORMAT;

export const UPCOMING_SESSION_COUNT = 3;
export const AGENDA_SESSION_LIST_COUNT = 10;
export const ATTENDEES_TO_SHOW = 3;
export const ATTENDEES_FETCH_COUNT = 20;
export const ATTENDEES_HWO_VIEWED_FETCH_COUNT = 5;
/** Pixels, both sides of the square crop. */
export const PROFILE_IMAGE_SIZE = 343;
/** Seconds for which a cached answer outlives the last screen that used it. */
export const KEEP_UNUSED_DATA_FOR = 86400;
export const MINUTES_TO_MS = 60000;
export const SESSION_RERENDER_INTERVAL = MINUTES_TO_MS;
/** Timed-out calls that bring up the toast about a poor connection, and the least ms between two of them. */
export const TIMEOUTS_COUNTER_CONSTRAIN = 5;
export const TIMEOUTS_INTERVAL = 15 * MINUTES_TO_MS;

export const DURATION_OPTIONS = [15, 20, 30, 45, 60, 90].map((minutes) => ({
  label: `${minutes} minutes`,
  value: minutes * MINUTES_TO_MS,
}));
export const DURATION_OPTIONS_AS_OBJ: Record<number, { label: string; value: number }> =
  Object.fromEntries(DURATION_OPTIONS.map((option) => [option.value, option]));

export const PUSH_DEEP_LINK = 'PUSH_DEEP_LINK';
export const WEB_DEEP_LINK = 'WEB_DEEP_LINK';

export const EMAIL_CONFIRMATION = 'EMAIL_CONFIRMATION';
export const EMAIL_ASSOCIATION = 'EMAIL_ASSOCIATION';
export const TICKET_ID_CONFIRMATION = 'TICKET_ID_CONFIRMATION';
/** The server's two ways to say that an e-mail address and a ticket don't belong together. */
export const TICKET_ID_FAIL_CONFIRMATION = 'Wrong email address';
export const TICKET_ID_NOT_EXIST_CONFIRMATION = 'Ticket not exists';
export const EMAIL_MISMATCH = 'EMAIL_MISMATCH';
export const EMAIL_TICKET_MISMATCH = 'EMAIL_TICKET_MISMATCH';
export const DEEP_LINK_MISMATCH = 'DEEP_LINK_MISMATCH';

export const MAX_LIMIT_REACHED = 'maxLimitReached';
export const REGISTRATION_FULL = 'registrationFull';
export const OVERLAPPING = 'overlapping';

/** Plain item that holds the saved navigation state. */
export const PERSISTENCE_KEY = 'NAVIGATION_STATE';

export const PLAY_VIDEO = 'PLAY_VIDEO';
export const JOIN_BROADCAST = 'JOIN_BROADCAST';
export const videoButtonTypes = { PLAY_VIDEO, JOIN_BROADCAST } as const;
export const playbackTypes = { EXTERNAL: 'EXTERNAL', INLINE: 'INLINE', MODAL: 'MODAL' } as const;

export const PARTNERS_CONTENT_TYPES = { EXHIBITORS: 'exhibitors', SPONSORS: 'sponsors' } as const;
export const OFFER_TYPES = {
  FOLLOW_UP_REQUEST: 'followUpRequest',
  SPECIAL_OFFER_REQUEST: 'specialOfferRequest',
} as const;
export const eventsTypes = { upcoming: 'upcoming', past: 'past' } as const;

export const PUSH_TYPE = {
  profile_view: 'profile_view',
  organizer_push: 'organizer_push',
  personal: 'personal',
  chat: 'message.new',
  meeting: 'scheduled_meeting_notification',
} as const;
export const EVENT_UPDATE_ACTION = { meeting: 'scheduled_meeting' } as const;
export const MEETING_NOTIFICATION_TYPE = {
  DECLINED: 'DECLINED',
  CONFIRMED: 'CONFIRMED',
  CREATED: 'CREATED',
  CANCELLED: 'CANCELLED',
} as const;
export const MEETING_STATUS_CANCELLED = 'CANCELLED';
export const MEETING_STATUS_PENDING = 'PENDING';
export const MEETING_STATUS_SCHEDULED = 'SCHEDULED';
export const MEETING_STATUS_FREE = 'FREE_TIMESLOT';

export const MARKERS_TYPES = {
  addToCal: 'addToCal',
  isAddedToSchedule: 'isAddedToSchedule',
  like: 'like',
} as const;
export const POLL_RESULT_TYPES = { FULL: 'FULL', LIST: 'LIST' } as const;
export const FIELD_VISIBILITY = { private: 'PRIVATE', public: 'PUBLIC' } as const;
export const FIREBASE_LOG_EVENTS = { installReferrerInfo: 'installReferrerInfo' } as const;

/** The empty value of each profile field type. A type that is missing here is not a field type. */
export const FIELD_TYPE_INITIAL_VALUE = {
  bool: false,
  checkboxselect: [] as string[],
  checkbox: [] as string[],
  date: '',
  list: '',
  text: '',
  textarea: '',
  number: '',
  url: '',
};

/** The cards of the event home, by the names in the server's card order. */
export const CARD_NAMES = {
  ABOUT: 'About',
  COMMUNITY_CARD: 'CommunityCard',
  REGISTRATION: 'Registration',
  VENUE_LOCATION: 'VenueLocation',
  VENUE_MAP: 'VenueMap',
  ADDITIONAL_BUTTONS: 'AdditionalButtons',
  CONTACT_INFO: 'ContactInfo',
  UPCOMING_SESSIONS: 'UpcomingSessions',
  WHO_VIEWED_MY_PROFILE: 'WhoViewedMyProfile',
  MORE_EVENTS: 'SeeMoreEvents',
} as const;

const dottedRow = (height: number) =>
  ({ height, borderStyle: 'dotted', borderWidth: 2, borderColor: OFF_WHITE_600 }) as const;

/** What a row of "My schedule" can be, and how it is drawn. */
export const SCHEDULE_ITEM_PROPERTIES = {
  SESSION: { type: 'SESSION', style: { height: 92 } },
  SCHEDULED: { type: 'SCHEDULED', style: { height: 78 } },
  PENDING_GUEST: { type: 'PENDING_GUEST', style: dottedRow(130) },
  PENDING_HOST: { type: 'PENDING_HOST', style: dottedRow(120) },
  FREE_TIMESLOT: {
    type: 'FREE_TIMESLOT',
    style: { ...dottedRow(50), backgroundColor: 'transparent' },
  },
} as const;

/** Milliseconds away from the app after which the programme may have changed, and the hour has. */
export const LONG_AWAY = 240_000;
