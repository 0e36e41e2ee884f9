import { type RefObject, useEffect, useLayoutEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { BusyRing } from '@/platform/busyRing';
import { nodeOf } from '@/platform/nodeOf';
import type { RefreshControlProps } from './types';

const SIZE = 40;
const TOP = 8;
/** Points that the disc has to come down before letting go refreshes. */
const FAR_ENOUGH = SIZE + 2 * TOP;
/** Milliseconds in which a mouse may get from the list to the disc beside it. */
const WAY = 500;
/** Milliseconds for which a mouse that scrolls on at the top of the list holds the disc down. */
const MOMENT = 1500;

/** Whether the window is wide enough for the disc to stand beside the list. */
const hasMargin = (frame: HTMLElement) => frame.getBoundingClientRect().left >= SIZE;

/** How far a finger pulls down the list that stands in a frame, and whether a mouse is over it. */
function usePull(onRefresh: () => void) {
  const frame = useRef<View>(null);
  const latest = useRef(onRefresh);
  latest.current = onRefresh;
  const [pulled, setPulled] = useState(0);
  const [isPointedAt, setIsPointedAt] = useState(false);

  useEffect(() => {
    const node = nodeOf(frame.current);
    const disc = node.firstElementChild as HTMLElement;
    const list = node.lastElementChild as HTMLElement;
    list.style.overscrollBehaviorY = 'contain'; // the browser's own pull reloads the page
    let from: number | null = null;
    let distance = 0;
    let leaving: ReturnType<typeof setTimeout>;
    const hideAfter = (delay: number) => {
      clearTimeout(leaving);
      leaving = setTimeout(setIsPointedAt, delay, false);
    };
    const pull = (to: number) => {
      distance = to;
      setPulled(to);
    };
    const listeners = {
      touchstart: ({ touches }: TouchEvent) => {
        from = list.scrollTop <= 0 && touches.length === 1 ? touches[0].clientY : null;
      },
      touchmove: ({ touches }: TouchEvent) => {
        if (from === null) return;
        if (list.scrollTop > 0) from = null;
        pull(from === null ? 0 : Math.min(Math.max(0, touches[0].clientY - from) / 2, 80));
      },
      touchend: () => {
        if (distance >= FAR_ENOUGH) latest.current();
        pull(0);
      },
      touchcancel: () => pull(0),
      pointermove: ({ pointerType, target }: PointerEvent) => {
        if (pointerType !== 'mouse') return;
        // Without a margin the disc would cover a row for whoever only passes.
        if (!hasMargin(node) && !disc.contains(target as Node)) return hideAfter(MOMENT);
        clearTimeout(leaving);
        setIsPointedAt(list.scrollTop <= 0);
      },
      wheel: ({ deltaY }: WheelEvent) => {
        if (deltaY >= 0 || list.scrollTop > 0) return;
        setIsPointedAt(true);
        hideAfter(MOMENT);
      },
      pointerleave: ({ target }: PointerEvent) => {
        if (target === node) hideAfter(WAY);
      },
      scroll: () => setIsPointedAt(false),
    };
    const entries = Object.entries(listeners) as [string, EventListener][];
    const how = { passive: true, capture: true }; // the list's own scrolling doesn't bubble
    for (const [type, listen] of entries) node.addEventListener(type, listen, how);
    return () => {
      clearTimeout(leaving);
      for (const [type, listen] of entries) node.removeEventListener(type, listen, how);
    };
  }, []);

  return { frame, pulled, isPointedAt };
}

/**
 * Puts the disc beside the column, where the window is wide enough, so that it covers no row. In
 * the browser's top layer nothing around the list cuts it off, and to the mouse it is still there.
 */
function useMargin(frame: RefObject<View | null>, isWanted: boolean) {
  const disc = useRef<View>(null);
  const [place, setPlace] = useState<object>();
  useLayoutEffect(() => {
    const node = nodeOf(disc.current);
    const column = nodeOf(frame.current);
    if (!isWanted) return;
    if (hasMargin(column) && node.showPopover) {
      const { left, top } = column.getBoundingClientRect();
      node.popover = 'manual';
      node.showPopover();
      setPlace({ position: 'fixed', inset: 'auto', left: left + TOP - SIZE, top: top + TOP });
    }
    return () => {
      node.popover = null;
      setPlace(undefined);
      // It would fade out in the middle of the list, where it is for a finger.
      for (const fading of node.getAnimations()) fading.finish();
    };
  }, [frame, isWanted]);
  return { disc, place };
}

/**
 * Pulling works as on a phone. The disc that comes down is a button too: it shows to the keyboard and
 * to a mouse at the top of the list, which has to scroll on where there is no room beside the list. A
 * screen reader finds it before the list.
 */
export function RefreshControl({
  refreshing,
  onRefresh,
  color,
  backgroundColor,
  label,
  icon,
  style,
  children,
}: RefreshControlProps) {
  const { frame, pulled, isPointedAt } = usePull(onRefresh);
  const [hasFocus, setHasFocus] = useState(false);
  const wasButton = useRef(false);
  const isButton = isPointedAt || hasFocus || (refreshing && wasButton.current); // it turns where it was pressed
  wasButton.current = isButton;
  const { disc, place } = useMargin(frame, isButton);
  const isShown = refreshing || isButton || pulled > 0;
  return (
    <View ref={frame} style={[style, styles.frame]}>
      <Pressable
        ref={disc}
        role="button"
        aria-label={label}
        aria-busy={refreshing}
        disabled={refreshing}
        onPress={onRefresh}
        onFocus={() => setHasFocus(nodeOf(disc.current).matches(':focus-visible'))} // not by a click
        onBlur={() => setHasFocus(false)}
        style={[
          styles.disc,
          {
            backgroundColor,
            outlineColor: color,
            opacity: isShown ? 1 : 0,
            pointerEvents: isButton && !refreshing ? 'auto' : 'none',
            transform: [
              { translateY: pulled && pulled - SIZE - TOP }, // it comes from above the list
              { rotate: `${pulled * 4}deg` },
            ],
          },
          isButton && (place ?? styles.aside),
          pulled === 0 && styles.settling,
        ]}
      >
        {refreshing ? <BusyRing size={24} color={color} label={label} /> : icon}
      </Pressable>
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  /** The list inside scrolls. */
  frame: { overflow: 'hidden' },
  disc: {
    position: 'absolute',
    top: TOP,
    alignSelf: 'center',
    zIndex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    boxShadow: '0 2px 8px rgba(0, 0, 0, 0.2)',
  },
  /** Away from the middle of the first row, and from the buttons that a list's title has on its right. */
  aside: { alignSelf: 'flex-start', left: TOP },
  settling: {
    transitionProperty: 'opacity, transform',
    transitionDuration: '200ms',
  } as object,
});
