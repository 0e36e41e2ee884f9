/*
 * Draws the ring from two stacked circles, a faint full one and an arc that a CSS animation turns.
 */
import { View, type ViewStyle } from 'react-native';
import type { BusyRingProps } from './types';

const turning = {
  animationKeyframes: { to: { transform: 'rotate(1turn)' } },
  animationDuration: '0.9s',
  animationTimingFunction: 'linear',
  animationIterationCount: 'infinite',
} as ViewStyle;

/** The same ring as in `public/index.html`, which turns until the app is there. */
export function BusyRing({ size, color, label }: BusyRingProps) {
  // At size 40 the circles are 34 wide with a line of 3. Below about 27 the line stays at 2.
  const ring: ViewStyle = {
    width: 0.85 * size,
    height: 0.85 * size,
    borderWidth: Math.max(2, 0.075 * size),
    borderRadius: size,
    borderColor: color,
  };
  return (
    <View role="progressbar" aria-label={label}>
      <View style={[ring, { opacity: 0.18 }]} />
      <View
        style={[
          ring,
          turning,
          { position: 'absolute', borderColor: 'transparent', borderTopColor: color },
        ]}
      />
    </View>
  );
}
