import { NavigationContext } from '@react-navigation/native';
import {
  type PropsWithChildren,
  useCallback,
  useContext,
  useState,
  useSyncExternalStore,
} from 'react';
import {
  type GestureResponderEvent,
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
import { InLayer, useIsInFront, useUntouchable, type Wish } from '@/components/overlays/layers';
import { IS_IOS } from '@/foundation/constants';
import { isLessMotionWished } from '@/platform/lessMotion';

type Props = PropsWithChildren<{
  isShown?: boolean;
  /** What screen readers call it. */
  title?: string;
  animationType?: ModalProps['animationType'];
  /** The hardware back button, and Escape in a browser. */
  onBack?: () => void;
  /** It has come. */
  onShow?: () => void;
  supportedOrientations?: ModalProps['supportedOrientations'];
  style?: StyleProp<ViewStyle>;
}> &
  Partial<Wish>;

/** How far from the first a second tap may land. */
const REACH = 40;
let underFinger: ViewStyle = {};

/** For a view that all presses go through. */
export const notesPresses = {
  onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) {
    const side = 2 * REACH;
    underFinger = { left: pageX - REACH, top: pageY - REACH, width: side, height: side };
    return false;
  },
};

/** Takes the taps that were meant for what has just come or gone. */
export function TapShield() {
  const untouchable = useUntouchable();
  if (untouchable === 'nothing') return null;
  const place = untouchable === 'all' ? StyleSheet.absoluteFill : underFinger;
  return <View collapsable={false} style={[styles.shield, place]} />;
}

/** What a screen has opened goes and comes with it: a tapped push may lead to another one. */
function useIsScreenInFront() {
  const screen = useContext(NavigationContext);
  const subscribe = useCallback(
    (listener: () => void) => {
      const ends = [screen?.addListener('focus', listener), screen?.addListener('blur', listener)];
      return () => {
        for (const end of ends) end?.();
      };
    },
    [screen],
  );
  return useSyncExternalStore(subscribe, () => screen?.isFocused() ?? true);
}

/**
 * Lies over the whole app, clear of the keyboard. All that does so goes through here, since only one
 * does at a time: see `layers.ts`.
 */
export function Layer({
  isShown = true,
  importance = 'dialog',
  title,
  animationType = 'fade',
  entry,
  exit,
  onBack = () => {},
  onShow,
  supportedOrientations = ['portrait', 'portrait-upside-down', 'landscape'],
  style,
  children,
}: Props) {
  const isWanted = useIsScreenInFront() && isShown;
  const isInFront = useIsInFront(isWanted, { importance, entry, exit });
  const [hasCome, setHasCome] = useState(false);
  return (
    <Modal
      aria-label={title}
      visible={isInFront}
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
      onDismiss={() => setHasCome(false)}
    >
      <InLayer value={true}>
        <KeyboardAvoidingView behavior="padding" style={[styles.page, style]} {...notesPresses}>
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
  shield: { position: 'absolute', zIndex: 300 },
});
