import { memo, type ReactNode, useEffect, useRef, useState } from 'react';
import {
  Animated,
  PanResponder,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { Layer } from '@/components/overlays/Layer';
import { startChange } from '@/components/overlays/layers';
import { Backdrop } from '@/components/overlays/PopupLayer';
import { useLatest } from '@/foundation/hooks/useLatest';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { OFF_WHITE_500 } from '@/foundation/theme/colors';
import { SMOOTH } from '@/foundation/theme/motion';
import { drawnShadow } from '@/foundation/theme/shadow';
import { BASIC_SHADOW_STYLES_CURRENT, MEDIUM_BORDER, WIDEST_APP } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  /** The owner's wish. The sheet also closes by itself, and tells so by `onDecline`. */
  visible: boolean;
  onDecline?: () => void;
  component: ReactNode | ((sheet: { animateHide: () => void }) => ReactNode);
  /** Above the system's buttons. A third of the screen when left out. */
  height?: number;
  /** Lets a finger drag the sheet down. */
  hasPan?: boolean;
  /** Milliseconds. */
  animationDuration?: number;
  /** What screen readers call the sheet. */
  title?: string;
  style?: StyleProp<ViewStyle>;
  /** Of what a finger drags it by. */
  handleStyle?: StyleProp<ViewStyle>;
};

/** Stays as it was while the sheet slides away: the owner may have cleared it already. */
const Content = memo(
  ({ children }: { isLeaving: boolean; children: ReactNode }) => children,
  (_, { isLeaving }) => isLeaving,
);

/** A sheet that comes up from the bottom of the screen. */
export function BottomActionMenu({
  visible,
  onDecline,
  component,
  height,
  hasPan = false,
  animationDuration = 250,
  title,
  style,
  handleStyle,
}: Props) {
  const { colors } = useTheme();
  const { SCREEN_HEIGHT } = useOrientationChange();
  const { top, left, right, bottom: paddingBottom } = useSafeAreaInsets();
  const sheetHeight = (height ?? SCREEN_HEIGHT / 3) + paddingBottom;
  const [isShown, setIsShown] = useState(false);
  /** How much of the sheet is up: from 0 to 1. */
  const progress = useRef(new Animated.Value(0)).current;
  /** How far a finger holds it down. */
  const drag = useRef(new Animated.Value(0)).current;
  const isLeaving = useRef(false);

  const slide = (toValue: number) =>
    Animated.timing(progress, { toValue, duration: animationDuration, ...SMOOTH });
  function animateShow() {
    isLeaving.current = false;
    slide(1).start();
  }
  function animateHide() {
    if (isLeaving.current) return;
    isLeaving.current = true;
    startChange(animationDuration); // else the next row would slide under the finger
    // Also ends when something else takes the sheet's place before it is down.
    slide(0).start(() => {
      if (!isLeaving.current) return;
      isLeaving.current = false;
      progress.setValue(0);
      drag.setValue(0);
      setIsShown(false);
      onDecline?.();
    });
  }

  const follow = useLatest(() => {
    if (!isShown) setIsShown(visible);
    else if (visible) animateShow();
    else animateHide();
  });
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a new wish moves the sheet
  useEffect(() => follow.current(), [visible, follow]);

  const release = useLatest((distance: number) => {
    if (distance > SCREEN_HEIGHT / 8) animateHide();
    else Animated.spring(drag, { toValue: 0, bounciness: 0, ...SMOOTH }).start();
  });
  const [pan] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: (_, { dy }) => dy > 0 && drag.setValue(dy),
      onPanResponderRelease: (_, { dy }) => release.current(dy),
      onPanResponderTerminate: () => release.current(0),
    }),
  );

  const lowered = progress.interpolate({ inputRange: [0, 1], outputRange: [sheetHeight, 0] });
  return (
    <Layer
      title={title}
      isShown={isShown}
      animationType="none"
      exit={100} // it has slid away before
      onBack={animateHide}
      onShow={animateShow}
      style={[styles.layer, { paddingTop: top, paddingLeft: left, paddingRight: right }]}
    >
      <Animated.View
        {...(hasPan && pan.panHandlers)}
        style={[
          styles.sheet,
          { height: sheetHeight, paddingBottom, backgroundColor: colors.backgroundCardsColor },
          hasPan && styles.draggable,
          style,
          { transform: [{ translateY: Animated.add(lowered, drag) }] },
        ]}
      >
        {hasPan ? <View style={[styles.handle, handleStyle]} /> : null}
        <View style={styles.content}>
          <Content isLeaving={!visible}>
            {typeof component === 'function' ? component({ animateHide }) : component}
          </Content>
        </View>
      </Animated.View>
      <Animated.View style={[styles.backdrop, { opacity: progress }]}>
        <Backdrop testID="sheet-backdrop" onPress={animateHide} />
      </Animated.View>
    </Layer>
  );
}

const styles = StyleSheet.create({
  layer: { justifyContent: 'flex-end' },
  sheet: {
    ...MEDIUM_BORDER,
    ...drawnShadow(BASIC_SHADOW_STYLES_CURRENT),
    zIndex: 1,
    flexShrink: 1, // above a keyboard
    alignSelf: 'center',
    width: '100%',
    maxWidth: WIDEST_APP,
    borderBottomLeftRadius: 0,
    borderBottomRightRadius: 0,
  },
  /** Else a browser scrolls the page or marks its texts by the same move. */
  draggable: { touchAction: 'none', userSelect: 'none' } as ViewStyle,
  handle: {
    alignSelf: 'center',
    width: 70,
    height: 6,
    marginVertical: 5,
    borderRadius: 6,
    backgroundColor: OFF_WHITE_500,
  },
  content: { flex: 1 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.3)' },
});
