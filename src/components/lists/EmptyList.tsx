import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { Notice } from '@/components/lists/Notice';
import { Spinner } from '@/components/loaders/Spinner';

type Props = Omit<ComponentProps<typeof Notice>, 'isCentred'> & { isLoading: boolean };

/** In place of rows: they are on their way, or there are none. */
export const EmptyList = ({ isLoading, ...notice }: Props) =>
  isLoading ? (
    <Spinner loaderSize={{ width: 40, height: 40 }} containerStyle={styles.loader} />
  ) : (
    <Notice isCentred {...notice} />
  );

const styles = StyleSheet.create({ loader: { flexGrow: 1, alignSelf: 'center' } });
