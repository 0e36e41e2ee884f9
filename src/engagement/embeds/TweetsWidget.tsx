/*
 * Loads a page built for one account into a web view and waits for its message, which moves the
 * state from loading to shown or failed. Until then the web view is mounted but transparent, with
 * a spinner in its place. A failure replaces it by a fallback or by nothing. Without an account
 * nothing is drawn or tracked.
 */
import { useEffect, useMemo, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { openOutside } from '@/components/browser/mayLoad';
import { Spinner } from '@/components/loaders/Spinner';
import { TweetsFallback } from '@/engagement/components/TweetsFallback';
import { TIMEOUT_ERROR, timelinePage } from '@/engagement/timelinePage';
import { useUserAgent } from '@/engagement/useUserAgent';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { tweets } from '@/foundation/texts';
import { useTheme } from '@/foundation/theme/useTheme';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';
import { WebView } from '@/platform/webView';

type Props = {
  /** An account on X. */
  twitterHandle?: string | null;
  /** Gives the timeline its height. */
  containerStyle?: StyleProp<ViewStyle>;
  /** Shows nothing where the timeline doesn't come, in place of the way to X. */
  shouldHideOnError?: boolean;
  /** While a finger is on the timeline, a screen around it should not scroll. */
  onTouchStart?: () => void;
  /**
   * Called for a cancelled touch too, so that a screen that stopped scrolling at the start can be
   * set free again.
   */
  onTouchEnd?: () => void;
};

/** The posts of an account on X, drawn by that service's own script. */
export function TweetsWidget({
  twitterHandle,
  containerStyle,
  shouldHideOnError = false,
  onTouchStart,
  onTouchEnd,
}: Props) {
  const { colors, colorMode } = useTheme();
  const event = useStoreSelector(getEvent);
  const [state, setState] = useState<'loading' | 'shown' | 'failed'>('loading');
  const userAgent = useUserAgent();
  const background = colors.backgroundSkinColor;
  // Built again only when account, colour mode or background changes. The text is also the web
  // view's key, so such a change mounts a new view for the new page.
  const page = useMemo(
    () => timelinePage({ handle: twitterHandle ?? '', colorMode, background }),
    [twitterHandle, colorMode, background],
  );

  // biome-ignore lint/correctness/useExhaustiveDependencies: a refreshed event is the same one
  useEffect(() => {
    // Tracks one view per account and event. While the event has no id it waits, and the effect
    // runs again when one comes.
    if (!twitterHandle || !event.id) return;
    const { viewTweetsPage } = trackingActions;
    trackPageView(viewTweetsPage, trackingTypes.event, event, { twitterHandle });
  }, [twitterHandle, event.id]);

  // Stands below the hooks, which have to run in the same order at every render.
  if (!twitterHandle) return null;
  if (state === 'failed') {
    return shouldHideOnError ? null : <TweetsFallback twitterHandle={twitterHandle} />;
  }
  // The web view has to be mounted to load and to send its message, so it is made transparent
  // while loading and not left out. Any message but TIMEOUT_ERROR counts as shown.
  return (
    <View
      style={[styles.area, containerStyle]}
      onTouchStart={onTouchStart}
      onTouchEnd={onTouchEnd}
      onTouchCancel={onTouchEnd}
    >
      <View style={[styles.area, state === 'loading' && styles.hidden]}>
        <WebView
          key={page}
          html={page}
          userAgent={userAgent}
          title={tweets.tweetsBy + twitterHandle}
          onNewWindow={openOutside}
          onMessage={(text) => setState(text === TIMEOUT_ERROR ? 'failed' : 'shown')}
          renderLoading={() => <View />}
        />
      </View>
      {state === 'loading' ? (
        <Spinner loaderSize={{ width: 40, height: 40 }} containerStyle={styles.spinner} />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  area: { flexGrow: 1, flexBasis: 'auto' },
  hidden: { opacity: 0 },
  spinner: { ...StyleSheet.absoluteFill, width: '100%', height: '100%' },
});
