import { StyleSheet } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';

/** In place of a page or a list whose first data is on its way. */
export const FirstLoad = () => (
  <Spinner loaderSize={{ width: 40, height: 40 }} containerStyle={styles.loader} />
);

const styles = StyleSheet.create({ loader: { flexGrow: 1, alignSelf: 'center' } });
