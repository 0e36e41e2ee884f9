/*
 * Lets its children be dragged with React Native's own responder and an animated point. Both are
 * made once and kept in state, so rendering again disturbs no drag, and a later `minPointers`
 * changes nothing.
 */
import { useState } from 'react';
import { Animated, PanResponder, StyleSheet } from 'react-native';
import type { DraggableViewProps } from './types';

/** The phones' gesture and animation libraries would be a megabyte for this. */
export function DraggableView({
  style,
  initialPosition = { x: 0, y: 0 },
  minPointers = 1,
  children,
}: DraggableViewProps) {
  const [position] = useState(() => new Animated.ValueXY(initialPosition));
  const [drag] = useState(() =>
    PanResponder.create({
      // Asked in the capture phase, before the children, so a drag that begins on a button moves
      // the view, while a press without movement stays with the button.
      onMoveShouldSetPanResponderCapture: (_event, { numberActiveTouches }) =>
        numberActiveTouches >= minPointers,
      // Moves the way covered so far into the offset and sets the value to 0. `dx` and `dy` begin
      // at 0 with each drag, and without this the view would jump back.
      onPanResponderGrant: () => position.extractOffset(),
      onPanResponderMove: (_event, { dx, dy }) => position.setValue({ x: dx, y: dy }),
    }),
  );
  return (
    <Animated.View
      {...drag.panHandlers}
      style={[styles.view, { transform: position.getTranslateTransform() }, style]}
    >
      {children}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
