/*
 * Draws a pressable icon above a one-line title, and hands its own tab to open when pressed.
 * Whether it is chosen decides the icon's shape, the text style and the colour together. It keeps
 * no state: the bar above tells it what is chosen.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { PressArea } from '@/components/buttons/PressArea';
import { pressedBackground } from '@/components/buttons/pressedBackground';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { tabTitle } from '@/events/tabs/shareOut';
import { getTabIconName } from '@/events/tabs/tabIcons';
import type { NamedTab } from '@/foundation/event/types';
import { ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T90, T91 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * The memo below helps only while tab and open keep their identity between renders of the bar.
 */
type Props = { tab: NamedTab; isChosen: boolean; open: (tab: NamedTab) => void };

/** One place of the tab bar. */
export const TabBarButton = memo(function TabBarButton({ tab, isChosen, open }: Props) {
  const { colors, colorMode } = useTheme();
  const chosenColor = useMainColorOn('backgroundCardsColor');
  // The chosen colour is asked for against the same background as in the bar, so button and
  // sliding line match.
  const color = isChosen ? chosenColor : colors.mainTextColor;
  return (
    <PressArea
      role="tab"
      aria-label={tabTitle(tab)}
      aria-selected={isChosen}
      onPress={() => open(tab)}
      style={({ pressed }) => [
        styles.place,
        pressed && { backgroundColor: pressedBackground(colorMode) },
      ]}
    >
      <CustomIcon
        name={getTabIconName(tab.type, isChosen) as GlyphName}
        size={ICON_SIZE_CURRENT}
        color={color}
      />
      <Text numberOfLines={1} style={[isChosen ? T90 : T91, { color }]}>
        {tabTitle(tab)}
      </Text>
    </PressArea>
  );
});

/**
 * A basis of 0 with equal flex gives each place the same width whatever its title's length, which
 * the line needs to stop exactly over a button.
 */
const styles = StyleSheet.create({
  place: {
    flex: 1,
    flexBasis: 0,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 2,
    paddingHorizontal: 2,
    outlineOffset: -3, // there is no room around it
  },
});
