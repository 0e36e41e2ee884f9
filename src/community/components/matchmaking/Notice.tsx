import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { title: string; text?: string; children?: ReactNode };

/** In place of a list of people. */
export function Notice({ title, text, children }: Props) {
  const { colors } = useTheme();
  return (
    <View aria-live="polite" style={styles.space}>
      <Picture source={require('@/assets/images/Search.png')} style={styles.picture} />
      <Text style={[T60, styles.text, { color: colors.mainTitleColor }]}>{title}</Text>
      {text ? (
        <Text style={[T71, styles.text, { color: colors.mainTextColor }]}>{text}</Text>
      ) : null}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  /** High enough for the keyboard of a search. */
  space: { alignItems: 'center', gap: 8, padding: 32, paddingTop: 48 },
  picture: { width: 105, height: 105, marginBottom: 8 },
  text: { textAlign: 'center' },
});
