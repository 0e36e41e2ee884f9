import type { PeopleProfile, ProfileAttribute, VenuePerson, VenueProfile } from '../world/records';
import type { EventWorld, Person, World } from '../world/types';

// A person's profile in one event is its attributes. All other forms of it derive from them.

/** Where a field of the venue profile has another name than its attribute. */
const attributeOf: Partial<Record<keyof VenueProfile, string>> = {
  photoUrl: 'thumbnailUrl',
  linkedinId: 'linkedinPage',
  twitterHandle: 'twitter',
  primaryEmail: 'email',
};

const venueTexts = [
  'firstName',
  'lastName',
  'title',
  'company',
  'country',
  'summary',
  'web',
  'blog',
  'linkedinId',
  'twitterHandle',
  'primaryEmail',
  'photoUrl',
] as const;
type VenueTexts = Record<(typeof venueTexts)[number], string>;

/** Accounts keep the address in a JSON text, or in whatever text somebody saved there. */
function linkedinAddress(profile: string): string {
  try {
    return JSON.parse(profile).linkedinUrl ?? '';
  } catch {
    return '';
  }
}

/** Who comes to an event for the first time brings the account's profile along. */
export function eventProfile(event: EventWorld, { account }: Person): PeopleProfile {
  event.profiles[account.id] ??= {
    userProfileId: account.id,
    contactId: event.event.id * 100_000 + account.id,
    isHidden: true,
    attributes: venueTexts.map((field) => ({
      key: attributeOf[field] ?? field,
      value: field === 'linkedinId' ? linkedinAddress(account.linkedinProfile) : account[field],
      visibility: field === 'primaryEmail' ? 'PRIVATE' : 'PUBLIC',
    })),
  };
  return event.profiles[account.id];
}

type AttributeUpdate = Omit<ProfileAttribute, 'visibility'> & Partial<ProfileAttribute>;

/** Takes the list whole: what it lacks is gone. Only the picture stays, which some leave out. */
export function saveAttributes(profile: PeopleProfile, attributes: ProfileAttribute[]) {
  const pictures = profile.attributes.filter(({ key }) => key === attributeOf.photoUrl);
  profile.attributes = mergeAttributes(pictures, attributes);
}

/** Keeps the attributes that the update does not name, and who sees one where it does not say. */
function mergeAttributes(held: ProfileAttribute[], update: AttributeUpdate[]) {
  const merged = new Map(held.map((attribute) => [attribute.key, attribute]));
  for (const { key, value, visibility = merged.get(key)?.visibility ?? 'PUBLIC' } of update) {
    merged.set(key, { key, value, visibility });
  }
  return [...merged.values()];
}

const texts = (attributes: ProfileAttribute[]): VenueTexts => {
  const values = Object.fromEntries(attributes.map(({ key, value }) => [key, value]));
  return Object.fromEntries(
    venueTexts.map((field) => [field, values[attributeOf[field] ?? field] ?? '']),
  ) as VenueTexts;
};

export function venueProfile(event: EventWorld, person: Person): VenueProfile {
  const { isHidden, attributes } = eventProfile(event, person);
  const { id, primaryEmail, emails } = person.account;
  const own = texts(attributes);
  return {
    ...own,
    userProfileId: id,
    primaryEmail: own.primaryEmail || primaryEmail,
    emails,
    isHidden,
  };
}

export function saveVenueProfile(profile: PeopleProfile, update: Partial<VenueProfile>) {
  profile.isHidden = update.isHidden ?? profile.isHidden;
  const changed = venueTexts.filter((field) => typeof update[field] === 'string');
  profile.attributes = mergeAttributes(
    profile.attributes,
    changed.map((field) => ({
      key: attributeOf[field] ?? field,
      value: update[field] as string,
    })),
  );
}

export const publicProfile = (profile: PeopleProfile): PeopleProfile => ({
  ...profile,
  attributes: profile.attributes.filter(({ visibility }) => visibility === 'PUBLIC'),
});

export function venuePerson(profile: PeopleProfile): VenuePerson {
  const { linkedinId, ...shown } = texts(publicProfile(profile).attributes);
  return {
    ...shown,
    userProfileId: profile.userProfileId,
    emails: shown.primaryEmail ? [shown.primaryEmail] : [],
    linkedinProfile: linkedinId
      ? JSON.stringify({ linkedinUrl: linkedinId, publicProfileUrl: linkedinId })
      : '',
    isHidden: profile.isHidden,
  };
}

/** Elsewhere, people are at an event as their accounts say. */
const hasProfiles = ({ venue, flags }: EventWorld) =>
  venue?.features.community || flags['mobile-matchmaking'];

/** Shows the account's new picture, or that there is none any more, wherever people have no other. */
export function showPicture(world: World, { account }: Person) {
  const picture = { key: 'thumbnailUrl', value: account.photoUrl };
  for (const event of Object.values(world.events)) {
    const profile = event.profiles[account.id];
    if (!profile || hasProfiles(event)) continue;
    profile.attributes = mergeAttributes(profile.attributes, [picture]);
  }
}

/** What others see of somebody beside their words: as much as they show at the event. */
export function authorAt(event: EventWorld, person: Person) {
  const shown = hasProfiles(event) ? venuePerson(eventProfile(event, person)) : person.account;
  const { firstName, lastName, photoUrl, title, company } = shown;
  return { firstName, lastName, photoUrl, title, company };
}
