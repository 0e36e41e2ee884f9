import { Alert, BackHandler } from 'react-native';
import { goBackToPreviousStack } from '@/foundation/navigation/previousStack';
import type { RootNavigation, Route } from '@/foundation/navigation/types';
import { login } from '@/foundation/texts';

function askToExit() {
  const { title, text, cancel, ok } = login.exit;
  Alert.alert(title, text, [
    { text: cancel, style: 'cancel' },
    { text: ok, onPress: BackHandler.exitApp },
  ]);
}

/** On the login page: out of the app, or back to where somebody who is signed in came from. */
export function hardwareBackPress(navigation: RootNavigation, route: Route) {
  if (route.name === 'AppLevelLogin' && route.params?.isFromAddEG)
    goBackToPreviousStack(navigation);
  else askToExit();
}
