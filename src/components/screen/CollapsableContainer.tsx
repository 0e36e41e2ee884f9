import { type ReactNode, useEffect, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  isExpanded: boolean;
  /** Its height, held by a screen that draws it anew now and then. */
  height?: Animated.Value;
  /** Milliseconds. */
  duration?: number;
  /** It also pales as it folds. */
  fades?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

const motion = { easing: Easing.inOut(Easing.quad), useNativeDriver: false };

/**
 * Folds its content open and shut. What is folded away keeps its state, and no keyboard gets there.
 * While it moves nothing can be pressed: a finger would land on the row beside the one it meant.
 */
export function CollapsableContainer({
  isExpanded,
  height: heldHeight,
  duration = 300,
  fades = false,
  style,
  children,
}: Props) {
  const [contentHeight, setContentHeight] = useState(0);
  /** What it last came to rest as. */
  const [isOpen, setIsOpen] = useState(isExpanded);
  const [height] = useState(() => heldHeight ?? new Animated.Value(0));

  useEffect(() => {
    if (isExpanded && contentHeight === 0) return; // not measured yet
    const toValue = isExpanded ? contentHeight : 0;
    const fold = Animated.timing(height, { toValue, duration, ...motion });
    fold.start(({ finished }) => finished && setIsOpen(isExpanded));
    return () => fold.stop();
  }, [height, isExpanded, contentHeight, duration]);

  const opacity = fades ? Animated.divide(height, contentHeight || 1) : undefined;

  return (
    <Animated.View
      style={[
        styles.window,
        { height, opacity, pointerEvents: isOpen === isExpanded ? 'auto' : 'none' },
      ]}
    >
      <View
        onLayout={({ nativeEvent }) =>
          // What is gone measures nothing, and opens to the height that it had.
          nativeEvent.layout.height > 0 && setContentHeight(nativeEvent.layout.height)
        }
        style={[styles.content, style, !isOpen && !isExpanded && styles.gone]}
      >
        {children}
      </View>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  window: { width: '100%', overflow: 'hidden' },
  content: { position: 'absolute', width: '100%' },
  gone: { display: 'none' },
});
