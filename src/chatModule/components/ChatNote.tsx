/*
 * Centres an icon, a text and whatever children it gets in the space that is free. `ChatFailure`
 * is the same note with a fixed icon and text and a link to try again. As a polite live region,
 * the note has changes read out once a screen reader has finished its sentence.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { chat } from '@/foundation/texts';
import { BIG_ICON_SIZE_CURRENT, VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { glyph: GlyphName; text: string; children?: ReactNode };

/** In place of messages or people where there are none. */
export function ChatNote({ glyph, text, children }: Props) {
  const { mainTextColor, mainTitleColor } = useTheme().colors;
  return (
    <View aria-live="polite" style={styles.note}>
      <CustomIcon name={glyph} size={BIG_ICON_SIZE_CURRENT} color={mainTextColor} />
      <Text style={[T60, styles.text, { color: mainTitleColor }]}>{text}</Text>
      {children}
    </View>
  );
}

/**
 * Holds no state of its own: the caller has to take it away once a retry has begun or succeeded.
 */
export const ChatFailure = ({ onRetry }: { onRetry: () => void }) => (
  <ChatNote glyph="cloud-off-line-vesk" text={chat.notLoaded}>
    <LinkVesk text={chat.tryAgain} onPress={onRetry} />
  </ChatNote>
);

/**
 * Without `flex: 1` the note would be only as high as its content, and there would be nothing to
 * centre it in vertically.
 */
const styles = StyleSheet.create({
  note: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    gap: VERTICAL_MARGIN_CURRENT,
    padding: 2 * VERTICAL_MARGIN_CURRENT,
  },
  text: { textAlign: 'center' },
});
