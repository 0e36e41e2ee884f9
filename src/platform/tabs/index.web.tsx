import type { BottomTabBarProps } from '@react-navigation/bottom-tabs';
import {
  createNavigatorFactory,
  NavigationProvider,
  TabRouter,
  useNavigationBuilder,
} from '@react-navigation/native';
import { memo, type ReactElement, useLayoutEffect, useRef } from 'react';
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { isLessMotionWished } from '@/platform/lessMotion';
import { nodeOf } from '@/platform/nodeOf';
import type { TabRoute as Route, SlidingViewProps, TabNavigatorProps } from './types';

// The kit's own tab view takes the tabs that are left out of the page's layout. Each time, the
// browser then lays out the one that opens from scratch, and all that measures itself draws anew.

type Options = { header?: () => ReactElement; headerShown?: boolean };

type SceneProps = Pick<TabNavigatorProps, 'fades' | 'backgroundColor'> & {
  isOpen: boolean;
  /** -1 when the last tab lies to the right of this one. */
  side: number;
  // biome-ignore lint/suspicious/noExplicitAny: the kit's descriptor has no name for a web view
  descriptor: any;
};

const Scene = memo(
  function Scene({ isOpen, side, fades, backgroundColor, descriptor }: SceneProps) {
    const scene = useRef<View>(null);
    const { header, headerShown = true }: Options = descriptor.options;

    useLayoutEffect(() => {
      if (!isOpen || side === 0 || isLessMotionWished()) return;
      const from = { transform: `translateX(${50 * side}px)`, opacity: fades ? 0 : 1 };
      nodeOf(scene.current).animate([from, { transform: 'none', opacity: 1 }], {
        duration: 150,
        easing: 'ease-in-out',
      });
    }, [isOpen, side, fades]);

    return (
      <View
        ref={scene}
        aria-hidden={!isOpen}
        style={[styles.scene, { backgroundColor }, isOpen ? null : styles.left]}
      >
        {headerShown ? (
          <NavigationProvider route={descriptor.route} navigation={descriptor.navigation}>
            {header?.()}
          </NavigationProvider>
        ) : null}
        <View style={styles.page}>{descriptor.render()}</View>
      </View>
    );
  },
  (last, next) =>
    last.descriptor === next.descriptor &&
    last.isOpen === next.isOpen &&
    last.fades === next.fades &&
    last.backgroundColor === next.backgroundColor,
);

function Navigator({ children, renderBar, ...look }: TabNavigatorProps) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder(TabRouter, {
    children,
  });
  const opened = useRef(new Set<string>());
  const lastIndex = useRef(state.index);
  const side = Math.sign(state.index - lastIndex.current);
  opened.current.add(state.routes[state.index].key);
  useLayoutEffect(() => {
    lastIndex.current = state.index;
  });

  return (
    <NavigationContent>
      <View style={styles.page}>
        {state.routes.map(({ key }, index) =>
          opened.current.has(key) ? (
            <Scene
              key={key}
              {...look}
              isOpen={index === state.index}
              side={side}
              descriptor={descriptors[key]}
            />
          ) : null,
        )}
      </View>
      {renderBar({ state, navigation } as unknown as BottomTabBarProps)}
    </NavigationContent>
  );
}

const Tab = createNavigatorFactory(Navigator)();

export const TabNavigator = Tab.Navigator as typeof Navigator;
export const TabRoute = Tab.Screen as unknown as Route;

/** Moved by the browser alone: React Native's animations draw the page anew at each frame. */
export const SlidingView = ({ x, duration, style }: SlidingViewProps) => (
  <View
    style={[
      style,
      {
        transform: [{ translateX: x }],
        transitionProperty: 'transform',
        transitionDuration: `${duration}ms`,
      } as ViewStyle,
    ]}
  />
);

const styles = StyleSheet.create({
  page: { flex: 1 },
  scene: { ...StyleSheet.absoluteFill, contain: 'strict' } as ViewStyle,
  /** Keeps its place and layout, but neither the mouse nor the keyboard or a screen reader finds it. */
  left: { visibility: 'hidden', zIndex: -1 } as ViewStyle,
});
