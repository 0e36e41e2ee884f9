/*
 * Fills the screen with the theme's background colour and a centred spinner for as long as the
 * caller's flag is true. The empty close handler makes Android's back button do nothing, so
 * whoever sets the flag must also clear it.
 */
import { Modal, StyleSheet, View } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';
import { useTheme } from '@/foundation/theme/useTheme';

/** Holds the whole screen while a flow works. There is no way past it. */
export function OverAppLoader({ show }: { show: boolean }) {
  const { colors } = useTheme();
  return (
    <Modal
      visible={show}
      animationType="none"
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      onRequestClose={() => {}}
    >
      <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      </View>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
