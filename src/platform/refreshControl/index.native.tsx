/*
 * Draws React Native's own refresh control: iOS takes `tintColor`, Android `colors`, and `label`
 * and `icon` aren't handed on.
 */
import { RefreshControl as NativeControl } from 'react-native';
import type { RefreshControlProps } from './types';

export const RefreshControl = ({
  color,
  backgroundColor,
  label: _label,
  icon: _icon,
  ...control
}: RefreshControlProps) => (
  <NativeControl
    {...control}
    tintColor={color}
    colors={[color]}
    progressBackgroundColor={backgroundColor}
  />
);
