import { StyleSheet, View } from 'react-native';
import { areSpeakersKnown } from '@/agenda/speakerSelectors';
import { Spinner } from '@/components/loaders/Spinner';
import { Text } from '@/components/text/Text';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, speakers } from '@/foundation/texts';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { isSearch: boolean; isAsking: boolean };

/** Why the grid is empty. */
export function NoSpeakersVesk({ isSearch, isAsking }: Props) {
  const { mainTextColor: color } = useTheme().colors;
  const isKnown = useStoreSelector(areSpeakersKnown);
  if (isSearch) {
    return (
      <View style={styles.belowSearch}>
        <Text style={[T60, { color }]}>{speakers.noSearchResultsVeskFirst}</Text>
        <Text style={[T60, { color }]}>{speakers.noSearchResultsVeskSecond}</Text>
      </View>
    );
  }
  if (!isKnown) {
    return (
      <View style={styles.page}>
        {isAsking ? (
          <Spinner loaderSize={{ width: 40, height: 40 }} />
        ) : (
          <Text style={[T60, { color }]}>{errors.noConnection}</Text>
        )}
      </View>
    );
  }
  return (
    <View style={styles.page}>
      <Text style={[T60, styles.first, { color }]}>{speakers.noSpeakersVeskFirst}</Text>
      <Text style={[T71, { color }]}>{speakers.noSpeakersVeskSecond}</Text>
      <Text style={[T71, { color }]}>{speakers.noSpeakersVeskThird}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center' },
  belowSearch: { alignItems: 'center', marginTop: 40 },
  first: { marginBottom: 8 },
});
