/*
 * Gathers what has to run beside every screen: the hooks of a start share one navigation object,
 * and the overlays are drawn within one error boundary. The hooks run in LoadingPage itself,
 * outside that boundary, which only catches what its children throw while rendering.
 */
import { useEffect } from 'react';
import { TarvoWebViewVideoModal } from '@/agenda/components/video/TarvoWebViewVideoModal';
import { EventSplash } from '@/app/overlays/EventSplash';
import { ForceUpdateModal } from '@/app/overlays/ForceUpdateModal';
import { logInstallReferrer } from '@/app/startup/installReferrer';
import { useAppLinks } from '@/app/startup/useAppLinks';
import { useForcedUpdate } from '@/app/startup/useForcedUpdate';
import { useRefusedLogin } from '@/app/startup/useRefusedLogin';
import { OverAppLoader } from '@/components/overlays/OverAppLoader';
import { PopupHost } from '@/components/overlays/PopupHost';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { giveUpEntry } from '@/events/actions';
import { UnpublishedEventHandler } from '@/events/components/UnpublishedEventHandler';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import { showOverAppLoaderSelector } from '@/foundation/navigation/appLoadingSlice';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';
import { StayConnectedPopup } from '@/messaging/components/StayConnectedPopup';

/**
 * Draws no page of its own: decides where a start leads, follows links, asks whether the app
 * is too old, and carries the overlays that lie over every screen.
 */
export function LoadingPage() {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const { isConnected } = useIsConnected();
  // The flag alone doesn't show the loader, a connection is needed too. If it drops, the loader is
  // unmounted and no longer blocks the screen; if it returns while the flag is still set, the
  // loader does as well.
  const isLoading = useStoreSelector(showOverAppLoaderSelector);
  // Spread into ForceUpdateModal below, so what the hook returns must fit the props of that modal.
  const forcedUpdate = useForcedUpdate(navigation);

  // An effect may return nothing but a cleanup function, so void drops the promise. The empty list
  // keeps it to the mount.
  useEffect(() => void logInstallReferrer(), []);
  useAppLinks(navigation);
  useRefusedLogin(navigation);

  return (
    <ErrorBoundaryWithNavigation
      injectNavigation={false}
      navigation={navigation}
      message={errors.generalError}
    >
      {isConnected ? (
        <OverAppLoader show={isLoading} onGiveUp={() => dispatch(giveUpEntry(navigation))} />
      ) : null}
      <PopupHost />
      <TarvoWebViewVideoModal />
      <ForceUpdateModal {...forcedUpdate} />
      <StayConnectedPopup />
      <EventSplash />
      <UnpublishedEventHandler />
    </ErrorBoundaryWithNavigation>
  );
}
