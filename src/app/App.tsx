import { SafeAreaProviderCompat } from '@react-navigation/elements';
import { StyleSheet, View } from 'react-native';
import { SafeAreaProvider, SafeAreaView } from 'react-native-safe-area-context';
import { enableScreens } from 'react-native-screens';
import { DarkStatusBar } from '@/app/DarkStatusBar';
import { FullDiskToast } from '@/app/notices/FullDiskToast';
import { Router } from '@/app/Router';
import { useConnectivityToasts } from '@/app/useConnectivityToasts';
import { useMissingAnswers } from '@/app/useMissingAnswers';
import { GlobalToast } from '@/components/overlays/GlobalToast';
import { notesPresses, TapShield } from '@/components/overlays/Layer';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { LaunchDarklyProviderWithContext } from '@/foundation/flags/LaunchDarklyProviderWithContext';
import { heedLessMotion } from '@/foundation/theme/motion';
import { WIDEST_APP } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { SetupSessionIdentityForTrackingSystems } from '@/foundation/tracking/SetupSessionIdentityForTrackingSystems';
import { ChatProvider } from '@/messaging/embeds/ChatProvider';
import { network } from '@/platform/network';

enableScreens();
heedLessMotion();
// Fixed now: a developer's choice of other hosts doesn't move the probe.
network.configure({ address: `${AppConfig.baseUrl}/api/v1/status?source=statuscake` });

export function App() {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  useConnectivityToasts();
  useMissingAnswers();

  return (
    // Without a first size, it would draw an empty screen to measure it. The library's own lacks browsers.
    <SafeAreaProvider initialMetrics={SafeAreaProviderCompat.initialMetrics}>
      <ErrorBoundaryWithNavigation injectNavigation={false}>
        <DarkStatusBar />
        <LaunchDarklyProviderWithContext>
          <ChatProvider provider="stream">
            <SetupSessionIdentityForTrackingSystems />
            <SafeAreaView
              edges={['left', 'right']}
              style={[styles.window, { backgroundColor }]}
              {...notesPresses}
            >
              <View style={styles.column}>
                <Router />
              </View>
            </SafeAreaView>
          </ChatProvider>
        </LaunchDarklyProviderWithContext>
        <GlobalToast />
        <FullDiskToast />
        <TapShield />
      </ErrorBoundaryWithNavigation>
    </SafeAreaProvider>
  );
}

const styles = StyleSheet.create({
  window: { flex: 1 },
  column: {
    flex: 1,
    alignSelf: 'center',
    width: '100%',
    maxWidth: WIDEST_APP,
    overflow: 'hidden', // the closed side menu stands beside it
    boxShadow: WIDEST_APP ? '0 0 32px rgba(0, 0, 0, 0.08)' : undefined,
  },
});
