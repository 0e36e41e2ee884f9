/*
 * Lists the tabs that are left over from the bar as rows with an icon and a title. A press notes
 * the row's index in the store and navigates to the route that `BottomTabsBar` made for the tab.
 * The noted index comes back through `getCurrentTabIndex` and marks the row, so the list has no
 * state of its own.
 */
import { ScrollView, StyleSheet } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { PressArea } from '@/components/buttons/PressArea';
import { pressedBackground } from '@/components/buttons/pressedBackground';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { setSelectedTabIndexInMoreTabs } from '@/events/actions';
import { getCurrentTabIndex } from '@/events/selectors';
import { routeOf, tabTitle } from '@/events/tabs/shareOut';
import { getTabIconName } from '@/events/tabs/tabIcons';
import type { NamedTab } from '@/foundation/event/types';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT, ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T60, T61 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';
import { trackPageView } from '@/foundation/tracking/tracking';

/** The tabs that found no place in the bar. */
export function EventMoreTabsView({ tabs }: { tabs: NamedTab[] }) {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const { colors, colorMode } = useTheme();
  // Null while no listed tab is open, which matches no index and so leaves all rows unmarked.
  const selected = useStoreSelector(getCurrentTabIndex);
  const { backgroundCardsColor, mainTextColor } = colors;
  // Picked for the background the rows stand on, so that the marked row can be told from it.
  const marked = useMainColorOn('backgroundSkinColor');

  // The index counts within `tabs`, not among all tabs of the event: with Map and Shop listed,
  // Shop is 1. It is stored before the navigation, so it is already there when the page of the tab
  // opens. `routeOf` has to be the same function that named the routes, or there would be nothing
  // to go to.
  function open(tab: NamedTab, index: number) {
    trackPageView(tab.type);
    dispatch(setSelectedTabIndexInMoreTabs(index));
    navigation.navigate(routeOf(tab));
  }

  return (
    <ScrollView
      overScrollMode="never"
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.list}
    >
      {tabs.map((tab, index) => {
        // Compared strictly, because the first row is 0, which a test for truth would take for no
        // choice. The result sets the colour and the text style for the eye, and `aria-current`
        // for a screen reader.
        const isSelected = index === selected;
        const color = isSelected ? marked : mainTextColor;
        return (
          <PressArea
            key={tab.uniqueName}
            aria-label={tabTitle(tab)}
            aria-current={isSelected ? 'page' : undefined}
            onPress={() => open(tab, index)}
            style={({ pressed }) => [
              styles.row,
              { borderBottomColor: backgroundCardsColor },
              index === tabs.length - 1 && styles.last,
              pressed && { backgroundColor: pressedBackground(colorMode) },
            ]}
          >
            <CustomIcon
              name={getTabIconName(tab.type) as GlyphName}
              size={ICON_SIZE_CURRENT}
              color={color}
            />
            <Text numberOfLines={1} style={[isSelected ? T60 : T61, styles.name, { color }]}>
              {tabTitle(tab)}
            </Text>
          </PressArea>
        );
      })}
    </ScrollView>
  );
}

/**
 * `last` comes after `row` in the style array, and so its border of 0 wins over the 1.
 */
const styles = StyleSheet.create({
  list: { paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 16,
    height: 72,
    borderBottomWidth: 1,
    outlineOffset: -2, // a row has no room around it
  },
  last: { borderBottomWidth: 0 },
  name: { flex: 1 },
});
