import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { Spinner } from '@/components/loaders/Spinner';
import { Text } from '@/components/text/Text';
import { networkValidator } from '@/foundation/connection/connectivity';
import { errors } from '@/foundation/texts';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  /** Fetches the list in which the record would stand. The same function each time. */
  fetchList: () => Promise<unknown>;
  /** Somebody fetches it already. */
  isListOnItsWay?: boolean;
  /** Says that the server doesn't have the record either. */
  isGone: string;
};

/**
 * In place of a session or speaker that the app doesn't hold. A push may tell of one that is newer
 * than the list, or open the page before there is a list: so it looks before it says that there is
 * none.
 */
export function MissingRecord({ fetchList, isListOnItsWay = false, isGone }: Props) {
  const { colors } = useTheme();
  const [result, setResult] = useState<string>();

  const look = useCallback(async () => {
    setResult(undefined);
    const isOnline = await networkValidator();
    if (isOnline) await fetchList();
    setResult(isOnline ? isGone : errors.noConnection);
  }, [fetchList, isGone]);
  useFocusEffect(
    useCallback(() => {
      if (!isListOnItsWay) look();
    }, [isListOnItsWay, look]),
  );

  return (
    <ScrollView
      contentContainerStyle={styles.page}
      refreshControl={<PullToRefresh onRefresh={look} />}
    >
      {result ? (
        <Text style={[T60, styles.text, { color: colors.mainTitleColor }]}>{result}</Text>
      ) : (
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  text: { textAlign: 'center' },
});
