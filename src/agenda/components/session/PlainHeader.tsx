/*
 * Draws a session's title as a heading and its description below it, in the theme's colours and
 * within the side margins of the screen.
 */
import { StyleSheet, View } from 'react-native';
import type { DecoratedSession } from '@/agenda/types';
import { ReadMoreText } from '@/components/text/ReadMoreText';
import { Text } from '@/components/text/Text';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T40, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

export function PlainHeader({ session }: { session: DecoratedSession }) {
  const { colors } = useTheme();
  // No line limit is passed for the description, so the default of ReadMoreText decides how much
  // of it shows at first.
  return (
    <View style={styles.header}>
      <Text role="heading" style={[T40, { color: colors.mainTitleColor }]}>
        {session.title}
      </Text>
      <ReadMoreText textStyles={[T71, { color: colors.mainTextColor }]}>
        {session.description}
      </ReadMoreText>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { gap: 12, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
