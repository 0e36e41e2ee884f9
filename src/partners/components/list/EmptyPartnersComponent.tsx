import { StyleSheet, View } from 'react-native';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { Spinner } from '@/components/loaders/Spinner';
import { Text } from '@/components/text/Text';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { filters, sponsorsEmpty } from '@/foundation/texts';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';
import { cleanPartnersSelectedTagsByType } from '@/partners/actions';
import { partnerKinds } from '@/partners/kinds';
import { partnerSelectors } from '@/partners/selectors';
import type { PartnerType } from '@/partners/types';

type Props = { contentType: PartnerType; isLoading: boolean };

/** Why no partner is shown, and what would change that. */
export function EmptyPartnersComponent({ contentType, isLoading }: Props) {
  const dispatch = useStoreDispatch();
  const color = useTheme().colors.mainTextColor;
  const linkColor = useMainColorOn('backgroundSkinColor');
  const { getTerm, getList } = partnerSelectors[contentType];
  const isSearched = useStoreSelector(getTerm) !== '';
  const isFiltered = useStoreSelector(getList).selectedTags.ids.length > 0;
  const { noneYet, updateSearchTerm } = partnerKinds[contentType];

  if (isLoading) {
    return (
      <View style={styles.page}>
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      </View>
    );
  }
  const isNarrowed = isSearched || isFiltered;
  const [first, ...others] = isNarrowed
    ? [sponsorsEmpty.empty11, sponsorsEmpty.empty12, sponsorsEmpty.empty13]
    : [sponsorsEmpty.empty1, noneYet, sponsorsEmpty.empty3];

  function clear() {
    dispatch(cleanPartnersSelectedTagsByType(contentType));
    dispatch(updateSearchTerm(''));
  }
  return (
    <View style={styles.page}>
      <Text style={[T60, styles.first, { color }]}>{first}</Text>
      {others.map((line) => (
        <Text key={line} style={[T71, { color }]}>
          {line}
        </Text>
      ))}
      {isNarrowed ? (
        <VeskSecondaryButton
          text={filters.cleanAllFilters}
          textColor={linkColor}
          onPress={clear}
          style={[styles.clear, { borderColor: linkColor, backgroundColor: 'transparent' }]}
        />
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', minHeight: 320 },
  first: { marginBottom: 8 },
  clear: { marginTop: 16, borderWidth: 1 },
});
