import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { Text } from '@/components/text/Text';
import { derivePressedColor } from '@/foundation/theme/colorTools';
import { T61 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { text: string; onPress: () => void; style?: StyleProp<TextStyle> };

/** Words that can be pressed. Their colour is the main one unless `style` has one. */
export function TextButton({ text, onPress, style }: Props) {
  const { colorMode } = useTheme();
  const mainColor = useMainColorOn('backgroundSkinColor');
  const color = (StyleSheet.flatten(style)?.color as string) ?? mainColor;
  const pressedColor = derivePressedColor(color, colorMode === 'dark', 0.3);
  return (
    <PressArea onPress={onPress} hitSlop={{ top: 10, bottom: 10, left: 10, right: 10 }}>
      {({ pressed }) => (
        <Text style={[T61, style, { color: pressed ? pressedColor : color }]}>{text}</Text>
      )}
    </PressArea>
  );
}
