/*
 * Shows a short message over the screen with a badge for success or failure, and can make its text
 * a button. The caller's handler is wrapped so that a press first closes the toast and then runs
 * it.
 */
import { StyleSheet } from 'react-native';
import { IconBadge } from '@/components/avatars/IconBadge';
import { TarvoToast } from '@/components/overlays/TarvoToast';
import { Text } from '@/components/text/Text';
import { WHITE } from '@/foundation/theme/colors';
import { T71 } from '@/foundation/theme/textStyles';
import { closeToast, showCustomToast } from '@/foundation/toast';

type MeetingToast = {
  type?: 'success' | 'error';
  text: string;
  /** Names what a press does. */
  underlinedText?: string;
  onPress?: () => void;
};

/**
 * In milliseconds.
 */
const DURATION = 3500;

/** Tells how something about a meeting went, and leads on from there. */
export function showMeetingToast({
  type = 'success',
  text,
  underlinedText,
  onPress,
}: MeetingToast) {
  // Without a handler this is undefined, and spreading that adds nothing: the text then has no
  // button role and takes no press.
  const follow = onPress && {
    role: 'button' as const,
    onPress: () => {
      // Closed first, so that a toast which the handler shows itself isn't the one that gets
      // closed.
      closeToast();
      onPress();
    },
  };
  showCustomToast(
    <TarvoToast
      leftComponent={<IconBadge type={type} />}
      component={
        <Text {...follow} style={[T71, styles.text]}>
          {text}
          {underlinedText ? ' ' : null}
          {underlinedText ? <Text style={styles.link}>{underlinedText}</Text> : null}
        </Text>
      }
    />,
    DURATION,
  );
}

const styles = StyleSheet.create({
  text: { color: WHITE },
  link: { textDecorationLine: 'underline' },
});
