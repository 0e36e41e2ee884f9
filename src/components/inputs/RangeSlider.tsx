/*
 * Turns drags, keys and screen reader actions into a new range. Each of them ends in `move`, which
 * counts in places, the steps from 0, keeps the handles in order and tells the caller through
 * `onChange`; the slider then draws the `value` that comes back. A drag runs from `take` through
 * `pull` to `letGo`: `take` stores the starting point and places in a ref, and `pull` reckons each
 * move from there.
 */
import { useRef, useState } from 'react';
import { type GestureResponderEvent, StyleSheet, View, type ViewStyle } from 'react-native';
import { OFF_WHITE_400 } from '@/foundation/theme/colors';
import { BUTTON_HEIGHT } from '@/foundation/theme/sizes';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

type Range = [start: number, end: number];
type Handle = 0 | 1;

type Props = {
  value: Range;
  /** Both handles go from 0 to here. The last step may be a shorter one. */
  maximum: number;
  step: number;
  /** Between the middles of the outermost places of the handles. */
  width: number;
  /** What screen readers call the two handles. */
  labels: [start: string, end: string];
  /** What they say for a value. */
  describe: (value: number) => string;
  onChange: (value: Range) => void;
  /** A handle is taken: the page around it should stand still until it is let go. */
  onHold?: () => void;
  onRelease?: () => void;
};

const SIZE = 20;
/**
 * Places to go for a key. `move` cuts the infinite ones to the outermost place that the handle may
 * have.
 */
const KEYS: Record<string, number> = {
  ArrowLeft: -1,
  ArrowDown: -1,
  ArrowRight: 1,
  ArrowUp: 1,
  Home: -Infinity,
  End: Infinity,
};
const ACTIONS = [{ name: 'decrement' }, { name: 'increment' }];

