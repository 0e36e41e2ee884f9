import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

/** The room that the system's buttons take at the end of a page, which is drawn below them. */
export const SystemButtons = () => <View style={{ height: useSafeAreaInsets().bottom }} />;
