/*
 * Shows the days as a row of text buttons that scrolls sideways and fades out at both edges. Every
 * button records its place when it is laid out, and those places are what the strip needs to
 * centre a day. The chosen index belongs to the parent: a press scrolls first and then reports the
 * index. The first layout of the chosen day scrolls there without animation.
 */
import { useRef } from 'react';
import { type LayoutChangeEvent, ScrollView, StyleSheet, View } from 'react-native';
import type { AgendaDay } from '@/agenda/types';
import { PressArea } from '@/components/buttons/PressArea';
import { Text } from '@/components/text/Text';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { chosen } from '@/foundation/texts/spoken';
import { BACKGROUND_COLOR_CURRENT } from '@/foundation/theme/colors';
import { isColorHexString, withOpacity } from '@/foundation/theme/colorTools';
import { glideTo } from '@/foundation/theme/motion';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT as MARGIN } from '@/foundation/theme/sizes';
import { T61 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';
import { gradient } from '@/platform/gradient';

/**
 * Shared with the collapsing header, which works out its own height from it.
 */
export const DAYS_HEIGHT = 40;

type Props = {
  agendaDaysList: AgendaDay[];
  selectedIndex: number;
  updateIndex: (index: number) => void;
};

/** A strip with a button for each day. It opens around the chosen one, and glides to one that is pressed. */
export function AgendaDaysMenuVesk({ agendaDaysList, selectedIndex, updateIndex }: Props) {
  const { colors } = useTheme();
  const mainColor = useMainColorOn('backgroundSkinColor');
  const { SCREEN_WIDTH } = useOrientationChange();
  const strip = useRef<ScrollView>(null);
  // Kept in a ref because a measured place changes nothing that is drawn; as state, each layout
  // would cause another render.
  const places = useRef<{ x: number; width: number }[]>([]);

  function bringIntoView(index: number, animated = true) {
    const place = places.current[index];
    // A day that hasn't been laid out yet has no place to scroll to.
    if (!place) return;
    // Puts the middle of the button in the middle of the screen. On a screen 400 wide, a button
    // 100 wide at x 500 gives 500 - 150 = 350, and so stands from 150 to 250 in view.
    glideTo(strip.current, { x: place.x - (SCREEN_WIDTH - place.width) / 2, animated });
  }
  const measure = (index: number) => (event: LayoutChangeEvent) => {
    // Must be read before the next line stores the place. Only the first layout may scroll; a
    // later one, as after a turn of the screen, just updates the numbers and leaves the strip
    // where somebody has moved it.
    const isFirst = places.current[index] === undefined;
    places.current[index] = event.nativeEvent.layout;
    if (isFirst && index === selectedIndex) bringIntoView(index, false);
  };

  // One day leaves nothing to choose. This stands below the hooks, which have to run in the same
  // order on every render.
  if (agendaDaysList.length < 2) return null;
  const skin = colors.backgroundSkinColor;
  const fade = isColorHexString(skin) ? skin : BACKGROUND_COLOR_CURRENT;
  // The same colour at no opacity, so that the edges fade without a tint of another colour.
  const clear = withOpacity(fade, 0);
  return (
    <View style={styles.menu}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.strip}
      >
        {agendaDaysList.map(({ dateText, dateTimeStamp }, index) => {
          const isChosen = index === selectedIndex;
          return (
            <PressArea
              key={dateTimeStamp}
              {...chosen(isChosen)}
              onLayout={measure(index)}
              onPress={() => {
                // Takes the pressed index, as selectedIndex still names the old day here.
                bringIntoView(index);
                updateIndex(index);
              }}
              style={({ pressed }) => [styles.day, pressed && styles.pressed]}
            >
              <Text
                numberOfLines={1}
                style={[
                  T61,
                  { color: isChosen ? mainColor : colors.mainTextColor },
                  isChosen && styles.chosen,
                ]}
              >
                {dateText}
              </Text>
            </PressArea>
          );
        })}
      </ScrollView>
      <View style={[styles.edge, styles.left, gradient(fade, clear)]} />
      <View style={[styles.edge, styles.right, gradient(clear, fade)]} />
    </View>
  );
}

const styles = StyleSheet.create({
  menu: { height: DAYS_HEIGHT, marginBottom: 5 },
  strip: { paddingHorizontal: 14 - 8 },
  day: {
    justifyContent: 'center',
    height: DAYS_HEIGHT,
    maxWidth: 240,
    marginHorizontal: 2,
    paddingHorizontal: 8,
    outlineOffset: -2,
  },
  pressed: { opacity: 0.5 },
  chosen: { textDecorationLine: 'underline' },
  edge: { pointerEvents: 'none', position: 'absolute', width: MARGIN, height: DAYS_HEIGHT },
  left: { left: 0 },
  right: { right: 0 },
});
