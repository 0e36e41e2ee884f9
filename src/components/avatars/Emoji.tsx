/*
 * Draws an emoji as text, chosen by name and hidden from screen readers.
 */
import { StyleSheet } from 'react-native';
import { Text } from '@/components/text/Text';
import { SECONDARY_ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';

const characters = { pizza: '\u{1F355}' };

/**
 * Derived from the keys above, so a new character becomes a valid name by itself.
 */
export type EmojiName = keyof typeof characters;

type Props = { name: EmojiName; size?: number };

export const Emoji = ({ name, size = SECONDARY_ICON_SIZE_CURRENT }: Props) => (
  <Text aria-hidden style={[styles.emoji, { fontSize: size, lineHeight: size }]}>
    {characters[name]}
  </Text>
);

const styles = StyleSheet.create({ emoji: { textAlign: 'center' } });
