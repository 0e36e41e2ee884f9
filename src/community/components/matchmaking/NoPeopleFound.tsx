import { StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { matchmakingCommunity } from '@/foundation/texts';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** In place of the people of a search, while there are none. */
export function NoPeopleFound({ isLoading }: { isLoading: boolean }) {
  const { colors } = useTheme();
  return (
    <View aria-live="polite" style={styles.space}>
      {isLoading ? (
        <Spinner color={colors.mainTitleColor} loaderSize={{ width: 40, height: 40 }} />
      ) : (
        <>
          <Picture source={require('@/assets/images/Search.png')} style={styles.picture} />
          <Text style={[T60, styles.text, { color: colors.mainTitleColor }]}>
            {matchmakingCommunity.noSearchResults}
          </Text>
          <Text style={[T71, styles.text, { color: colors.mainTextColor }]}>
            {matchmakingCommunity.noSearchResultsSub}
          </Text>
        </>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  space: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 8, padding: 32 },
  picture: { width: 105, height: 105, marginBottom: 8 },
  text: { textAlign: 'center' },
});
