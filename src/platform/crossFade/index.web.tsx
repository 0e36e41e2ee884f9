/*
 * Does the cross-fade with CSS animations alone. Both layers have the id in their key, so a new id
 * mounts new elements, and the same id leaves the running ones as they are.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { COMING, type CrossFadeProps, GOING, SMALLER } from './types';

/** A new element starts its animation, and the browser runs it beside the scripts. */
export const CrossFade = ({ id, before, children }: CrossFadeProps) => (
  <>
    {before ? (
      <View key={`before ${id}`} aria-hidden style={[styles.layer, styles.before]}>
        {before}
      </View>
    ) : null}
    <View key={id} style={[styles.layer, styles.now, before ? styles.later : null]}>
      {children}
    </View>
  </>
);

/**
 * Filling in both directions holds the first keyframe through the delay and the last one after the
 * end. Without it the children would show in full for 300 ms before they fade in, and the old
 * layer would come back at 800 ms.
 */
const styles = StyleSheet.create({
  layer: StyleSheet.absoluteFill,
  before: {
    pointerEvents: 'none',
    animationKeyframes: { from: { opacity: 1 }, to: { opacity: 0 } },
    animationDuration: `${GOING}ms`,
    animationFillMode: 'both',
  } as ViewStyle,
  now: {
    animationKeyframes: { from: { opacity: 0, transform: `scale(${SMALLER})` } },
    animationDuration: `${COMING}ms`,
    animationFillMode: 'both',
  } as ViewStyle,
  later: { animationDelay: `${COMING}ms` } as ViewStyle,
});
