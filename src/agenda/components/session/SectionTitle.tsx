/*
 * Gives the sections of a session page one look for their headings.
 */
import type { StyleProp, TextStyle } from 'react-native';
import { Text } from '@/components/text/Text';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { children: string; numberOfLines?: number; style?: StyleProp<TextStyle> };

/**
 * The caller's style comes last, so it wins over the text style and the colour.
 */
export const SectionTitle = ({ style, ...props }: Props) => (
  <Text
    role="heading"
    {...props}
    style={[T60, { color: useTheme().colors.mainTitleColor }, style]}
  />
);
