import type { PeopleSearch } from '@/api/endpoints/matchmaking';
import type { AttributeDefinition, ProfileAttribute } from '@/api/records/profiles';

/** The signed-in person, as the app shows them. */
export type DisplayedPerson = {
  id: number;
  firstname?: string;
  lastname?: string;
  title?: string;
  company?: string;
  photoUrl?: string;
};

/** What the matchmaking community of the open event is searched for. */
export type QueryArgs = Omit<PeopleSearch, 'eventId'>;

/** A public field of the person's profile, with what the organiser said of it. */
export type ContactCardField = Pick<
  AttributeDefinition,
  'key' | 'type' | 'displayName' | 'position'
> &
  Pick<ProfileAttribute, 'value' | 'visibility'>;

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
