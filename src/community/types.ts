/** The signed-in person's account, as the server sends it. */
export type AccountProfile = {
  id: number;
  firstName?: string;
  lastName?: string;
  title?: string;
  company?: string;
  country?: string;
  oneLiner?: string;
  summary?: string;
  web?: string;
  blog?: string;
  emails?: string[];
  primaryEmail?: string;
  industry?: string;
  photoUrl?: string;
  twitterHandle?: string;
  /** JSON text of a record. */
  linkedinProfile?: string;
  /** `generated`: the server made it at the first entry to a group; the person hasn't seen it. */
  status?: string;
};

/** What others may learn, and what the person wants to hear of. */
export type UserSettings = {
  /** Others learn when this person views them, and the other way round. */
  profileViewActivity: boolean;
  profileViewPush: boolean;
  notificationsPush: boolean;
  chatPush?: boolean;
};

/** The person's own entry in the people directory of one event. */
export type VenueProfile = {
  userProfileId: number;
  firstName?: string;
  lastName?: string;
  title?: string;
  company?: string;
  photoUrl?: string;
  isHidden?: boolean;
};

/** Somebody else at the event. */
export type Person = {
  id?: number;
  userProfileId?: number;
  firstName?: string;
  lastName?: string;
  title?: string;
  company?: string;
  photoUrl?: string;
};

/** The signed-in person, as the app shows them. */
export type DisplayedPerson = {
  id: number;
  firstname?: string;
  lastname?: string;
  title?: string;
  company?: string;
  photoUrl?: string;
};

/** A field of a profile that the organiser defined. */
export type ProfileAttribute = { key?: string; value?: string; visibility?: string };

/** Somebody in the matchmaking community of an event. */
export type PeopleProfile = {
  userProfileId: number;
  contactId: number | string;
  isHidden: boolean;
  attributes: ProfileAttribute[];
};

/** What the matchmaking community is searched for. */
export type QueryArgs = {
  query: string;
  /** Interests. */
  filters: string[];
  sortBy: 'COMMON_INTERESTS' | 'ALPHABETICAL_NAME';
  sortOrder: 'ASC' | 'DESC';
};
