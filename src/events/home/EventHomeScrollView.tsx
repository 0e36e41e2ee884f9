import type { PropsWithChildren, Ref } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { WIDEST_CARD } from '@/events/home/useCardWidth';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = PropsWithChildren<{ ref: Ref<ScrollView>; onHomeRefresh: () => void }>;

/** The home's cards in one column. */
export function EventHomeScrollView({ ref, onHomeRefresh, children }: Props) {
  const { colors } = useTheme();
  return (
    <ScrollView
      ref={ref}
      refreshControl={<PullToRefresh onRefresh={onHomeRefresh} />}
      style={{ backgroundColor: colors.backgroundSkinColor }}
      contentContainerStyle={styles.column}
    >
      {children}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  column: {
    alignSelf: 'center',
    width: '100%',
    maxWidth: WIDEST_CARD + 2 * HORIZONTAL_SCREEN_MARGIN_CURRENT,
    gap: 32,
    paddingTop: 16,
    paddingBottom: 72,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
});
