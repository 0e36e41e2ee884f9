/*
 * Shows a setting as a card with its title and a switch, and an optional note beneath. It holds no
 * state: a press only calls `onChange`, and the caller has to pass a new `isOn` for the switch to
 * move.
 */
import { StyleSheet, View } from 'react-native';
import { OnOffSwitch } from '@/components/inputs/OnOffSwitch';
import { Text } from '@/components/text/Text';
import {
  CARD_BORDER_MEDIUM_CURRENT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T70, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  title: string;
  /** What it means, below the card. */
  note?: string;
  /**
   * If the caller refuses or fails to make a change, leaving this as it is keeps the switch where
   * it was.
   */
  isOn: boolean;
  /** The switch moves only when `isOn` does. */
  onChange: (isOn: boolean) => void;
};

/** One thing that is on or off. */
export function SettingCard({ title, note, isOn, onChange }: Props) {
  // The title serves twice, as the visible text and as the switch's accessible name, so it should
  // make sense by itself.
  const { backgroundCardsColor, mainTitleColor, mainTextColor } = useTheme().colors;
  return (
    <View style={styles.setting}>
      <View style={[styles.card, { backgroundColor: backgroundCardsColor }]}>
        <Text style={[T70, styles.title, { color: mainTitleColor }]}>{title}</Text>
        <OnOffSwitch aria-label={title} isOn={isOn} onChange={onChange} />
      </View>
      {note ? <Text style={[T81, styles.note, { color: mainTextColor }]}>{note}</Text> : null}
    </View>
  );
}

const styles = StyleSheet.create({
  setting: { gap: 8 },
  card: {
    ...CARD_BORDER_MEDIUM_CURRENT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 16,
    minHeight: 56,
    padding: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  title: { flexShrink: 1 },
  note: { paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
