/*
 * Shows a picture that can be pinched, dragged and resized by the caller's buttons. createZoom
 * holds the animated scale and position together with plain variables that the gesture handlers
 * and both button functions share. Gestures write to the animated values directly, so the picture
 * moves without a React render. The component passes the pan handlers to the outer area, binds the
 * values to the inner view and exposes the two button functions through refZoom.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated, type NativeTouchEvent, PanResponder, StyleSheet } from 'react-native';
import { Picture } from '@/components/pictures/Picture';

export type Zoom = { zoomIn: () => void; zoomOut: () => void };

const IN = 1.4;
const OUT = 0.8;
/** Below this, the picture gets no smaller. */
const SMALLEST = 0.25;

/** Points between the two fingers. */
const spread = ([one, other]: NativeTouchEvent[]) =>
  Math.hypot(one.pageX - other.pageX, one.pageY - other.pageY);

/** What fingers and buttons do to a picture. Each gesture goes on from where the last one ended. */
function createZoom() {
  const scale = new Animated.Value(1);
  const place = new Animated.ValueXY();
  // The scale as a plain number, since an Animated.Value offers no synchronous public read. Change
  // the scale through show or springBack, or the next pinch or button press starts from a stale
  // size.
  let shown = 1;
  // Stays false until a pinch or zoomIn, so one finger on an untouched picture does not claim the
  // gesture.
  let canBeDragged = false;
  /** Where the pinch of this gesture began. */
  let from: { spread: number; scale: number } | undefined;

  function show(next: number) {
    shown = next;
    scale.setValue(next);
  }
  function springBack() {
    // The number jumps to 1 at once while the picture is still on its way; a gesture during the
    // spring therefore calculates from the final size.
    shown = 1;
    canBeDragged = false;
    const spring = { toValue: 1, useNativeDriver: false };
    Animated.parallel([
      Animated.spring(scale, spring),
      Animated.spring(place, { ...spring, toValue: { x: 0, y: 0 } }),
    ]).start();
  }
  function end() {
    // Folds the offset back into the value. Without it, a spring to 0, 0 would stop at the offset
    // instead of the middle.
    place.flattenOffset();
    if (from && shown < 1) springBack();
  }

  const { panHandlers } = PanResponder.create({
    onMoveShouldSetPanResponder: (_, { numberActiveTouches }) =>
      canBeDragged || numberActiveTouches > 1,
    onPanResponderGrant: () => {
      // Moves the position reached so far into the offset and sets the value to 0, because dx and
      // dy count from the start of each gesture.
      place.extractOffset();
      from = undefined;
    },
    onPanResponderMove: ({ nativeEvent: { touches } }, { dx, dy }) => {
      if (touches.length > 1) {
        // Set on the first move with two fingers and kept for the gesture. From scale 1.4 with
        // fingers 100 points apart, a spread of 150 gives 1.4 * 150 / 100 = 2.1.
        from ??= { spread: spread(touches), scale: shown };
        canBeDragged = true;
        show((from.scale * spread(touches)) / from.spread);
      }
      if (canBeDragged) place.setValue({ x: dx, y: dy });
    },
    onPanResponderRelease: end,
    onPanResponderTerminate: end,
  });

  return {
    scale,
    place,
    panHandlers,
    zoomIn() {
      canBeDragged = true;
      show(shown * IN);
    },
    zoomOut() {
      // The size is compared before the step, so the last step may end below the limit: from 1,
      // the seventh press goes from about 0.26 to 0.21, and the eighth does nothing.
      if (shown > SMALLEST) show(shown * OUT);
    },
  };
}

type Props = { uri: string; rotate?: string; refZoom: Ref<Zoom> };

/** A picture as large as its place, to be pinched and dragged. */
export function ImageWithZooming({ uri, rotate = '0deg', refZoom }: Props) {
  // createZoom is passed, not called, so React runs it once per mounted component and the values
  // and handlers survive later renders, including one with a new uri.
  const [{ scale, place, panHandlers, zoomIn, zoomOut }] = useState(createZoom);
  useImperativeHandle(refZoom, () => ({ zoomIn, zoomOut }), [zoomIn, zoomOut]);
  return (
    <Animated.View {...panHandlers} style={styles.area}>
      <Animated.View
        style={[
          styles.picture,
          {
            transform: [{ scale }, { translateX: place.x }, { translateY: place.y }, { rotate }],
          },
        ]}
      >
        <Picture source={uri} fit="contain" style={styles.picture} />
      </Animated.View>
    </Animated.View>
  );
}

/**
 * touchAction is a CSS property that keeps a browser from scrolling or zooming the page itself
 * here; the cast lets it past the React Native style types.
 */
const styles = StyleSheet.create({
  area: { flex: 1, touchAction: 'none' } as object,
  picture: { width: '100%', height: '100%' },
});
