/*
 * Lets its children be dragged by a pan gesture. The place is a shared value, so the animated
 * style follows the fingers without rendering the component again. Nothing sets it back when a
 * drag ends, so the next one goes on from there.
 */
import { StyleSheet } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, { useAnimatedStyle, useSharedValue } from 'react-native-reanimated';
import type { DraggableViewProps } from './types';

export function DraggableView({
  style,
  initialPosition = { x: 0, y: 0 },
  minPointers = 1,
  children,
}: DraggableViewProps) {
  const position = useSharedValue(initialPosition);
  const start = useSharedValue(initialPosition);

  const drag = Gesture.Pan()
    .minPointers(minPointers)
    .onStart(() => {
      // The translation counts from the beginning of the gesture, not from the last update. A view
      // at x 40 that is dragged by 10 and then 15 stands at 50 and then 55; added to `position`
      // itself, it would land at 65.
      start.value = position.value;
    })
    .onUpdate(({ translationX, translationY }) => {
      position.value = { x: start.value.x + translationX, y: start.value.y + translationY };
    });
  const moved = useAnimatedStyle(() => ({
    transform: [{ translateX: position.value.x }, { translateY: position.value.y }],
  }));

  return (
    <GestureDetector gesture={drag}>
      <Animated.View style={[styles.view, moved, style]}>{children}</Animated.View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
