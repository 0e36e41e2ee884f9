import type { DisplayedPerson } from '@/community/types';
import { extractWebsite } from '@/foundation/links/website';
import { attendeePageStrings } from '@/foundation/texts';
import { safeParse } from '@/foundation/utilities/json';

type LinkedIn = { linkedinUrl?: string; publicProfileUrl?: string };

/** What the server's records of people have in common. */
type PersonRecord = {
  firstName?: string;
  lastName?: string;
  title?: string;
  company?: string;
  prefix?: string;
  suffix?: string;
  photoUrl?: string;
  /** ISO code. */
  country?: string;
  summary?: string;
  web?: string;
  blog?: string;
  twitterHandle?: string;
  /** A record or its JSON text, which may be broken. */
  linkedinProfile?: string | LinkedIn;
};

function linkedinAddress(profile: PersonRecord['linkedinProfile']) {
  const record: LinkedIn | null = typeof profile === 'string' ? safeParse(profile) : profile;
  const address = record?.linkedinUrl || record?.publicProfileUrl;
  return typeof address === 'string' ? address : undefined;
}

/** A person as their page shows them, whichever list they come from. */
export const toDisplayedPerson = (id: number, person: PersonRecord): DisplayedPerson => ({
  id,
  firstname: person.firstName,
  lastname: person.lastName,
  title: person.title,
  company: person.company,
  prefix: person.prefix,
  suffix: person.suffix,
  photoUrl: person.photoUrl,
  countryCode: person.country,
  bio: person.summary,
  aboutTitle: `${attendeePageStrings.summary} ${person.firstName ?? ''}`.trim(),
  website: extractWebsite(person),
  linkedinUrl: linkedinAddress(person.linkedinProfile),
  twitterHandle: person.twitterHandle,
});
