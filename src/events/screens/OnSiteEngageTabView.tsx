import { useFocusEffect } from '@react-navigation/native';
import { type RefObject, useCallback, useEffect, useMemo, useRef, useState } from 'react';
import { getEventAuthenticatedAccessToken } from '@/agenda/actions';
import { TarvoWebView } from '@/components/browser/TarvoWebView';
import { getRivoTimelineLink } from '@/events/actions';
import { brandingMessage, changeBranding, setBranding } from '@/events/webTabs/branding';
import { OfflineView } from '@/events/webTabs/OfflineView';
import { runTimelineCommand } from '@/events/webTabs/timelineCommands';
import { networkValidator } from '@/foundation/connection/connectivity';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { eventIdSelector, useIsVenueCommunityEnabled } from '@/foundation/event/selectors';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { useTheme } from '@/foundation/theme/useTheme';
import { recordJSErrorWithCrashlytics } from '@/foundation/tracking/crashReporting';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';
import { initializeChatManager } from '@/messaging/actions';
import type { WebPage } from '@/platform/webView/types';

/** Milliseconds in which a later message takes the place of the one before. */
const BURST = 500;

/** The address of the person's badge timeline, as soon as it is known. */
function useTimelineLink() {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const link = useStoreSelector((state) => state.eventData.rivoTimelineLink);
  const { isConnected } = useIsConnected(); // it isn't stored, so a start offline has none
  useFocusEffect(
    useCallback(() => {
      async function find() {
        if (link || !isConnected || !(await networkValidator())) return;
        const magicLinkToken = await dispatch(getEventAuthenticatedAccessToken());
        if (magicLinkToken) dispatch(getRivoTimelineLink({ eventId, magicLinkToken }));
      }
      find();
    }, [dispatch, eventId, link, isConnected]),
  );
  return link;
}

/** Tells the page whenever the app's look changes. */
function useBranding() {
  const theme = useTheme();
  const [page, setPage] = useState<RefObject<WebPage | null>>();
  useEffect(() => {
    try {
      page?.current?.injectJavaScript(changeBranding(theme));
    } catch (error) {
      recordJSErrorWithCrashlytics(error, undefined, ERROR_TYPES.webview);
    }
  }, [page, theme]);
  const message = useMemo(() => brandingMessage(theme), [theme]);
  return { setPage, before: setBranding(theme), after: changeBranding(theme), message };
}

/** Whom the person met, by their badge: a page of the platform that works together with the app. */
export function OnSiteEngageTabView() {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const link = useTimelineLink();
  const { setPage, before, after, message } = useBranding();
  const waiting = useRef<ReturnType<typeof setTimeout>>(undefined);
  const eventId = useStoreSelector(eventIdSelector);
  const userId = useStoreSelector((state) => state.userProfile.person.id);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one view, however long it lasts
  useEffect(() => {
    const subject = { id: eventId, userId };
    trackPageView(trackingActions.viewLumboTimeline, trackingTypes.event, subject);
    return () => clearTimeout(waiting.current);
  }, []);

  const hasHostedChat = useIsVenueCommunityEnabled();
  // biome-ignore lint/correctness/useExhaustiveDependencies: each event has a chat of its own
  useEffect(() => {
    if (hasHostedChat) dispatch(initializeChatManager());
  }, [dispatch, eventId, hasHostedChat]);

  function receive(text: string) {
    if (!text) return;
    clearTimeout(waiting.current);
    waiting.current = setTimeout(() => dispatch(runTimelineCommand(text, navigation)), BURST);
  }

  return (
    <TarvoWebView
      url={link}
      isUrlSecret
      jsCodeBeforeLoad={before}
      jsCode={after} // a browser lets the app in only now
      greeting={message}
      onMessage={receive}
      setWebviewRef={setPage}
      renderOfflineView={OfflineView}
    />
  );
}
