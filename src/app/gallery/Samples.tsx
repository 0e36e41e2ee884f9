import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T50_MEDIUM, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  title: string;
  /** What each state is called, and how the component looks in it. */
  samples: Record<string, ReactNode>;
  /** Each sample in a line of its own, as wide as the screen or as a card's content. */
  width?: 'screen' | 'card';
};

/** One component in its states. */
export function Samples({ title, samples, width }: Props) {
  const { colors } = useTheme();
  return (
    <View style={styles.section}>
      <Text role="heading" style={[T50_MEDIUM, styles.margin, { color: colors.mainTitleColor }]}>
        {title}
      </Text>
      <View style={[width ? styles.column : styles.grid, width !== 'screen' && styles.margin]}>
        {Object.entries(samples).map(([state, sample]) => (
          <View key={state} style={[styles.cell, !width && styles.narrow]}>
            <Text
              style={[
                T81,
                styles.state,
                width === 'screen' && styles.margin,
                { color: colors.mainTextColor },
              ]}
            >
              {state}
            </Text>
            {sample}
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  section: { gap: 16, paddingVertical: 16 },
  margin: { marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: 16, alignItems: 'flex-start' },
  column: { gap: 24 },
  cell: { gap: 8 },
  narrow: { alignItems: 'center', minWidth: 72, maxWidth: '100%' },
  state: { opacity: 0.6 },
});
