import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, Easing, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = { isExpanded: boolean; style?: StyleProp<ViewStyle>; children: ReactNode };

const motion = { duration: 300, easing: Easing.inOut(Easing.quad), useNativeDriver: false };

/** Folds its content open and shut. What is folded away keeps its state, and no keyboard gets there. */
export function CollapsableContainer({ isExpanded, style, children }: Props) {
  const [contentHeight, setContentHeight] = useState(0);
  const [isGone, setIsGone] = useState(!isExpanded);
  const height = useRef(new Animated.Value(0)).current;

  useEffect(() => {
    if (isExpanded) setIsGone(false);
    const toValue = isExpanded ? contentHeight : 0;
    const fold = Animated.timing(height, { toValue, ...motion });
    fold.start(({ finished }) => finished && setIsGone(!isExpanded));
    return () => fold.stop();
  }, [height, isExpanded, contentHeight]);

  return (
    <Animated.View style={[styles.window, { height }]}>
      <View
        onLayout={({ nativeEvent }) =>
          // What is gone measures nothing, and opens to the height that it had.
          nativeEvent.layout.height > 0 && setContentHeight(nativeEvent.layout.height)
        }
        style={[styles.content, style, isGone && !isExpanded && styles.gone]}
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
