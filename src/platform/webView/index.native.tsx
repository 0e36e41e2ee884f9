import { type Ref, useState } from 'react';
import { Platform, StyleSheet, View } from 'react-native';
import { WebView as NativeWebView } from 'react-native-webview';
import { originOf } from './originOf';
import type { WebViewProps } from './types';

const nothing = () => {};

/** A phone's web view shows every site. */
export const canBeRefused: boolean = false;

export function WebView({
  ref,
  address,
  html,
  userAgent,
  scriptBefore,
  scriptAfter,
  mayLoad = () => true,
  onPageChange,
  onLoadEnd,
  onLoadError,
  onMessage = nothing,
  onDownload = nothing,
  onNewWindow,
  isOneWindow = false,
  renderLoading,
}: WebViewProps) {
  const [losses, setLosses] = useState(0);
  /** The system ends a page's process when memory is short. What is left stays blank for good. */
  const openAgain = () => setLosses((count) => count + 1);
  return (
    <NativeWebView
      key={losses}
      onContentProcessDidTerminate={openAgain}
      onRenderProcessGone={openAgain}
      ref={ref as Ref<NativeWebView>}
      source={html === undefined ? { uri: address } : { html }}
      userAgent={userAgent}
      originWhitelist={['*']} // all go through `mayLoad`
      onShouldStartLoadWithRequest={({ url }) => mayLoad(url)}
      injectedJavaScriptBeforeContentLoaded={scriptBefore}
      injectedJavaScript={scriptAfter}
      onNavigationStateChange={onPageChange}
      onLoadEnd={onLoadEnd}
      onError={onLoadError}
      onMessage={({ nativeEvent: { url, data } }) => {
        const opened = originOf(address ?? 'about:blank');
        if (opened && originOf(url) === opened) onMessage(data);
      }}
      onOpenWindow={onNewWindow && (({ nativeEvent }) => onNewWindow(nativeEvent.targetUrl))}
      setSupportMultipleWindows={!isOneWindow}
      onFileDownload={({ nativeEvent }) => onDownload(nativeEvent.downloadUrl)}
      startInLoadingState
      renderLoading={() => <View style={StyleSheet.absoluteFill}>{renderLoading()}</View>}
      webviewDebuggingEnabled={__DEV__}
      mixedContentMode="compatibility" // pictures over plain http, but no scripts
      javaScriptCanOpenWindowsAutomatically
      mediaPlaybackRequiresUserAction={false}
      allowsInlineMediaPlayback
      allowsFullscreenVideo
      allowsLinkPreview
      automaticallyAdjustContentInsets={false}
      decelerationRate="normal"
      style={styles.page}
    />
  );
}

const styles = StyleSheet.create({
  /** Fully opaque ones can crash Android while the screen around them comes or goes. */
  page: { opacity: Platform.OS === 'android' ? 0.99 : 1 },
});
