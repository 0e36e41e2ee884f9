import { StyleSheet } from 'react-native';
import { PersonInterests } from '@/community/components/matchmakingPerson/PersonInterests';
import { PersonDetails } from '@/community/embeds/person/PersonDetails';
import { type AnalyticsCallbacks, SocialBar } from '@/components/buttons/SocialBar';
import { AboutCardVesk } from '@/components/cards/AboutCardVesk';
import { userProfile } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

/** Somebody in the matchmaking community. Their own contact card has other names for the links. */
export type MatchmakingDetails = {
  firstName?: string;
  lastName?: string;
  /** The whole name, in place of the two above. */
  name?: string;
  title?: string;
  company?: string;
  /** ISO code. */
  country?: string;
  summary?: string;
  interests?: string[];
  twitter?: string;
  twitterHandle?: string;
  linkedinPage?: string;
  linkedinUrl?: string;
  facebookPage?: string;
  facebookUrl?: string;
};

type Props = {
  person?: MatchmakingDetails | null;
  analyticsCallbacks?: AnalyticsCallbacks;
  /** It is the signed-in person. */
  isUser?: boolean;
};

/** What stands below the picture. */
export function MatchmakingPersonDetails({ person, analyticsCallbacks, isUser = false }: Props) {
  const { mainTitleColor } = useTheme().colors;
  if (!person) return null;
  const { firstName: firstname, lastName: lastname, interests = [], summary = '' } = person;
  const links = {
    twitterHandle: person.twitter ?? person.twitterHandle,
    linkedinUrl: person.linkedinPage ?? person.linkedinUrl,
    facebookUrl: person.facebookPage ?? person.facebookUrl,
  };
  return (
    <>
      <PersonDetails person={{ ...person, firstname, lastname }} color={mainTitleColor} />
      <AboutCardVesk
        title={userProfile.about}
        description={summary}
        numberOfLines={3}
        style={styles.about}
      />
      <PersonInterests interests={interests} isUser={isUser} />
      {Object.values(links).some(Boolean) ? (
        <SocialBar {...links} analyticsCallbacks={analyticsCallbacks} style={styles.links} />
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  about: { marginTop: 24, marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  links: { marginTop: 24 },
});
