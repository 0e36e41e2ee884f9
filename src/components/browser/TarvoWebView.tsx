import { HeaderHeightContext } from '@react-navigation/elements';
import { useFocusEffect } from '@react-navigation/native';
import {
  type ReactNode,
  type RefObject,
  useCallback,
  useContext,
  useEffect,
  useRef,
  useState,
} from 'react';
import { KeyboardAvoidingView, Platform, StyleSheet, View } from 'react-native';
import { getEventTabsData } from '@/api/eventTabs';
import { mayLoad, openOutside } from '@/components/browser/mayLoad';
import { receiveFile } from '@/components/browser/receiveFile';
import { usePdfViewer } from '@/components/browser/usePdfViewer';
import { WebViewFooterVesk } from '@/components/browser/WebViewFooterVesk';
import { Spinner } from '@/components/loaders/Spinner';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import { addUrlPrefix } from '@/foundation/links/webAddress';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { spoken } from '@/foundation/texts/spoken';
import { OFF_WHITE_200 } from '@/foundation/theme/colors';
import type { Theme } from '@/foundation/theme/types';
import { useTheme } from '@/foundation/theme/useTheme';
import { canBeRefused, WebView } from '@/platform/webView';
import type { PageState, WebPage } from '@/platform/webView/types';

export type TarvoWebViewProps = {
  /** Until it is there, a spinner shows. */
  url?: string | null;
  /** Runs in each page that has loaded. */
  jsCode?: string;
  /** Runs in each page before its content is there. */
  jsCodeBeforeLoad?: string;
  /** Posted to the page in a browser, where no script reaches another origin. */
  greeting?: object;
  /** The address signs the person in: it gets into no tab, and so into no history. */
  isUrlSecret?: boolean;
  hideBar?: boolean;
  isModal?: boolean;
  onLoadEnd?: () => void;
  /** Takes the place of the browser's own handling: its arrows then stay off. */
  onNavigationStateChange?: (state: PageState) => void;
  onMessage?: (text: string) => void;
  /** Shown while the device is offline and no page has loaded yet. */
  renderOfflineView?: (inputs: {
    colors: Theme['colors'];
    controlBar: ReactNode;
    hideBar: boolean;
  }) => ReactNode;
  /** Called once, with what always holds the page on show, for running scripts in it. */
  setWebviewRef?: (page: RefObject<WebPage | null>) => void;
};

const NO_SCRIPT = '(function () { return true; })();';

/** The browser inside the app. */
export function TarvoWebView({
  url,
  jsCode,
  jsCodeBeforeLoad = NO_SCRIPT,
  greeting,
  isUrlSecret,
  hideBar = false,
  isModal,
  onLoadEnd,
  onNavigationStateChange,
  onMessage,
  renderOfflineView,
  setWebviewRef,
}: TarvoWebViewProps) {
  const { colors } = useTheme();
  const dispatch = useStoreDispatch();
  const { isConnected } = useIsConnected();
  const headerHeight = useContext(HeaderHeightContext);
  const page = useRef<WebPage>(null);
  const pdf = usePdfViewer(addUrlPrefix(url));
  const [{ canGoBack, canGoForward }, setTrip] = useState({
    canGoBack: false,
    canGoForward: false,
  });
  const [hasLoaded, setHasLoaded] = useState(false);
  const [visit, setVisit] = useState(0);
  const isOpening = useRef(true);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once is the promise
  useEffect(() => {
    setWebviewRef?.(page);
  }, []);

  useFocusEffect(
    useCallback(() => {
      if (isOpening.current) {
        isOpening.current = false; // the page is loading already
        return;
      }
      networkValidator().then((isOnline) => isOnline && setVisit((last) => last + 1));
    }, []),
  );

  function followPage(state: PageState) {
    setTrip(state);
    pdf.follow(state.url);
  }
  const travel = (way: 'goBack' | 'goForward') => () => {
    page.current?.[way]();
    pdf.watch();
  };
  const reloadPage = () =>
    networkValidator(() => {
      page.current?.reload();
      dispatch(getEventTabsData());
    });

  const offersTab = canBeRefused && pdf.address && !isUrlSecret;
  const controlBar = (
    <WebViewFooterVesk
      goBack={travel('goBack')}
      isBackDisabled={!canGoBack}
      reloadPage={reloadPage}
      goForward={travel('goForward')}
      isForwardDisabled={!canGoForward}
      openInTab={offersTab ? () => openOutside(pdf.address) : undefined}
      isModal={isModal}
      backgroundColor={colors.backgroundCardsColor}
    />
  );
  const loading = (
    <View
      style={[styles.loading, { backgroundColor: colors.backgroundSkinColor || OFF_WHITE_200 }]}
    >
      <Spinner loaderSize={{ width: 40, height: 40 }} />
    </View>
  );

  if (!isConnected && !hasLoaded && renderOfflineView) {
    return renderOfflineView({ colors, controlBar, hideBar });
  }
  return (
    <KeyboardAvoidingView
      behavior="padding"
      // An iPhone's web view does so by itself, and so does every modal.
      enabled={Platform.OS === 'android' && !isModal}
      keyboardVerticalOffset={headerHeight}
      style={styles.browser}
    >
      {pdf.address ? (
        <WebView
          key={visit}
          ref={page}
          address={pdf.address}
          title={spoken.webPage}
          scriptBefore={jsCodeBeforeLoad}
          scriptAfter={jsCode}
          greeting={greeting}
          mayLoad={mayLoad}
          onPageChange={onNavigationStateChange ?? followPage}
          onLoadEnd={() => {
            setHasLoaded(true);
            onLoadEnd?.();
          }}
          onMessage={onMessage}
          onDownload={receiveFile}
          renderLoading={() => loading}
        />
      ) : (
        loading
      )}
      {hideBar ? null : controlBar}
    </KeyboardAvoidingView>
  );
}

const styles = StyleSheet.create({
  browser: { flex: 1 },
  loading: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
