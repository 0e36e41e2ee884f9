import type { BottomTabBarProps, BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import type { ComponentType, ReactElement, ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type TabBarInputs = Pick<BottomTabBarProps, 'state' | 'navigation'>;

/**
 * One tab at a time, over a bar. A tab is drawn when it is first opened and kept from then on. It
 * comes in from its side: 50 points in 150 ms.
 */
export type TabNavigatorProps = {
  /** Tabs fade while they come and go. */
  fades: boolean;
  backgroundColor: string;
  /** Doesn't change. */
  renderBar: (inputs: TabBarInputs) => ReactElement;
  /** Elements of `TabRoute`. */
  children: ReactNode;
};

export type TabRouteProps = {
  name: string;
  /** The header can be taken away and brought back by the route's `headerShown`. */
  options: Pick<BottomTabNavigationOptions, 'title' | 'header'>;
  children: () => ReactNode;
};

/** A view that slides to its place. */
export type SlidingViewProps = {
  /** Points from the left. */
  x: number;
  /** Milliseconds. */
  duration: number;
  style?: StyleProp<ViewStyle>;
};

export type TabRoute = ComponentType<TabRouteProps>;
