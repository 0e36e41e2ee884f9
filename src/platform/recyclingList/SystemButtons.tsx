import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** As high as what the system has at the end of the screen, which pages are drawn below. */
export const SystemButtons = () => <View style={{ height: useSafeAreaInsets().bottom }} />;