/** Chooses a part of a scale by two handles, which always stay a step apart. */
export function RangeSlider({
  value,
  maximum,
  step,
  width,
  labels,
  describe,
  onChange,
  onHold,
  onRelease,
}: Props) {
  const { backgroundSkinColor, mainTextColor, mainTitleColor } = useTheme().colors;
  const mainColor = useMainColorOn('backgroundSkinColor');
  const [held, setHeld] = useState<Handle>();
  // In a ref because a change to it needs no new drawing. `places` are those at the start of the
  // drag, not the current ones.
  const drag = useRef({ from: 0, places: [0, 0] });

  // Rounded up so that a shorter last step has a place of its own: 1439 by 30 gives 47.97, so 48.
  const lastPlace = Math.ceil(maximum / step);
  const places = value.map((each) => Math.round(each / step));
  const offsetOf = (each: number) => (each / maximum) * width;

  function move(handle: Handle, to: number) {
    // The limit is one place short of the other handle: with 600 to 900 in steps of 30, the start
    // stops at place 29, which is 870.
    const [least, most] = handle === 0 ? [0, places[1] - 1] : [places[0] + 1, lastPlace];
    const place = Math.max(least, Math.min(most, to));
    // A finger sends many moves within one place; the caller hears of changes alone.
    if (place === places[handle]) return;
    // With a maximum of 1439 and steps of 30, place 48 would be 1440.
    const chosen = Math.min(place * step, maximum);
    onChange(handle === 0 ? [chosen, value[1]] : [value[0], chosen]);
  }

  function take(handle: Handle, { nativeEvent }: GestureResponderEvent) {
    drag.current = { from: nativeEvent.pageX, places };
    setHeld(handle);
    onHold?.();
    return true; // Android's lists scroll on otherwise
  }

  function pull({ nativeEvent }: GestureResponderEvent) {
    const { from, places: before } = drag.current;
    // Measured from the start of the drag, not from the last move, so that rounding doesn't add
    // up.
    const way = nativeEvent.pageX - from;
    if (held === undefined || way === 0) return;
    // Of two that lie on each other, the finger means the one that can go its way.
    const isFirstMove = places[0] === before[0] && places[1] === before[1];
    // Handles overlap when their middles are closer than one is wide: with 1439 on 287.8 points,
    // 1410 and 1439 lie 5.8 apart, less than 20.
    const overlap = offsetOf(value[1]) - offsetOf(value[0]) < SIZE;
    // While the range is still as it was at the start, the direction decides: left means the
    // start, right the end. After that `held` stays in charge.
    const handle = isFirstMove && overlap ? (way < 0 ? 0 : 1) : held;
    if (handle !== held) setHeld(handle);
    // With 1439 in steps of 30 on 287.8 points, a way of 20 points is 3.33 steps, so three places
    // from where the handle began.
    move(handle, before[handle] + Math.round((way / width) * (maximum / step)));
  }

  // Runs when the gesture is taken away too, so that a page held still by `onHold` doesn't stay
  // that way.
  function letGo() {
    setHeld(undefined);
    onRelease?.();
  }

  // `left` puts the middle of the touch area at half a `BUTTON_HEIGHT` plus the offset, so it
  // shares its origin with the track and the marks.
  const handleFor = (handle: Handle) => (
    <View
      key={handle}
      accessible
      tabIndex={0}
      role="slider"
      aria-label={labels[handle]}
      aria-valuemin={0}
      aria-valuemax={maximum}
      aria-valuenow={value[handle]}
      aria-valuetext={describe(value[handle])}
      accessibilityActions={ACTIONS}
      onAccessibilityAction={({ nativeEvent }) =>
        move(handle, places[handle] + (nativeEvent.actionName === 'increment' ? 1 : -1))
      }
      onStartShouldSetResponder={() => true}
      onResponderTerminationRequest={() => false}
      onResponderGrant={(event) => take(handle, event)}
      onResponderMove={pull}
      onResponderRelease={letGo}
      onResponderTerminate={letGo}
      {...movedByKeys((by) => move(handle, places[handle] + by))}
      style={[styles.reach, { left: offsetOf(value[handle]), outlineColor: mainTitleColor }]}
    >
      <View
        style={[
          styles.handle,
          { backgroundColor: mainColor, boxShadow: `0 0 0 2px ${backgroundSkinColor}` },
          held === handle && styles.held,
        ]}
      />
    </View>
  );

  const [start, end] = value.map(offsetOf);
  return (
    <View style={[styles.slider, { width: width + BUTTON_HEIGHT }]}>
      <View style={[styles.marks, { width }]}>
        {Array.from({ length: lastPlace + 1 }, (_, place) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: a mark is its place
          <View key={place} style={[styles.mark, { backgroundColor: mainTextColor }]} />
        ))}
      </View>
      <View style={[styles.track, { width, backgroundColor: mainTextColor, opacity: 0.2 }]} />
      <View
        style={[
          styles.track,
          { marginLeft: start, width: end - start, backgroundColor: mainColor },
        ]}
      />
      {handleFor(0)}
      {handleFor(1)}
    </View>
  );
}

const movedByKeys = (move: (by: number) => void) => ({
  onKeyDown(event: { key: string; preventDefault(): void }) {
    const by = KEYS[event.key];
    // Other keys, such as Tab, keep what the browser does with them.
    if (!by) return;
    event.preventDefault(); // the page would scroll
    move(by);
  },
});

const middle = (height: number) => (BUTTON_HEIGHT - height) / 2;

const styles = StyleSheet.create({
  /** As much wider than its scale as a fingertip reaches beyond the ends. */
  slider: { height: BUTTON_HEIGHT, marginHorizontal: -BUTTON_HEIGHT / 2 },
  marks: {
    position: 'absolute',
    top: BUTTON_HEIGHT / 2 + 8,
    left: BUTTON_HEIGHT / 2,
    flexDirection: 'row',
    justifyContent: 'space-between',
    opacity: 0.4,
  },
  mark: { width: 1, height: 4 },
  track: {
    position: 'absolute',
    top: middle(4),
    left: BUTTON_HEIGHT / 2,
    height: 4,
    borderRadius: 2,
  },
  reach: {
    position: 'absolute',
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_HEIGHT,
    height: BUTTON_HEIGHT,
    borderRadius: BUTTON_HEIGHT / 2,
    outlineOffset: -6,
    cursor: 'pointer',
    touchAction: 'none',
    userSelect: 'none',
  } as ViewStyle,
  handle: { width: SIZE, height: SIZE, borderRadius: SIZE / 2 },
  held: {
    width: SIZE + 4,
    height: SIZE + 4,
    borderRadius: SIZE / 2 + 2,
    borderWidth: 3,
    borderColor: OFF_WHITE_400,
  },
});
