/*
 * Draws a sideways strip of day buttons with a fade at its edges. A press scrolls the strip
 * towards that day and reports it through onSelect; the choice itself is held by the parent and
 * comes back as selected.
 */
import { useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { withOpacity } from '@/foundation/theme/colorTools';
import { glideTo } from '@/foundation/theme/motion';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT as MARGIN } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { DAY_WIDTH, DayButton } from '@/meetings/components/newMeeting/DayButton';
import { gradient } from '@/platform/gradient';

type Props = { days: string[]; selected?: string; onSelect: (day: string) => void };

/** A button for each day. The chosen one is brought to the middle. */
export function DayStrip({ days, selected, onSelect }: Props) {
  const { backgroundCardsColor: color } = useTheme().colors;
  const { SCREEN_WIDTH } = useOrientationChange();
  const strip = useRef<ScrollView>(null);
  // The card colour at zero opacity, so the fades run from that colour to nothing without passing
  // through another tint.
  const clear = withOpacity(color, 0);

  function select(day: string, index: number) {
    // Offset that puts the button's centre at half the screen's width. With a margin of 20,
    // buttons 50 wide and a screen of 400, index 5 gives 20 + 275 - 200 = 95. This holds while the
    // buttons stand side by side, exactly DAY_WIDTH wide.
    const x = MARGIN + (index + 0.5) * DAY_WIDTH - SCREEN_WIDTH / 2;
    glideTo(strip.current, { x });
    onSelect(day);
  }

  return (
    <View>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.days}
      >
        {days.map((day, index) => (
          <DayButton
            key={day}
            dateStr={day}
            selected={day === selected}
            onPress={() => select(day, index)}
          />
        ))}
      </ScrollView>
      {selected === days[0] ? null : (
        <View style={[styles.edge, styles.left, gradient(color, clear)]} />
      )}
      <View style={[styles.edge, styles.right, gradient(clear, color)]} />
    </View>
  );
}

const styles = StyleSheet.create({
  days: { paddingHorizontal: MARGIN },
  edge: { position: 'absolute', top: 0, bottom: 0, width: MARGIN, pointerEvents: 'none' },
  left: { left: 0 },
  right: { right: 0 },
});
