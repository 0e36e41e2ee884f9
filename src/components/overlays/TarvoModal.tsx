/*
 * Lays a page in the theme's colour over the app, where the close button and Back both call
 * `closeModal`, and the caller hides it by turning `isVisible` off.
 */
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { Layer } from '@/components/overlays/Layer';
import { IS_IOS } from '@/foundation/constants';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = PropsWithChildren<{ isVisible: boolean; closeModal: () => void }>;

/** Slides up over the whole screen, with a way to close it. */
export function TarvoModal({ isVisible, closeModal, children }: Props) {
  const { colors } = useTheme();
  // Added to the header's height except on iOS: an inset of 24 gives 44 + 24 = 68, while an iPhone
  // has 64 whatever its inset.
  const { top } = useSafeAreaInsets();
  return (
    <Layer isShown={isVisible} animationType="slide" onBack={closeModal}>
      <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
        <View style={[styles.header, { height: IS_IOS ? 64 : 44 + top }]}>
          <TertiaryButtonVesk
            name="close-line-vesk"
            marginRight={HORIZONTAL_SCREEN_MARGIN_CURRENT}
            onPress={closeModal}
          />
        </View>
        {children}
      </View>
    </Layer>
  );
}

/**
 * `alignItems` puts the button at the foot of the header, so a larger inset moves it down instead
 * of covering it.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    marginTop: 16,
  },
});
