/*
 * Shows a picture with a title and an explanation in the middle, and the control bar beneath them
 * unless it is hidden. It holds no state and reads no theme of its own: colours and bar both come
 * from the caller.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { rivoWebview } from '@/foundation/texts';
import { T55_MEDIUM, T71 } from '@/foundation/theme/textStyles';
import type { ThemeColors } from '@/foundation/theme/types';

/**
 * The bar comes as a ready element, so its buttons keep working with the caller's state while this
 * view stands in.
 */
type Props = { colors: ThemeColors; controlBar: ReactNode; hideBar: boolean };

/** In place of a timeline that has not loaded yet. */
export const OfflineView = ({ colors, controlBar, hideBar }: Props) => (
  <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
    <View style={styles.message}>
      <Picture source={require('@/assets/images/event/meditate.png')} style={styles.picture} />
      <Text role="heading" style={[T55_MEDIUM, styles.text, { color: colors.mainTitleColor }]}>
        {rivoWebview.offlineTitle}
      </Text>
      <Text style={[T71, styles.text, { color: colors.mainTextColor }]}>
        {rivoWebview.offlineDescription}
      </Text>
    </View>
    {hideBar ? null : controlBar}
  </View>
);

/**
 * The message's flex of 1 takes the height that is left, which pushes the control bar to the
 * bottom edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  message: { flex: 1, alignItems: 'center', gap: 12, paddingTop: 64, paddingHorizontal: 32 },
  picture: { width: 256, height: 192 },
  text: { textAlign: 'center' },
});
