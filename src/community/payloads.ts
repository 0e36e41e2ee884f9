import type { ClassicPerson, Page, VenuePerson } from '@/api/records/community';
import type {
  AccountProfile,
  AttributeDefinition,
  ProfileAttribute,
  UserSettings,
  VenueProfile,
} from '@/api/records/profiles';

export type CommunityPayloads = {
  // The person's own profiles
  USER_PPROFILE_LOADING: undefined;
  USER_PROFILE_ONLINE: { data: AccountProfile };
  USER_PROFILE_LOADING_STOPPED: undefined;
  USER_VENUE_PROFILE_ONLINE: { data: VenueProfile };
  USER_NETWORKING_PROFILE_LOADING: boolean;
  GET_USER_NETWORKING_PROFILE: { profile: ProfileAttribute[]; attributes: AttributeDefinition[] };
  UPDATE_PROFILE_SETTINGS_ONLINE: UserSettings;
  SET_EMAIL_MAGIC_LINK_TOKEN: { emailMagicLinkToken: string };
  SAVE_USER_PROFILE_FAILED: undefined;
  RESET_FORM: undefined;
  AUTO_FILL_FORM: AccountProfile;
  UPDATE_EMAILS: Pick<AccountProfile, 'emails' | 'primaryEmail'>;
  PROFILE_PIC_UPLOAD_START: undefined;
  PROFILE_PIC_UPLOADED: undefined;
  PROFILE_PIC_UPLOAD_FAILED: undefined;

  // The classic community. The first four start flows.
  EVENT_CHECK_IN_COMMUNITY: {
    userId: number;
    eventId: number;
    /** Everybody sees its members. */
    isPublic: boolean;
  };
  EVENT_JOIN_COMMUNITY: { code: string; userId?: number; eventId: number };
  EVENT_COMMUNITY_FETCH_BY_FILTER: { relation: string; count: number; isWhoViewedCard: boolean };
  EVENT_COMMUNITY_FETCH_BY_QUERY: undefined;
  EVENT_CHECK_IN_COMMUNITY_START: undefined;
  /** Whether the person has joined. */
  EVENT_CHECK_IN_COMMUNITY_ONLINE: boolean;
  EVENT_JOIN_COMMUNITY_START: undefined;
  EVENT_JOIN_COMMUNITY_ONLINE: undefined;
  EVENT_JOIN_COMMUNITY_ERROR: undefined;
  EVENT_LEAVE_COMMUNITY_START: undefined;
  EVENT_LEAVE_COMMUNITY_ONLINE: undefined;
  EVENT_LEAVE_COMMUNITY_ERROR: undefined;
  GET_COMMUNITY_ATTENDEES_ONLINE: {
    data: { users: ClassicPerson[]; total: number };
    /** They are those who viewed the person with `userId`. */
    isWhoViewedCard?: boolean;
    userId?: number;
  };
  GET_COMMUNITY_ATTENDEES_OFFLINE: undefined;

  // The people of the venue
  PEOPLE_FETCHED: { content: VenuePerson[]; page: Page };
  EVENT_JOIN_PEOPLE_COMMUNITY_START: undefined;
  EVENT_JOIN_PEOPLE_COMMUNITY_ONLINE: undefined;
  EVENT_LEAVE_PEOPLE_COMMUNITY_ONLINE: undefined;
};
