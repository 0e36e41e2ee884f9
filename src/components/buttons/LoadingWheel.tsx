import { useEffect, useRef } from 'react';
import { Animated, type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Spinner } from '@/components/loaders/Spinner';
import { PRIMARY_BOTTOM_HEIGHT } from '@/foundation/theme/sizes';

/** Side of the spinner, and the least room between it and the edge. */
const SPINNER = 24;
const ROOM = 4;

type Props = {
  label?: string;
  /** Width of the button that it takes the place of; 0 when it was never drawn. */
  from: number;
  color?: string;
  style: StyleProp<ViewStyle>;
};

/** A button closing into a circle around its spinner. */
export function LoadingWheel({ label, from, color, style }: Props) {
  const progress = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    Animated.timing(progress, { toValue: 1, duration: 200, useNativeDriver: false }).start();
  }, [progress]);

  const height = Number(StyleSheet.flatten(style).height);
  const to = height > SPINNER ? height : PRIMARY_BOTTOM_HEIGHT; // a low one closes into a pill
  const side = Math.min(SPINNER, height - 2 * ROOM);
  const width = progress.interpolate({ inputRange: [0, 1], outputRange: [from || to, to] });
  return (
    <Animated.View
      role="button"
      aria-label={label}
      aria-busy
      aria-disabled
      style={[style, styles.wheel, { width }]}
    >
      <Spinner loaderSize={{ width: side, height: side }} color={color} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ wheel: { minWidth: 0, paddingHorizontal: 0 } });
