/*
 * Renders the heading of a card, either from a text or from an element the caller passes instead.
 */
import { isValidElement, type ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { T60 } from '@/foundation/theme/textStyles';
import { validateString } from '@/foundation/utilities/validateString';

type Props = {
  text?: string | number;
  color?: string;
  /** In place of the text. */
  children?: ReactNode;
  style?: StyleProp<ViewStyle>;
};

export function CardTitle({ text, color, children, style }: Props) {
  // Only a single React element counts. Strings, arrays and null are passed over, and the text is
  // used.
  const title = isValidElement(children) ? children : undefined;
  // Returning null rather than an empty box keeps a parent's gap from opening above the content.
  if (!title && !validateString(text)) return null;
  return (
    <View style={[styles.box, style]}>
      {title ?? (
        <Text role="heading" numberOfLines={1} style={[T60, styles.text, color ? { color } : null]}>
          {text}
        </Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  box: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  text: { flexShrink: 1 },
});
