/*
 * Shows a sideways row of ready-made greetings and hands the text of the pressed one to
 * selectGreeting. It keeps no state: what becomes of the text is up to the parent.
 */
import { ScrollView, StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { Text } from '@/components/text/Text';
import { newMeeting } from '@/foundation/texts';
import { CARD_BACKGROUND_ON_WHITE } from '@/foundation/theme/colors';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT, TERTIARY_BORDER_RADIUS } from '@/foundation/theme/sizes';
import { T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { keepsFocus } from '@/platform/keepsFocus';

/**
 * Widths are set by hand for each text, because a card has a fixed height and cuts its text after
 * two lines. A longer text needs a wider card. The text is also the React key, so no two greetings
 * may be equal.
 */
const greetings = [
  { text: newMeeting.defaultIntro1, width: 180 },
  { text: newMeeting.defaultIntro2, width: 240 },
  { text: newMeeting.defaultIntro3, width: 280 },
];

type Props = { selectGreeting: (text: string) => void };

/** Ready words for who doesn't know how to begin. */
export function MeetingGreetings({ selectGreeting }: Props) {
  const { mainTextColor } = useTheme().colors;
  // With taps persisting, the first tap on a card reaches it while the keyboard is up, instead of
  // being spent on closing the keyboard.
  return (
    <ScrollView
      horizontal
      bounces={false}
      showsHorizontalScrollIndicator={false}
      keyboardShouldPersistTaps="always"
      contentContainerStyle={styles.row}
    >
      {greetings.map(({ text, width }) => (
        <PressArea
          key={text}
          {...keepsFocus}
          onPress={() => selectGreeting(text)}
          style={[styles.card, { width }]}
        >
          <Text numberOfLines={2} style={[T81, { color: mainTextColor }]}>
            {text}
          </Text>
        </PressArea>
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  row: {
    gap: 12,
    paddingTop: 16,
    paddingBottom: 24,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  card: {
    ...TERTIARY_BORDER_RADIUS,
    justifyContent: 'center',
    height: 50,
    paddingHorizontal: 12,
    backgroundColor: CARD_BACKGROUND_ON_WHITE,
  },
});
