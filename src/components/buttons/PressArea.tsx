import type { ReactNode, Ref } from 'react';
import {
  type GestureResponderEvent,
  type Insets,
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { useTheme } from '@/foundation/theme/useTheme';

type Render<Result> = Result | ((state: { pressed: boolean }) => Result);

export type PressAreaProps = Omit<PressableProps, 'children' | 'hitSlop' | 'style'> & {
  /** How far a touch may miss what is drawn, so that small buttons suit a fingertip (44). */
  hitSlop?: Insets;
  style?: Render<StyleProp<ViewStyle>>;
  children?: Render<ReactNode>;
  ref?: Ref<View>;
};

/** What every button is made of: a role, room for a fingertip, a ring while the keyboard is on it. */
export function PressArea({ hitSlop, style, children, ...pressable }: PressAreaProps) {
  const { colors, colorMode } = useTheme();
  const { role = 'button', disabled, onPress } = pressable;
  const isOff = disabled && !pressable['aria-busy'];
  return (
    <Pressable
      hitSlop={hitSlop}
      {...(chosenBySpace.test(role) && !disabled && onPress && pressedBySpace(onPress))}
      {...pressable}
      role={role}
      style={(state) => [
        styles.area,
        { outlineColor: colors.mainTitleColor },
        isOff && colorMode === 'dark' && styles.dimmed,
        typeof style === 'function' ? style(state) : style,
      ]}
    >
      {(state) => (
        <>
          {hitSlop ? <View style={[styles.reach, beyond(hitSlop)]} /> : null}
          {typeof children === 'function' ? children(state) : children}
        </>
      )}
    </Pressable>
  );
}

/** In browsers, the space bar by itself presses only buttons. */
const chosenBySpace = /checkbox|radio|tab/;
const pressedBySpace = (press: (event: GestureResponderEvent) => void) => ({
  onKeyDown(event: GestureResponderEvent & { key: string }) {
    if (event.key !== ' ') return;
    event.preventDefault();
    press(event);
  },
});

/** Browsers know no hit slop: there, this clear view takes the touches. */
const beyond = ({ top = 0, right = 0, bottom = 0, left = 0 }: Insets) => ({
  top: -top,
  right: -right,
  bottom: -bottom,
  left: -left,
});

const styles = StyleSheet.create({
  area: { outlineOffset: 2, userSelect: 'none' },
  reach: { position: 'absolute' },
  /** The greys of buttons that are off would glare on dark. */
  dimmed: { opacity: 0.4 },
});
