import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { GlyphName } from '@/assets/icons/glyphs';
import { CustomIcon } from '@/components/CustomIcon';
import { HeaderTitleVesk } from '@/components/HeaderTitleVesk';
import { Text } from '@/components/Text';
import { HeaderLogo } from '@/events/components/HeaderLogo';
import type { EventTab } from '@/events/types';
import { TAB_TYPES } from '@/foundation/navigation/routeNames';
import { getTabIconName } from '@/foundation/tabIcons';
import { T90, T91 } from '@/foundation/theme/textStyles';

/** These name themselves on their page. */
const UNTITLED: string[] = [
  TAB_TYPES.TWEETS,
  TAB_TYPES.EXHIBITORS,
  TAB_TYPES.SPONSORS,
  TAB_TYPES.AGENDA,
];

export const tabTitle = ({ mobileName, name }: EventTab) => mobileName ?? name ?? '';

/** A tab with a place in the bar. */
export const barTabOptions = (tab: EventTab): BottomTabNavigationOptions => ({
  tabBarLabel: ({ focused, color }) => (
    <Text numberOfLines={1} style={[focused ? T90 : T91, { color }]}>
      {tabTitle(tab)}
    </Text>
  ),
  tabBarIcon: ({ focused, color, size }) => (
    <CustomIcon name={getTabIconName(tab.type, focused) as GlyphName} size={size} color={color} />
  ),
  headerTitle: () =>
    tab.type === TAB_TYPES.HOME || tab.type === TAB_TYPES.MORE ? <HeaderLogo /> : null,
});

/** A tab that is reached through the More list. */
export const listedTabOptions = (tab: EventTab): BottomTabNavigationOptions => ({
  tabBarButton: () => null,
  tabBarItemStyle: { display: 'none' },
  headerTitle: () =>
    UNTITLED.includes(tab.type) ? null : <HeaderTitleVesk headerText={tabTitle(tab)} />,
});
