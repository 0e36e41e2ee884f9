import { Alert, BackHandler } from 'react-native';
import { goBackToPreviousStack } from '@/foundation/navigation/previousStack';
import type { RootNavigation } from '@/foundation/navigation/types';
import { login } from '@/foundation/texts';

function askToExit() {
  const { title, text, cancel, ok } = login.exit;
  Alert.alert(title, text, [
    { text: cancel, style: 'cancel' },
    { text: ok, onPress: BackHandler.exitApp },
  ]);
}

/** On the login page: out of the app, or back to where somebody who is signed in came from. */
export function hardwareBackPress(navigation: RootNavigation, { params }: { params?: object }) {
  const { isFromAddEG } = (params ?? {}) as { isFromAddEG?: boolean };
  if (isFromAddEG) goBackToPreviousStack(navigation);
  else askToExit();
}
