import type { PropsWithChildren } from 'react';
import {
  KeyboardAvoidingView,
  Modal,
  type ModalProps,
  Pressable,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import { GlobalToast } from '@/components/overlays/GlobalToast';

type Props = PropsWithChildren<{
  isShown: boolean;
  /** What screen readers call it. */
  title?: string;
  animationType?: ModalProps['animationType'];
  /** The hardware back button, and Escape in a browser. */
  onBack: () => void;
  style?: StyleProp<ViewStyle>;
}>;

/** Darkens the whole window behind a card, and keeps the card clear of the keyboard. */
export const PopupLayer = ({
  isShown,
  title,
  animationType = 'fade',
  onBack,
  style,
  children,
}: Props) => (
  <Modal
    aria-label={title}
    visible={isShown}
    animationType={animationType}
    onRequestClose={onBack}
    transparent
    statusBarTranslucent
    navigationBarTranslucent
  >
    <KeyboardAvoidingView behavior="padding" style={[styles.layer, style]}>
      {children}
      <GlobalToast isInDialog />
    </KeyboardAvoidingView>
  </Modal>
);

/** Hears presses beside the card. Stands after it: a screen reader and the keyboard start there. */
export const Backdrop = ({ onPress }: { onPress?: (() => void) | null }) => (
  <Pressable
    testID="popup-backdrop"
    accessible={false}
    aria-hidden
    tabIndex={-1}
    onPress={onPress}
    style={styles.backdrop}
  />
);

const styles = StyleSheet.create({
  layer: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(0, 0, 0, 0.3)',
  },
  backdrop: { ...StyleSheet.absoluteFill, zIndex: 0 },
});
