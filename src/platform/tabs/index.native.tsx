/*
 * Builds the phone's tabs on React Navigation's bottom tab navigator and slides views with React
 * Native's own animations. `TabRoute` and `TabNavigator` come from the same `Tab`, since a
 * navigator takes only its own kind of screen.
 */
import {
  type BottomTabNavigationOptions,
  createBottomTabNavigator,
} from '@react-navigation/bottom-tabs';
import { useEffect, useRef } from 'react';
import { Animated } from 'react-native';
import type { SlidingViewProps, TabNavigatorProps } from './types';

const Tab = createBottomTabNavigator();

export const TabRoute = Tab.Screen;

/**
 * Halfway out to the right, at a progress of 0.5, a tab stands 25 points from its place.
 */
const slide: BottomTabNavigationOptions['sceneStyleInterpolator'] = ({ current }) => {
  const translateX = current.progress.interpolate({
    inputRange: [-1, 0, 1],
    outputRange: [-50, 0, 50],
  });
  return { sceneStyle: { transform: [{ translateX }] } };
};

export const TabNavigator = ({
  fades,
  backgroundColor,
  renderBar,
  children,
}: TabNavigatorProps) => (
  <Tab.Navigator
    tabBar={renderBar}
    screenOptions={{
      animation: 'shift', // fades by itself
      ...(!fades && { sceneStyleInterpolator: slide }),
      sceneStyle: { backgroundColor },
    }}
  >
    {children}
  </Tab.Navigator>
);

export function SlidingView({ x, duration, style }: SlidingViewProps) {
  const translateX = useRef(new Animated.Value(0)).current;
  useEffect(() => {
    // The value outlives each render, so a new `x` slides on from wherever the view is; the first
    // one slides from 0.
    Animated.timing(translateX, { toValue: x, duration, useNativeDriver: true }).start();
  }, [translateX, x, duration]);
  return <Animated.View style={[style, { transform: [{ translateX }] }]} />;
}
