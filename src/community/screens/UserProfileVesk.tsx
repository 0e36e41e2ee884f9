import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  getUserNetworkingProfileAction,
  getUserProfileData,
  getVenueUserProfileDetails,
} from '@/community/actions';
import { MatchmakingProfile } from '@/community/components/matchmakingPerson/MatchmakingProfile';
import { PersonVesk, types } from '@/community/embeds/PersonVesk';
import { PersonPageButtons } from '@/community/embeds/person/PersonPageButtons';
import { personSelector } from '@/community/selectors';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import { networkValidator } from '@/foundation/connection/connectivity';
import { eventIdSelector, useIsVenueEnabled } from '@/foundation/event/selectors';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import type { OfScreen } from '@/foundation/navigation/types';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { editProfile, errors, userProfile } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import { showToast } from '@/foundation/toast';

type Kind = { isVenue: boolean; hasNetworkingProfile: boolean };

/** A networking profile brings the contact card alone, so the page needs more until it shows somebody. */
const refresh =
  (eventId: number, { isVenue, hasNetworkingProfile }: Kind): AsyncAction<Promise<void>> =>
  async (dispatch, getState) => {
    if (hasNetworkingProfile) dispatch(getUserNetworkingProfileAction(eventId));
    if (hasNetworkingProfile && personSelector(getState())) return;
    await dispatch(isVenue ? getVenueUserProfileDetails(eventId) : getUserProfileData());
  };

/** Fetches the profile that the page shows whenever somebody comes to it. */
function useFreshProfile() {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const isVenue = useIsVenueEnabled();
  const hasNetworkingProfile = Boolean(useFeatureFlag(featureFlagKeys.attendeeNetworkingProfile));
  const [isAsking, setIsAsking] = useState(true);
  const ask = useCallback(async () => {
    setIsAsking(true);
    if (await networkValidator()) {
      await dispatch(refresh(eventId, { isVenue, hasNetworkingProfile }));
    } else showToast(errors.noConnection);
    setIsAsking(false);
  }, [dispatch, eventId, isVenue, hasNetworkingProfile]);
  useFocusEffect(
    useCallback(() => {
      ask();
    }, [ask]),
  );
  return { isAsking, ask };
}

type Props = ReturnType<typeof useFreshProfile> & { goBack: () => void };

function OwnPage({ isAsking, ask, goBack }: Props) {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const person = useStoreSelector(personSelector);
  const eventId = useStoreSelector(eventIdSelector);
  const isVenue = useIsVenueEnabled();
  if (!person) {
    return (
      <View style={[styles.page, { backgroundColor }]}>
        <PersonPageButtons goBack={goBack} canEdit={false} />
        {isAsking ? <FirstLoad /> : <RetryNotice title={editProfile.cannotLoad} onRetry={ask} />}
      </View>
    );
  }
  return (
    <PersonVesk
      isMe
      type={types.USER_PROFILE}
      person={person}
      thumbnailUrl={person.photoUrl}
      aboutTitle={userProfile.about}
      website={person.website}
      linkedinUrl={isVenue ? person.linkedinUrl : undefined}
      twitterHandle={isVenue ? person.twitterHandle : undefined}
      eventId={eventId}
      goBack={goBack}
    />
  );
}

/** The person's own profile for the open event. From outside the event, `goBack` leads into it. */
export function UserProfileVesk({
  navigation,
  goBack = navigation.goBack,
}: OfScreen & { goBack?: () => void }) {
  const hasMatchmaking = useFeatureFlag(featureFlagKeys.hasMatchmakingEnabled);
  const Page = hasMatchmaking ? MatchmakingProfile : OwnPage;
  const profile = useFreshProfile();
  return (
    <ErrorBoundaryWithNavigation injectIsFocused message={errors.generalError}>
      <ScreenWithCustomHardwareBack onBackPress={() => goBack()}>
        <Page {...profile} goBack={goBack} />
      </ScreenWithCustomHardwareBack>
    </ErrorBoundaryWithNavigation>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
