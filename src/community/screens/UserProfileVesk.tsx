import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import {
  getUserNetworkingProfileAction,
  getUserProfileData,
  getVenueUserProfileDetails,
} from '@/community/actions';
import { MatchmakingProfile } from '@/community/components/matchmakingPerson/MatchmakingProfile';
import { PersonVesk, types } from '@/community/embeds/PersonVesk';
import { personSelector } from '@/community/selectors';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import { networkValidator } from '@/foundation/connection/connectivity';
import { eventIdSelector, useIsVenueEnabled } from '@/foundation/event/selectors';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import type { OfScreen } from '@/foundation/navigation/types';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, userProfile } from '@/foundation/texts';

type Kind = { isVenue: boolean; hasNetworkingProfile: boolean };

/** A networking profile brings the contact card alone, so the page needs more until it shows somebody. */
const refresh =
  (eventId: number, { isVenue, hasNetworkingProfile }: Kind): AsyncAction =>
  (dispatch, getState) => {
    if (hasNetworkingProfile) dispatch(getUserNetworkingProfileAction(eventId));
    if (hasNetworkingProfile && personSelector(getState())) return;
    dispatch(isVenue ? getVenueUserProfileDetails(eventId) : getUserProfileData());
  };

/** Fetches the profile that the page shows whenever somebody comes to it. */
function useFreshProfile() {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const isVenue = useIsVenueEnabled();
  const hasNetworkingProfile = Boolean(useFeatureFlag(featureFlagKeys.attendeeNetworkingProfile));
  useFocusEffect(
    useCallback(() => {
      networkValidator(() => dispatch(refresh(eventId, { isVenue, hasNetworkingProfile })));
    }, [dispatch, eventId, isVenue, hasNetworkingProfile]),
  );
}

function OwnPage({ goBack }: { goBack: () => void }) {
  const person = useStoreSelector(personSelector);
  const eventId = useStoreSelector(eventIdSelector);
  const isVenue = useIsVenueEnabled();
  return (
    <PersonVesk
      isMe
      type={types.USER_PROFILE}
      person={person}
      thumbnailUrl={person?.photoUrl}
      aboutTitle={userProfile.about}
      website={person?.website}
      linkedinUrl={isVenue ? person?.linkedinUrl : undefined}
      twitterHandle={isVenue ? person?.twitterHandle : undefined}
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
  useFreshProfile();
  return (
    <ErrorBoundaryWithNavigation injectIsFocused message={errors.generalError}>
      <ScreenWithCustomHardwareBack onBackPress={() => goBack()}>
        <Page goBack={goBack} />
      </ScreenWithCustomHardwareBack>
    </ErrorBoundaryWithNavigation>
  );
}
