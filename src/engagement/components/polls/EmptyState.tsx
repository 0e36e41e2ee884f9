/*
 * Fills the page with a spinner while the polls load, and after that with a title and three lines
 * of text.
 */
import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';
import { Text } from '@/components/text/Text';
import { polls } from '@/foundation/texts';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** Why the polls tab has no polls. */
export function EmptyState({ isLoading }: { isLoading: boolean }) {
  const { mainTextColor: color } = useTheme().colors;
  // Each line is its own key, so the three texts have to differ from one another.
  return (
    <View style={styles.page}>
      {isLoading ? (
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      ) : (
        <>
          <Text style={[T60, styles.first, { color }]}>{polls.noPollsTitle}</Text>
          {[polls.noPolls1, polls.noPolls2, polls.noPolls3].map((line) => (
            <Text key={line} style={[T71, { color }]}>
              {line}
            </Text>
          ))}
        </>
      )}
    </View>
  );
}

/**
 * flexGrow takes up the height that is free, which gives the centring its room.
 */
const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  first: { marginBottom: 8 },
});
