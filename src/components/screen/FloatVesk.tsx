/*
 * Takes its children out of the normal layout and raises them above their siblings; `style` is
 * merged last, so it can override `position` too.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

type Props = {
  position?: Pick<ViewStyle, 'top' | 'right' | 'bottom' | 'left'>;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Buttons that stand over a screen. */
export const FloatVesk = ({ position, style, children }: Props) => (
  <View style={[styles.layer, position, style]}>{children}</View>
);

const styles = StyleSheet.create({ layer: { position: 'absolute', zIndex: 1000 } });
