import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';
import { WithPoller } from '@/components/screen/WithPoller';
import { useTheme } from '@/foundation/theme/useTheme';

/** Milliseconds. */
const PAUSE = 3000;

/** In place of an editor until there is a profile to edit, which is asked for again and again. */
export const WaitForProfile = ({ load }: { load: () => unknown }) => (
  <WithPoller apiCall={load} delay={PAUSE}>
    <View style={[styles.page, { backgroundColor: useTheme().colors.backgroundSkinColor }]}>
      <Spinner loaderSize={{ width: 40, height: 40 }} />
    </View>
  </WithPoller>
);

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
