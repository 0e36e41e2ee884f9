import type { ReactNode } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { PreviewCardButton } from '@/community/components/contactCard/PreviewCardButton';
import {
  type MatchmakingDetails,
  MatchmakingPersonDetails,
} from '@/community/components/matchmakingPerson/MatchmakingPersonDetails';
import { MatchmakingPersonImage } from '@/community/components/matchmakingPerson/MatchmakingPersonImage';
import { userInterestsSelector } from '@/community/matchmakingSelectors';
import type { MatchmakingContactCard } from '@/community/types';
import type { AnalyticsCallbacks } from '@/components/buttons/SocialBar';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { useTheme } from '@/foundation/theme/useTheme';
import { splitName } from '@/foundation/utilities/names';

type Props = Pick<MatchmakingContactCard, 'header' | 'socials'> & {
  /** What the card's header lacks. */
  details?: MatchmakingDetails;
  goBack?: () => void;
  analyticsCallbacks?: AnalyticsCallbacks;
  /** It is the signed-in person. */
  isUser?: boolean;
  children?: ReactNode;
};

/** A matchmaking profile, as its contact card has it. */
export function DynamicFieldsPerson({
  header,
  socials,
  details,
  goBack,
  analyticsCallbacks,
  isUser = false,
  children,
}: Props) {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const interests = useStoreSelector(userInterestsSelector);
  return (
    <SafeAreaView edges={['top', 'bottom']} style={[styles.page, { backgroundColor }]}>
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.content}>
        <MatchmakingPersonImage
          image={header.image}
          {...splitName(header.name)}
          goBack={goBack}
          isUser={isUser}
        />
        <MatchmakingPersonDetails
          person={{ ...details, ...header, ...socials, interests }}
          analyticsCallbacks={analyticsCallbacks}
          isUser={isUser}
        />
        {children}
      </ScrollView>
      {isUser ? <PreviewCardButton /> : null}
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingTop: 8, paddingBottom: 24 },
});
