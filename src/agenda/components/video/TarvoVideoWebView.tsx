/*
 * Shows a player's web page and asks for it again if it arrives without the player. A script that
 * runs in the page posts a message saying whether the player's container is there; `lacksPlayer`
 * reads it, and `retry` reloads the page while tries are left. Load errors draw on the same tries.
 * Once the page has a history to go back to, a back button appears as well.
 */
import { memo, useCallback, useRef, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { Spinner } from '@/components/loaders/Spinner';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { glyphButtonName, spoken } from '@/foundation/texts/spoken';
import { WHITE } from '@/foundation/theme/colors';
import { BUTTON_TOUCH_AREA_CURRENT } from '@/foundation/theme/sizes';
import { WebView } from '@/platform/webView';
import type { WebPage } from '@/platform/webView/types';

/** The page tells whether it has a player. In a browser, whose scripts don't reach it, by itself. */
const LOOK_FOR_PLAYER = `(function () {
  var text = JSON.stringify({
    hasVideoContainer: Boolean(document.querySelector('.main-video-app-view-container'))
  });
  if (window.ReactNativeWebView) window.ReactNativeWebView.postMessage(text);
  else window.parent.postMessage(text, '*');
})(); true;`;

/** How often a page that came without its player is asked for again. */
const RETRIES = 5;

/**
 * Only an explicit true counts as a player. An object without the field, such as the one of a
 * sign-in page, gives undefined and so asks for a reload, and so does a JSON null. Text that can't
 * be parsed is taken for someone else's message and changes nothing.
 */
function lacksPlayer(message: string) {
  try {
    return JSON.parse(message)?.hasVideoContainer !== true;
  } catch {
    return false; // not about the player
  }
}

type Props = { url: string; onLoadEnd?: () => void; containerStyle?: StyleProp<ViewStyle> };

/** The player's page. It is drawn, and loaded, anew only for another address. */
export const TarvoVideoWebView = memo(function TarvoVideoWebView({
  url,
  onLoadEnd,
  containerStyle,
}: Props) {
  const page = useRef<WebPage>(null);
  // A ref, because counting down should not draw the page again. Messages and load errors share
  // it, which keeps a page that fails in both ways from loading without end.
  const retriesLeft = useRef(RETRIES);
  const [canGoBack, setCanGoBack] = useState(false);

  // Works on refs alone and so needs no dependencies; `onMessage` stays the same function between
  // renders too. With 5 tries the count runs 5, 4, 3, 2, 1, 0, and at 0 the page is left as it is.
  const retry = useCallback(() => {
    if (retriesLeft.current === 0) return;
    retriesLeft.current -= 1;
    page.current?.reload();
  }, []);
  const onMessage = useCallback((text: string) => lacksPlayer(text) && retry(), [retry]);

  return (
    <View style={[styles.page, containerStyle]}>
      <WebView
        ref={page}
        address={url}
        title={spoken.video}
        scriptAfter={LOOK_FOR_PLAYER}
        isOneWindow
        onPageChange={(state) => setCanGoBack(state.canGoBack)}
        onLoadEnd={onLoadEnd}
        onLoadError={retry}
        onMessage={onMessage}
        renderLoading={() => (
          <View style={styles.loading}>
            <Spinner white loaderSize={{ width: 40, height: 40 }} />
          </View>
        )}
      />
      {canGoBack ? (
        <PressArea
          aria-label={glyphButtonName('arrow-left-line-vesk')}
          hitSlop={BUTTON_TOUCH_AREA_CURRENT}
          onPress={() => page.current?.goBack()}
          style={({ pressed }) => [styles.back, pressed && { opacity: 0.6 }]}
        >
          <CustomIcon name="arrow-left-line-vesk" size={20} color={WHITE} />
        </PressArea>
      ) : null}
    </View>
  );
});

const styles = StyleSheet.create({
  page: { width: '100%', height: '100%' },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: '#000' },
  back: { alignSelf: 'flex-start', padding: 4 },
});
