/*
 * Ties the names of the community's actions to the type of the data they carry, in one map that
 * exists for the type checker alone. The names fall into three groups: the person's own profiles,
 * the classic community and the people of the venue. Many belong to a request, with one name for
 * its start and others for its outcomes.
 */
import type { MembersQuery } from '@/api/endpoints/community';
import type { ClassicPerson, Page, VenuePerson } from '@/api/records/community';
import type {
  AccountProfile,
  AttributeDefinition,
  ProfileAttribute,
  UserSettings,
  VenueProfile,
} from '@/api/records/profiles';
import type { ProfileFormValues } from '@/community/profileFields';
import type { ListLoading, MembersPage } from '@/community/slices/memberPages';

/**
 * `undefined` stands for an action without data. A renamed key or a changed shape has to be
 * matched wherever the map is used.
 */
export type CommunityPayloads = {
  // The person's own profiles
  USER_PPROFILE_LOADING: undefined;
  USER_PROFILE_ONLINE: { data: AccountProfile };
  USER_PROFILE_LOADING_STOPPED: undefined;
  USER_VENUE_PROFILE_ONLINE: { data: VenueProfile };
  USER_NETWORKING_PROFILE_LOADING: boolean;
  /**
   * Answers and definitions come together, since an answer is read by the definition with the same
   * `key`.
   */
  GET_USER_NETWORKING_PROFILE: { profile: ProfileAttribute[]; attributes: AttributeDefinition[] };
  UPDATE_PROFILE_SETTINGS_ONLINE: UserSettings;
  SET_EMAIL_MAGIC_LINK_TOKEN: { emailMagicLinkToken: string };
  /** What the person changed in the profile editor of an event, and hasn't saved. */
  KEEP_PROFILE_DRAFT: { eventId: number; draft: ProfileFormValues };
  SAVE_USER_PROFILE_START: undefined;
  SAVE_USER_PROFILE_FAILED: undefined;
  RESET_FORM: undefined;
  AUTO_FILL_FORM: AccountProfile;
  /**
   * Picked from `AccountProfile`, so the two types follow any change made there.
   */
  UPDATE_EMAILS: Pick<AccountProfile, 'emails' | 'primaryEmail'>;
  /**
   * An upload has one start and two possible ends, and the successful one may still carry null as
   * the address.
   */
  PROFILE_PIC_UPLOAD_START: undefined;
  /** Its address, where it is known. */
  PROFILE_PIC_UPLOADED: { profileImage: string | null };
  PROFILE_PIC_UPLOAD_FAILED: undefined;

  // The classic community. The first four start flows.
  EVENT_CHECK_IN_COMMUNITY: {
    userId?: number;
    eventId: number;
    /** Everybody sees its members. */
    isPublic: boolean;
  };
  /**
   * `code` is required here, while `userId` may be left out as it may for a check-in.
   */
  EVENT_JOIN_COMMUNITY: { code: string; userId?: number; eventId: number };
  EVENT_COMMUNITY_FETCH_BY_FILTER: { relation: string; count: number };
  /** The next page, or the first one anew. */
  EVENT_COMMUNITY_FETCH_BY_QUERY: { isInfinite?: boolean; isRefreshing?: boolean };
  EVENT_CHECK_IN_COMMUNITY_START: undefined;
  /** Whether the person has joined. */
  EVENT_CHECK_IN_COMMUNITY_ONLINE: boolean;
  EVENT_CHECK_IN_COMMUNITY_ERROR: undefined;
  EVENT_JOIN_COMMUNITY_START: undefined;
  EVENT_JOIN_COMMUNITY_ONLINE: undefined;
  EVENT_JOIN_COMMUNITY_ERROR: undefined;
  EVENT_LEAVE_COMMUNITY_START: undefined;
  EVENT_LEAVE_COMMUNITY_ONLINE: { isPublic: boolean };
  EVENT_LEAVE_COMMUNITY_ERROR: undefined;
  EVENT_COMMUNITY_GO_TO_COMMUNITY: undefined;
  EVENT_COMMUNITY_RESET_ERROR: undefined;
  JOIN_REQUEST_START: undefined;
  JOIN_REQUEST_SUCCESS: undefined;
  JOIN_REQUEST_FAIL: undefined;
  /**
   * Partial, so a change can name just the parts of the query that differ.
   */
  EVENT_COMMUNITY_UPDATE_QUERY: Partial<MembersQuery>;
  GET_COMMUNITY_ATTENDEES_START: Partial<ListLoading>;
  /**
   * Both forms carry the users and the total. `isWhoViewedCard` tells them apart and has to be
   * checked before `asked` or `userId` can be read.
   */
  GET_COMMUNITY_ATTENDEES_ONLINE: { data: { users: ClassicPerson[]; total: number } } & (
    | {
        /**
         * Leaving the flag out means the same as false, so an ordinary list needs just `asked`.
         */
        isWhoViewedCard?: false;
        asked: MembersPage;
      }
    | {
        /** They are those who viewed the person with `userId`. */
        isWhoViewedCard: true;
        userId?: number;
      }
  );
  GET_COMMUNITY_ATTENDEES_OFFLINE: undefined;
  ADD_ATTENDEE: { attendee: ClassicPerson };
  MARK_AS_LEAD_START: ClassicPerson['id'];
  MARK_AS_LEAD_ONLINE: { markAsLead: boolean; shouldRemoveFromList: boolean };
  MARK_AS_LEAD_OFFLINE: undefined;

  // The people of the venue
  GET_PEOPLE_START: Partial<ListLoading> & { query: string };
  /**
   * `asked` holds what was requested and `page` what the answer says of itself. Both are required.
   */
  PEOPLE_FETCHED: { content: VenuePerson[]; page: Page; asked: MembersPage };
  GET_PEOPLE_END: undefined;
  GET_PEOPLE_MEMBERS_FETCHED: VenuePerson[];
  SET_JOIN_STEP: { step: number };
  EVENT_JOIN_PEOPLE_COMMUNITY_START: undefined;
  EVENT_JOIN_PEOPLE_COMMUNITY_ONLINE: undefined;
  EVENT_LEAVE_PEOPLE_COMMUNITY_ONLINE: undefined;
  EVENT_JOIN_PEOPLE_COMMUNITY_ERROR: undefined;
};
