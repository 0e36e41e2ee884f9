import { ScrollView, StyleSheet } from 'react-native';
import { useDispatch } from 'react-redux';
import type { GlyphName } from '@/assets/icons/glyphs';
import { MenuLinkItem } from '@/components/MenuLinkItem';
import { setSelectedTabIndexInMoreTabs } from '@/events/actions';
import { tabTitle } from '@/events/components/tabOptions';
import type { NamedTab } from '@/events/types';
import type { OfScreen } from '@/foundation/navigation/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { getTabIconName } from '@/foundation/tabIcons';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';

/** The tabs that found no place in the bar. */
export function EventMoreTabsView({ navigation, tabs }: OfScreen & { tabs: NamedTab[] }) {
  const dispatch = useDispatch();
  const selected = useStoreSelector((state) => state.eventTabs.tabIndex);
  return (
    <ScrollView contentContainerStyle={styles.list}>
      {tabs.map((tab, index) => (
        <MenuLinkItem
          key={tab.uniqueName}
          icon={getTabIconName(tab.type) as GlyphName}
          label={tabTitle(tab)}
          selected={index === selected}
          hasSeparator={index < tabs.length - 1}
          onPress={() => {
            dispatch(setSelectedTabIndexInMoreTabs(index));
            navigation.navigate(`${tab.uniqueName}Tab`);
          }}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ list: { padding: HORIZONTAL_SCREEN_MARGIN_CURRENT } });
