/*
 * Explains an empty list of partners. It reads the search term and the chosen tags from the store
 * to tell a list that was narrowed down to nothing from one that has no partners yet. Only the
 * first gets a button, which removes both the term and the tags.
 */
import { StyleSheet } from 'react-native';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { EmptyList } from '@/components/lists/EmptyList';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { filters, sponsorsEmpty } from '@/foundation/texts';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { cleanPartnersSelectedTagsByType } from '@/partners/actions';
import { partnerKinds } from '@/partners/kinds';
import { partnerSelectors } from '@/partners/selectors';
import type { PartnerType } from '@/partners/types';

type Props = { contentType: PartnerType; isLoading: boolean };

/** Why no partner is shown, and what would change that. */
export function EmptyPartnersComponent({ contentType, isLoading }: Props) {
  const dispatch = useStoreDispatch();
  const linkColor = useMainColorOn('backgroundSkinColor');
  const { getTerm, getList } = partnerSelectors[contentType];
  const isSearched = useStoreSelector(getTerm) !== '';
  // This counts the chosen tags, not the results, so it holds while the list is still loading too.
  const isFiltered = useStoreSelector(getList).selectedTags.ids.length > 0;
  const { noneYet, updateSearchTerm } = partnerKinds[contentType];

  const isNarrowed = isSearched || isFiltered;
  // The first text becomes the title and the other two are joined as lines below it. A narrowed
  // list shows `empty11` above `empty12` and `empty13`; otherwise `empty1` stands above the kind's
  // own `noneYet` and `empty3`.
  const [title, ...lines] = isNarrowed
    ? [sponsorsEmpty.empty11, sponsorsEmpty.empty12, sponsorsEmpty.empty13]
    : [sponsorsEmpty.empty1, noneYet, sponsorsEmpty.empty3];

  // Both are reset whichever of them narrowed the list. With only the tags gone, a remaining
  // search term could keep it empty.
  function clear() {
    dispatch(cleanPartnersSelectedTagsByType(contentType));
    dispatch(updateSearchTerm(''));
  }
  return (
    <EmptyList isLoading={isLoading} title={title} text={lines.join('\n')}>
      {isNarrowed ? (
        <VeskSecondaryButton
          text={filters.cleanAllFilters}
          textColor={linkColor}
          onPress={clear}
          style={[styles.clear, { borderColor: linkColor, backgroundColor: 'transparent' }]}
        />
      ) : null}
    </EmptyList>
  );
}

const styles = StyleSheet.create({
  clear: { marginTop: 16, borderWidth: 1 },
});
