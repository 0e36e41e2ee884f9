import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { HeaderTitleVesk } from '@/components/headers/HeaderTitleVesk';
import { HeaderLeft } from '@/events/embeds/HeaderLeft';
import { HeaderLogo } from '@/events/embeds/HeaderLogo';
import { TabHeaderRight } from '@/events/embeds/TabHeaderRight';
import { backToMore } from '@/events/tabs/backToMore';
import { tabTitle } from '@/events/tabs/shareOut';
import type { NamedTab } from '@/foundation/event/types';
import { useScreenNavigation } from '@/foundation/navigation/hooks';
import { TAB_TYPES } from '@/foundation/navigation/routeNames';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import {
  HEADER_BUTTONS_CONTAINER_HEIGHT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

const WITH_LOGO: string[] = [TAB_TYPES.HOME, TAB_TYPES.MORE];
/** These name themselves on their page. */
const UNTITLED: string[] = [
  TAB_TYPES.TWEETS,
  TAB_TYPES.EXHIBITORS,
  TAB_TYPES.SPONSORS,
  TAB_TYPES.AGENDA,
];

export type TabHeaderProps = {
  tab: NamedTab;
  /** It was opened from the More list, and leads back there. */
  isListed: boolean;
};

/** Stays as it is while the person goes from tab to tab. */
export const TabHeader = memo(function TabHeader({ tab, isListed }: TabHeaderProps) {
  const { colors } = useTheme();
  const { top } = useSafeAreaInsets();
  const dispatch = useStoreDispatch();
  const navigation = useScreenNavigation();
  /** Points that the buttons on the right take, and a long title leaves them. */
  const [room, setRoom] = useState(0);
  const hasTitle = isListed && !UNTITLED.includes(tab.type);
  return (
    <View style={[styles.header, { marginTop: top, backgroundColor: colors.backgroundSkinColor }]}>
      <View style={styles.side}>
        {isListed ? (
          <TertiaryButtonVesk
            name="arrow-left-line-vesk"
            marginLeft={HORIZONTAL_SCREEN_MARGIN_CURRENT}
            onPress={() => backToMore(navigation, dispatch)}
          />
        ) : (
          <HeaderLeft navigation={navigation} />
        )}
      </View>
      <View style={styles.title}>
        {WITH_LOGO.includes(tab.type) ? <HeaderLogo /> : null}
        {hasTitle ? <HeaderTitleVesk headerText={tabTitle(tab)} /> : null}
      </View>
      <View style={[styles.side, styles.right, { minWidth: room }]}>
        <View onLayout={({ nativeEvent }) => setRoom(nativeEvent.layout.width)}>
          <TabHeaderRight tab={tab} />
        </View>
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: HEADER_BUTTONS_CONTAINER_HEIGHT,
  },
  /** Both sides take the same room, so that a title stands in the middle if it can. */
  side: {
    flexGrow: 1,
    flexBasis: 0,
    minWidth: HEADER_BUTTONS_CONTAINER_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
  },
  right: { justifyContent: 'flex-end' },
  title: { flexShrink: 1, paddingHorizontal: 8 },
});
