import type { PropsWithChildren } from 'react';
import { Modal, StyleSheet, View } from 'react-native';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { IS_IOS } from '@/foundation/constants';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = PropsWithChildren<{ isVisible: boolean; closeModal: () => void }>;

/** Slides up over the whole screen, with a way to close it. */
export function TarvoModal({ isVisible, closeModal, children }: Props) {
  const { colors } = useTheme();
  return (
    <Modal visible={isVisible} animationType="slide" onRequestClose={closeModal}>
      <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
        <View style={styles.header}>
          <TertiaryButtonVesk
            name="close-line-vesk"
            marginRight={HORIZONTAL_SCREEN_MARGIN_CURRENT}
            onPress={closeModal}
          />
        </View>
        {children}
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  header: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'flex-end',
    height: IS_IOS ? 64 : 44,
    marginTop: 16,
  },
});
