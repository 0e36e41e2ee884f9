import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';
import { BACKGROUND_COLOR_CURRENT } from '@/foundation/theme/colors';

/** What a person sees until the app knows where they were. */
export const DumpLoader = ({ backgroundColor = BACKGROUND_COLOR_CURRENT }) => (
  <View style={[styles.page, { backgroundColor }]}>
    <Spinner loaderSize={{ width: 40, height: 40 }} />
  </View>
);

const styles = StyleSheet.create({
  page: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
