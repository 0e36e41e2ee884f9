/*
 * Heads a list of partners with its title, a button for the order, a button for the filters and
 * the chosen tags as chips. The order and the tags live in the store, where the chips and the
 * sorting sheet change them by dispatching the actions of the given kind. Only whether the sheet
 * is open is kept here. The filter button leads to a screen of its own, which works on the same
 * selection.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChosenFilters } from '@/agenda/embeds/ChosenFilters';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { SortingOptions } from '@/components/filters/SortingOptions';
import { BottomActionMenu } from '@/components/overlays/BottomActionMenu';
import { TitleVesk } from '@/components/text/TitleVesk';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { partnersStrings } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { partnerKinds } from '@/partners/kinds';
import { hasPartnerTags, partnerSelectors } from '@/partners/selectors';
import { SORT_FIELD } from '@/partners/services/partnersApi';
import type { PartnerType } from '@/partners/types';

/**
 * Fixed, so it doesn't grow when an entry is added to `orders`.
 */
const SORT_SHEET_HEIGHT = 210;

/**
 * Each `value` is dispatched as the new sort field and is also compared with the stored one to
 * mark the current choice, so both have to use `SORT_FIELD`.
 */
const orders = [
  { label: partnersStrings.sortByDefault, value: SORT_FIELD.position },
  { label: partnersStrings.sortAlphabetically, value: SORT_FIELD.name },
];

type Props = { contentType: PartnerType; tabTitle: string };

/** The list's title, its order, and what it is narrowed by. */
export function ListHeader({ contentType, tabTitle }: Props) {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  // Choosing an order doesn't reset this directly: `onSelect` runs the sheet's `animateHide`, and
  // `onDecline` is the one place that sets it to false.
  const [isSorting, setIsSorting] = useState(false);
  const { glyph, filterRoute, switchSortingType, toggleFilterTag } = partnerKinds[contentType];
  const { sortField, selectedTags } = useStoreSelector(partnerSelectors[contentType].getList);
  // Read on a line of its own, because after the `&&` below the hook would be skipped whenever the
  // flag is off, and hooks have to run in the same order on each render.
  const hasTags = useStoreSelector(hasPartnerTags);
  // Without this the filter button is left out, and the sort button, now the last in the row,
  // gives up its right margin.
  const canFilter = useFeatureFlag(featureFlagKeys.partnersTags) && hasTags;
  // The chips depend on this alone and not on `canFilter`, so tags that were chosen earlier can
  // still be removed when the filter button is hidden. A chip stands for a chosen tag, so toggling
  // it takes the tag away.
  const chosen = selectedTags.filters;
  return (
    <View style={styles.header}>
      <View style={styles.row}>
        <TitleVesk iconName={glyph} text={tabTitle} style={styles.title} />
        <TertiaryButtonVesk
          name="arrow-up-down-line"
          aria-label={partnersStrings.sortBy}
          marginRight={canFilter ? undefined : 0}
          onPress={() => setIsSorting(true)}
        />
        {canFilter ? (
          <TertiaryButtonVesk
            name="filter-3-line-vesk"
            hasFilters={chosen.length > 0}
            marginRight={0}
            onPress={() => navigation.navigate(filterRoute)}
          />
        ) : null}
      </View>
      {chosen.length > 0 ? (
        <ChosenFilters
          activeFilters={chosen}
          clearFilter={(value) => dispatch(toggleFilterTag({ value }))}
          style={styles.chips}
        />
      ) : null}
      <BottomActionMenu
        visible={isSorting}
        onDecline={() => setIsSorting(false)}
        height={SORT_SHEET_HEIGHT}
        hasPan
        title={partnersStrings.sortBy}
        component={({ animateHide }) => (
          <SortingOptions
            title={partnersStrings.sortBy}
            options={orders}
            selectedValue={sortField}
            onValueChange={(field) => dispatch(switchSortingType(field))}
            onSelect={animateHide}
          />
        )}
      />
    </View>
  );
}

/**
 * The title takes the free width, which keeps the buttons at the end of the row. The row brings
 * its own side padding, since the header has none.
 */
const styles = StyleSheet.create({
  header: { gap: VERTICAL_MARGIN_CURRENT / 2, marginBottom: VERTICAL_MARGIN_CURRENT / 2 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  title: { flex: 1 },
  chips: { paddingBottom: VERTICAL_MARGIN_CURRENT / 2 },
});
