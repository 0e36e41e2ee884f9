import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import { causeOf } from '@/api/failures';
import { DynamicFieldsPerson } from '@/community/components/matchmakingPerson/DynamicFieldsPerson';
import { textIn } from '@/community/contactHeader';
import { matchmakingContactSelector } from '@/community/matchmakingSelectors';
import { useGetProfileQuery } from '@/community/services/profileService';
import { Spinner } from '@/components/loaders/Spinner';
import { ThemeStatusBar } from '@/components/screen/ThemeStatusBar';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { useTheme } from '@/foundation/theme/useTheme';

/** The person's own profile, where the event has a matchmaking community. */
export function MatchmakingProfile({ goBack }: { goBack: () => void }) {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const navigation = useAppNavigation();
  const eventId = useStoreSelector(eventIdSelector);
  const card = useStoreSelector(matchmakingContactSelector);
  const { data, error } = useGetProfileQuery(
    { eventId },
    { refetchOnMountOrArgChange: true, skip: !eventId },
  );
  const isKnown = Boolean(data);

  // What is known still shows when the device is offline.
  useEffect(() => {
    if (!error || isKnown) return;
    const msg = 'Error fetching matchmaking profile';
    const errorType = ERROR_TYPES.fetchingMatchingProfile;
    onError({ error: causeOf(error), errorType, msg, isAwaited: true });
    navigation.goBack();
  }, [error, isKnown, navigation]);

  if (!isKnown) {
    return (
      <SafeAreaView style={[styles.loading, { backgroundColor }]}>
        <ThemeStatusBar />
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      </SafeAreaView>
    );
  }
  const shown = (key: string) => textIn(card.contact.find((field) => field.key === key));
  return (
    <>
      <ThemeStatusBar />
      <DynamicFieldsPerson
        isUser
        header={card.header}
        socials={card.socials}
        details={{ country: shown('country'), summary: shown('summary') }}
        goBack={goBack}
      />
    </>
  );
}

const styles = StyleSheet.create({
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
