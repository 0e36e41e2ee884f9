/*
 * Fills the tickets page while there is nothing to list: a spinner during loading, and afterwards
 * a title with a line on how to get tickets.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';
import { Text } from '@/components/text/Text';
import { agenda } from '@/foundation/texts';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

export function NoTickets({ isLoading }: { isLoading: boolean }) {
  const { mainTextColor: color } = useTheme().colors;
  return (
    <View style={styles.page}>
      {isLoading ? (
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      ) : (
        <>
          <Text style={[T60, { color }]}>{agenda.noTickets}</Text>
          <Text style={[T71, styles.text, { color }]}>{agenda.getTickets}</Text>
        </>
      )}
    </View>
  );
}

/**
 * With flexGrow the block takes up the free height, so its content is centred in the page and not
 * at the top.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  text: { textAlign: 'center' },
});
