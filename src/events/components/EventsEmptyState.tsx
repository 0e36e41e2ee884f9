import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';
import { Text } from '@/components/text/Text';
import { eventGroupStrings } from '@/foundation/texts';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  /** An answer is on its way. */
  isLoading: boolean;
  /** Somebody searches, and nothing matches. */
  isSearch?: boolean;
  text?: string;
  style?: StyleProp<ViewStyle>;
};

/** In place of a list of events that has none. */
export function EventsEmptyState({ isLoading, isSearch = false, text, style }: Props) {
  const { colors } = useTheme();
  const { generalNo, noEvents, empty11, empty12 } = eventGroupStrings;
  const title = [T60, styles.text, { color: colors.mainTitleColor }];
  const note = [T71, styles.text, { color: colors.mainTextColor }];
  return (
    <View style={[styles.space, style]}>
      {isLoading ? (
        <Spinner color={colors.mainTitleColor} loaderSize={{ width: 40, height: 40 }} />
      ) : (
        <View aria-live="polite">
          <Text style={title}>{isSearch ? empty11 : generalNo}</Text>
          <Text style={isSearch ? title : note}>{isSearch ? empty12 : text || noEvents}</Text>
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  text: { textAlign: 'center' },
});
