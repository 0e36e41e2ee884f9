/*
 * Fills an empty list of updates with a spinner while loading, and with a text once nothing has
 * come. The text is a polite live region, so a screen reader can tell of it without interrupting.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';
import { Text } from '@/components/text/Text';
import { eventUpdates } from '@/foundation/texts';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

export function EmptyState({ isLoadingUpdates }: { isLoadingUpdates: boolean }) {
  const { colors } = useTheme();
  return (
    <View style={styles.space}>
      {isLoadingUpdates ? (
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      ) : (
        <Text aria-live="polite" style={[T60, styles.text, { color: colors.mainTitleColor }]}>
          {eventUpdates.noEventUpdateVesk}
        </Text>
      )}
    </View>
  );
}

/**
 * `flexGrow` takes up the free height of the parent, without which there would be nothing to
 * centre in vertically.
 */
const styles = StyleSheet.create({
  space: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  text: { textAlign: 'center' },
});
