/*
 * Picks one of three profile editors for the open event and sets up what surrounds it. Matchmaking
 * comes first, then a networking profile, and the classic editor is what remains. The choice also
 * decides what counts as a new user and who handles the hardware back button. For an event whose
 * kind isn't known yet, a waiting view takes the editor's place and can load the venue's
 * configuration.
 */
import { useEffect } from 'react';
import { EditMatchmakingProfile } from '@/community/components/profileEditor/EditMatchmakingProfile';
import { EditNetworkingProfile } from '@/community/components/profileEditor/EditNetworkingProfile';
import { EditProfile } from '@/community/components/profileEditor/EditProfile';
import { WaitForProfile } from '@/community/components/profileEditor/WaitForProfile';
import { useHasNetworkingProfile } from '@/community/useHasNetworkingProfile';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { ScreenWithCustomHardwareBack } from '@/components/screen/ScreenWithCustomHardwareBack';
import { getVenueConfigAction } from '@/events/actions';
import { ifEventVisitedSelector } from '@/foundation/appSettings/slice';
import { getEvent, getIsKindKnown, useIsVenueEnabled } from '@/foundation/event/selectors';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { followRedirect } from '@/foundation/navigation/followRedirect';
import type { OfRoute } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';

/** The person's profile for the open event, in the editor that fits the event. */
export function EditProfileManager(props: OfRoute<'EditProfile'>) {
  const dispatch = useStoreDispatch();
  const event = useStoreSelector(getEvent);
  const isFirstVisit = !useStoreSelector(ifEventVisitedSelector);
  // A profile with the status 'generated' is one of the two signs of a new user; the first visit
  // to the event is the other.
  const isGenerated = useStoreSelector(
    (state) => state.userProfile.userProfileData.status === 'generated',
  );
  const isKindKnown = useStoreSelector(getIsKindKnown);
  const isVenue = useIsVenueEnabled();
  const hasMatchmaking = useFeatureFlag(featureFlagKeys.hasMatchmakingEnabled);
  const hasNetworkingProfile = useHasNetworkingProfile();

  useEffect(() => trackPageView(trackingActions.viewEditProfilePage, trackingTypes.eventGroup), []);

  const ClassicOrNetworking = hasNetworkingProfile ? EditNetworkingProfile : EditProfile;
  // Matchmaking wins even where the event has a networking profile too.
  const Editor = hasMatchmaking ? EditMatchmakingProfile : ClassicOrNetworking;
  // At a venue the first visit counts, except in the networking editor, which goes by the
  // generated profile as events without a venue do. With both matchmaking and a networking profile
  // at a venue, `Editor` is the matchmaking one, so the first visit decides.
  const isNewUser = isVenue && Editor !== EditNetworkingProfile ? isFirstVisit : isGenerated;
  // Without an event id there is no kind to wait for, and the editor is shown at once. The `key`
  // makes React mount a fresh editor when the event changes, so local state from one event doesn't
  // carry over to the next.
  const editor =
    event.id && !isKindKnown ? (
      <WaitForProfile {...props} load={() => dispatch(getVenueConfigAction())} />
    ) : (
      <Editor key={event.id} {...props} isNewUser={isNewUser} />
    );
  // The wrapper sends the hardware button through `followRedirect`. The matchmaking editor is left
  // outside it and keeps the ordinary way back.
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      {hasMatchmaking ? (
        editor // back is one screen back
      ) : (
        <ScreenWithCustomHardwareBack onBackPress={(navigation) => followRedirect(navigation)}>
          {editor}
        </ScreenWithCustomHardwareBack>
      )}
    </ErrorBoundaryWithNavigation>
  );
}
