/*
 * Draws the avatar, list and detail components for people with full, sparse and overlong data. Two
 * made-up persons feed the samples: one with short texts and a photo, the other with long texts
 * and no photo. Samples that need a rarer gap, such as a last name alone, pass their own values.
 * The data is fixed, while the text colours come from the theme.
 */
import { Samples } from '@/app/gallery/Samples';
import { AttendeeShortBio } from '@/components/avatars/AttendeeShortBio';
import { AuthorRow } from '@/components/avatars/AuthorRow';
import { Avatar } from '@/components/avatars/Avatar';
import { ImageBlob } from '@/components/avatars/ImageBlob';
import { PersonDetails } from '@/components/avatars/PersonDetails';
import { PersonListItemImage } from '@/components/avatars/PersonListItemImage';
import { PersonListItemVesk } from '@/components/avatars/PersonListItemVesk';
import type { Person } from '@/components/avatars/types';
import { WebsiteLink } from '@/components/browser/WebsiteLink';
import { SocialBar } from '@/components/buttons/SocialBar';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { BACKGROUND_COLOR_THUMB } from '@/foundation/theme/colors';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * Built on the app's base address, so the samples with a photo need that server to be reachable.
 */
const PHOTO = `${AppConfig.baseUrl}/pictures/people/12.webp`;
/**
 * No picture may exist at this path: the sample 'photo missing' gives Avatar an address that leads
 * to none, unlike 'without a photo', which gives no address at all.
 */
const MISSING = `${AppConfig.baseUrl}/pictures/people/nobody.webp`;
const ROLE = 'Moderator';

/**
 * The field names of Person differ from Avatar's firstName and lastName, so this can't be spread
 * there; AttendeeShortBio does take it whole.
 */
const anna: Person = {
  prefix: 'Dr.',
  firstname: 'Anna',
  lastname: 'Berg',
  title: 'Head of Research',
  company: 'Longwave',
  thumbnailUrl: PHOTO,
};
/**
 * Leave thumbnailUrl out, since this person serves as the speaker without a photo. The type makes
 * title optional even though it is set here, hence the fallback where AuthorRow takes it as work.
 */
const somebody: Person = {
  firstname: 'Maximiliana Theodora',
  lastname: 'von Hohenstein-Wittelsbach zu Altenburg',
  suffix: 'PhD',
  title: 'Senior Vice President of Partnerships and Community Programmes',
  company: 'International Federation of Harbour Towns',
};

export function PeopleSamples() {
  // PersonDetails gets the whole palette spread into its props, so the colour names of the theme
  // are prop names there.
  const { colors } = useTheme();
  // Spread first into the avatars, with photo, badge or size added after it. The sample 'first
  // name only' does without it, to leave out the last name.
  const name = { firstName: 'Anna', lastName: 'Berg' };
  // Sections without a width set their samples side by side and let them wrap, which suits
  // avatars; those with card give each sample a line of its own. Saving and badges appear both
  // with a photo and with initials alone, since either can lie beneath them.
  return (
    <>
      <Samples
        title="Avatar"
        samples={{
          photo: <Avatar {...name} imageUrl={PHOTO} />,
          'without a photo': <Avatar {...name} />,
          'photo missing': <Avatar {...name} imageUrl={MISSING} />,
          'first name only': <Avatar firstName="Anna" />,
          saving: <Avatar {...name} imageUrl={PHOTO} isSaving />,
          'saving initials': <Avatar {...name} isSaving />,
          accepted: <Avatar {...name} imageUrl={PHOTO} badge={{ type: 'success' }} />,
          declined: <Avatar {...name} badge={{ type: 'error' }} />,
          open: <Avatar {...name} badge={{ type: 'warning' }} />,
          large: <Avatar {...name} imageUrl={PHOTO} size={120} />,
          'large initials': <Avatar {...name} size={120} />,
          small: <Avatar {...name} size={32} />,
          tile: <Avatar {...name} size={171} radius={16} />,
        }}
      />
      <Samples
        title="ImageBlob, PersonListItemImage"
        samples={{
          emoji: <ImageBlob emoji="pizza" backgroundColor={BACKGROUND_COLOR_THUMB} />,
          speaker: <PersonListItemImage type="SPEAKER" person={anna} />,
          'speaker without photo': <PersonListItemImage type="SPEAKER" person={somebody} />,
        }}
      />
      <Samples
        width="card"
        title="PersonListItemVesk"
        samples={{
          attendee: <PersonListItemVesk person={anna} />,
          speaker: <PersonListItemVesk person={anna} type="SPEAKER" role={ROLE} />,
          'long texts': <PersonListItemVesk person={somebody} />,
          'the only speaker': <PersonListItemVesk type="SPEAKER" person={somebody} role={ROLE} />,
          'last name only': <PersonListItemVesk person={{ lastname: 'Berg' }} />,
        }}
      />
      <Samples
        width="card"
        title="PersonDetails"
        samples={{
          vertical: <PersonDetails vertical person={somebody} {...colors} />,
        }}
      />
      <Samples
        width="card"
        title="AuthorRow"
        samples={{
          speaker: <AuthorRow name="Anna Berg" work="Longwave" photoUrl={PHOTO} isHost />,
          'name only': <AuthorRow name="Anna Berg" />,
          'long texts': (
            <AuthorRow
              name={`${somebody.firstname} ${somebody.lastname}`}
              work={somebody.title ?? ''}
              isHost
            />
          ),
        }}
      />
      <Samples
        width="card"
        title="AttendeeShortBio"
        samples={{
          'title and company': <AttendeeShortBio {...anna} />,
          'joined by a sign': <AttendeeShortBio {...anna} joiner="@" />,
          'long texts': <AttendeeShortBio {...somebody} />,
          'company only': <AttendeeShortBio company={somebody.company} />,
        }}
      />
      <Samples
        width="card"
        title="WebsiteLink, SocialBar"
        samples={{
          website: <WebsiteLink website="longwave.example/speakers" color={colors.mainTextColor} />,
          'all networks': (
            <SocialBar linkedinUrl="linkedin.com" facebookUrl="facebook.com" twitterHandle="anna" />
          ),
        }}
      />
    </>
  );
}
