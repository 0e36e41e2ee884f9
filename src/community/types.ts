import type { PeopleSearch } from '@/api/endpoints/matchmaking';
import type { AttributeDefinition, ProfileAttribute, VenueProfile } from '@/api/records/profiles';

/** Somebody as their page shows them. */
export type DisplayedPerson = {
  id: number;
  firstname?: string;
  lastname?: string;
  title?: string;
  company?: string;
  prefix?: string;
  suffix?: string;
  photoUrl?: string;
  /** ISO code. */
  countryCode?: string;
  bio?: string;
  aboutTitle: string;
  /** Without "https://". */
  website: string | null;
  linkedinUrl?: string;
  twitterHandle?: string;
};

/** What the classic profile editor can change. Events without a venue lack the last two. */
export type EditProfileValues = Pick<
  VenueProfile,
  'firstName' | 'lastName' | 'title' | 'company' | 'country' | 'summary' | 'web'
> &
  Partial<Pick<VenueProfile, 'linkedinId' | 'twitterHandle'>>;

/** What the matchmaking community of the open event is searched for. */
export type QueryArgs = Omit<PeopleSearch, 'eventId'>;

/** A public field of the person's profile, with what the organiser said of it. */
export type ContactCardField = Pick<
  AttributeDefinition,
  'key' | 'type' | 'displayName' | 'position'
> &
  Pick<ProfileAttribute, 'value' | 'visibility'>;

/** One field as the profile editors hold it. */
export type ProfileFormField = Pick<
  AttributeDefinition,
  'key' | 'type' | 'displayName' | 'allowHide' | 'editAvailable'
> &
  Pick<ProfileAttribute, 'value' | 'visibility'> & {
    /** What can be chosen. Where there is a `key`, that is what the field holds. */
    values?: { key?: string; value: string }[];
    maxLength?: number;
  };

/** What is new of a field: its value, who may see it, or both. */
export type AttributeChange = Pick<ProfileAttribute, 'key' | 'value' | 'visibility'> & {
  /** What goes along to a server that doesn't have the field yet. */
  initial?: Pick<ProfileAttribute, 'value' | 'visibility'>;
};

/** What others get to know when they exchange contacts with the person. */
export type ContactCard = {
  header: { name: string; image?: string; title?: string; company?: string };
  contact: ContactCardField[];
};

/** The card of a matchmaking profile. */
export type MatchmakingContactCard = ContactCard & {
  /** The fields that the organiser added. */
  profilePreviewData: ContactCardField[];
  socials: { twitterHandle?: string; linkedinUrl?: string; facebookUrl?: string };
};
