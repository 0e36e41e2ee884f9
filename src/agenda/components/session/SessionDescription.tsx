/*
 * Shows a session's description with a link to unfold it and one to fold it again. Before the
 * session is on, up to four lines are visible; while it is on, the text is asked for with 0 lines
 * and the link has other words. A blank description draws nothing.
 */
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { ReadMoreText } from '@/components/text/ReadMoreText';
import { Text } from '@/components/text/Text';
import { agenda } from '@/foundation/texts';
import {
  BUTTON_TOUCH_AREA_CURRENT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  description: string;
  /** It is on: whoever comes now wants to follow it, not to read about it. */
  isOn: boolean;
};

/** What a session is about. */
export const SessionDescription = memo(({ description, isOn }: Props) => {
  const { mainTextColor, mainTitleColor } = useTheme().colors;
  // A text of spaces and line breaks trims to '' and counts as none, so it leaves no empty block
  // with a margin.
  const text = description.trim();
  if (!text) return null;

  // Works in two steps: the words and the margin are fixed here, and ReadMoreText later passes the
  // function that a press has to call.
  const link = (words: string, isAlone: boolean) => (press: () => void) => (
    <PressArea
      hitSlop={BUTTON_TOUCH_AREA_CURRENT}
      onPress={press}
      style={[styles.link, isAlone && styles.alone]}
    >
      <Text style={[T60, styles.words, { color: mainTitleColor }]}>{words}</Text>
    </PressArea>
  );
  // When isOn switches, the key goes from 'false' to 'true' and React mounts a new ReadMoreText,
  // which drops the state of the old one.
  return (
    <ReadMoreText
      key={String(isOn)} // with other lines it has to be measured anew
      selectable
      numberOfLines={isOn ? 0 : 4}
      textStyles={[T71, { color: mainTextColor }]}
      renderTruncatedFooter={link(isOn ? agenda.aboutThisSession : agenda.showMore, isOn)}
      renderRevealedFooter={link(agenda.showLess, false)}
      style={styles.text}
    >
      {text}
    </ReadMoreText>
  );
});

const styles = StyleSheet.create({
  text: {
    marginBottom: VERTICAL_MARGIN_CURRENT,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  link: { alignSelf: 'flex-start', marginTop: VERTICAL_MARGIN_CURRENT },
  alone: { marginTop: VERTICAL_MARGIN_CURRENT / 2 },
  words: { textDecorationLine: 'underline' },
});
