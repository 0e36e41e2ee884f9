import { useEffect, useRef } from 'react';
import { Animated, StyleSheet, type ViewStyle } from 'react-native';
import { GREY_700, SEPARATOR_COLOR_CURRENT } from '@/foundation/theme/colors';
import { SMOOTH } from '@/foundation/theme/motion';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { width: ViewStyle['width']; height: number; isRound?: boolean };

const BREATH = 700;
const PALE = 0.4;

/** A bar, or a disc, where a text or a picture is about to come. */
export function Shimmer({ width, height, isRound = false }: Props) {
  const isDark = useTheme().colorMode === 'dark';
  const opacity = useRef(new Animated.Value(1)).current;

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: BREATH, ...SMOOTH });
    const breathing = Animated.loop(Animated.sequence([fadeTo(PALE), fadeTo(1)]));
    breathing.start();
    return () => breathing.stop();
  }, [opacity]);

  const backgroundColor = isDark ? GREY_700 : SEPARATOR_COLOR_CURRENT;
  const shape = { width, height, borderRadius: isRound ? height / 2 : 4 };
  return <Animated.View aria-hidden style={[styles.bar, shape, { backgroundColor, opacity }]} />;
}

const styles = StyleSheet.create({ bar: { maxWidth: '100%' } });
