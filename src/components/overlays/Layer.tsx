import { type PropsWithChildren, useEffect, useState } from 'react';
import {
  KeyboardAvoidingView,
  // biome-ignore lint/style/noRestrictedImports: this is the one place that may
  Modal,
  type ModalProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { GlobalToast } from '@/components/overlays/GlobalToast';
import { type Importance, InLayer, useIsChanging, useTurn } from '@/components/overlays/layers';
import { IS_IOS } from '@/foundation/constants';
import { isLessMotionWished } from '@/platform/lessMotion';

type Props = PropsWithChildren<{
  isShown?: boolean;
  importance?: Importance;
  /** What screen readers call it. */
  title?: string;
  animationType?: ModalProps['animationType'];
  /** Milliseconds that it still takes to go once it isn't shown any more. */
  exit?: number;
  /** The hardware back button, and Escape in a browser. */
  onBack?: () => void;
  /** It has come. */
  onShow?: () => void;
  supportedOrientations?: ModalProps['supportedOrientations'];
  style?: StyleProp<ViewStyle>;
}>;

/** Takes the taps that were meant for what has just come or gone. */
export const TapShield = () =>
  useIsChanging() ? <View collapsable={false} style={styles.shield} /> : null;

/**
 * Lies over the whole app, clear of the keyboard. All that does so goes through here, since only one
 * does at a time: see `layers.ts`.
 */
export function Layer({
  isShown = true,
  importance = 'dialog',
  title,
  animationType = 'fade',
  exit,
  onBack = () => {},
  onShow,
  supportedOrientations = ['portrait', 'portrait-upside-down', 'landscape'],
  style,
  children,
}: Props) {
  const hasTurn = useTurn(isShown, importance, exit);
  const [hasCome, setHasCome] = useState(false);
  useEffect(() => {
    if (!hasTurn) setHasCome(false);
  }, [hasTurn]);
  return (
    <Modal
      aria-label={title}
      visible={hasTurn}
      // An iPhone opens nothing else, not even its camera, while a modal fades out.
      animationType={(IS_IOS && hasCome) || isLessMotionWished() ? 'none' : animationType}
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      supportedOrientations={supportedOrientations}
      onRequestClose={onBack}
      onShow={() => {
        setHasCome(true);
        onShow?.();
      }}
    >
      <InLayer value={true}>
        <KeyboardAvoidingView behavior="padding" style={[styles.page, style]}>
          {children}
          <GlobalToast isInDialog />
        </KeyboardAvoidingView>
        <TapShield />
      </InLayer>
    </Modal>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  shield: { ...StyleSheet.absoluteFill, zIndex: 300 },
});
