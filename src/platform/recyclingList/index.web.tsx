import {
  type CSSProperties,
  memo,
  type ReactElement,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Keyboard, ScrollView, StyleSheet, View } from 'react-native';
import { nodeOf } from '@/platform/nodeOf';
import { SystemButtons } from '@/platform/systemButtons';
import { ListPlace } from './listPlace';
import { RowDrawer } from './rowDrawer';
import type { RecyclingListProps } from './types';

/** Points of the rows that are drawn at once; the others follow frame by frame. */
const FIRST_SCREEN = 900;

/** Screens that a fling goes far past. So many rows are there before, brief ones at least. */
const FLING = 5;
/** Milliseconds until a list that is just drawn looks that far ahead. */
const PAUSE = 500;

/** Margins of two rows add up, as on phones. */
const WHOLE: CSSProperties = { display: 'flow-root' };

/** A row that isn't drawn whole keeps its height. */
const undrawn = (height: number): CSSProperties => ({ display: 'grid', minHeight: height });

type RowProps<Item> = {
  item: Item;
  renderItem: (row: { item: Item; isBrief?: boolean }) => ReactElement;
  drawer: RowDrawer;
  isFirst: boolean;
  canBeBrief: boolean;
  estimatedHeight: number;
};

const Row = memo(function Row<Item>(props: RowProps<Item>) {
  const { item, renderItem, drawer, isFirst, canBeBrief, estimatedHeight } = props;
  const box = useRef<HTMLDivElement>(null);
  const height = useRef(estimatedHeight);
  const [isDrawn, setIsDrawn] = useState(isFirst);

  useLayoutEffect(() => {
    const node = nodeOf(box.current);
    drawer.add(node, (isNear) => {
      if (!isNear) height.current = node.getBoundingClientRect().height;
      setIsDrawn(isNear);
    });
    return () => drawer.remove(node);
  }, [drawer]);

  return (
    <div ref={box} style={isDrawn ? WHOLE : undrawn(height.current)}>
      {isDrawn || canBeBrief ? renderItem({ item, isBrief: !isDrawn }) : null}
    </div>
  );
}) as <Item>(props: RowProps<Item>) => ReactElement;

/**
 * A list of any length, which draws no more rows than are near the screen. What changes above the
 * row that somebody reads never moves it.
 */
export function RecyclingList<Item>({
  ref,
  data,
  renderItem,
  keyExtractor,
  canBeBrief = false,
  estimatedItemSize = 80,
  initialKey,
  followsEnd = false,
  followsStart = false,
  endsPage = false,
  ListHeaderComponent,
  ListEmptyComponent,
  ListFooterComponent,
  onStartReached,
  onEndReached,
  onVisibleChange,
  onScrollBy,
  keyboardDismissMode,
  ...list
}: RecyclingListProps<Item>) {
  const scroller = useRef<ScrollView>(null);
  const rows = useRef<View>(null);
  const [place] = useState(() => new ListPlace());
  const [drawer] = useState(() => new RowDrawer(canBeBrief));
  const [firstIndex] = useState(() =>
    Math.max(
      0,
      initialKey === undefined ? 0 : data.findIndex((item) => keyExtractor(item) === initialKey),
    ),
  );
  const firstCount = Math.ceil(FIRST_SCREEN / estimatedItemSize);
  const isFirst = (index: number) =>
    followsEnd
      ? index >= data.length - firstCount
      : index >= firstIndex && index < firstIndex + firstCount;

  // Brief rows can't be seen yet. They come right after the first drawing, in place of holding it up.
  const [hasBegun, setHasBegun] = useState(false);
  useEffect(() => {
    const frame = requestAnimationFrame(() => setHasBegun(true));
    return () => cancelAnimationFrame(frame);
  }, []);
  if (canBeBrief) place.reach = FLING;
  place.tell = { onStartReached, onEndReached, onVisibleChange, onScrollBy };

  useLayoutEffect(() => {
    const root = nodeOf(scroller.current?.getScrollableNode());
    place.watch(root, nodeOf(rows.current), followsEnd ? 'end' : firstIndex);
    drawer.watch(root);
    return () => {
      place.stop();
      drawer.stop();
    };
  }, [place, drawer, firstIndex, followsEnd]);

  const keys = data.map(keyExtractor);
  useLayoutEffect(() => place.takeRows(keys, followsStart), [place, keys, followsStart]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each new list may end near the screen
  useEffect(() => {
    place.tellEnds();
    if (!canBeBrief) return;
    const timer = setTimeout(() => place.tellEnds(FLING), PAUSE);
    return () => clearTimeout(timer);
  }, [place, data, canBeBrief]);

  useImperativeHandle(ref, () => ({
    scrollToKey: (key) => place.scrollToKey(key),
    // Else the library would let it glide, and the list's hold on its place would stop it halfway.
    scrollToTop() {
      nodeOf(scroller.current?.getScrollableNode()).scrollTop = 0;
    },
    scrollToEnd: () => place.scrollToEnd(),
  }));

  return (
    <ScrollView
      {...list}
      ref={scroller}
      tabIndex={followsEnd ? 0 : undefined} // messages have nothing on them that takes the keyboard there
      // The library takes every scrolling for a drag: also that to the results of what is typed.
      onTouchMove={keyboardDismissMode === 'on-drag' ? Keyboard.dismiss : undefined}
      style={styles.list}
    >
      {ListHeaderComponent}
      <View ref={rows} style={styles.rows}>
        {data.map((item, index) => (
          <Row
            key={keys[index]}
            item={item}
            renderItem={renderItem}
            drawer={drawer}
            isFirst={isFirst(index)}
            canBeBrief={canBeBrief && hasBegun}
            estimatedHeight={estimatedItemSize}
          />
        ))}
      </View>
      {data.length === 0 ? ListEmptyComponent : null}
      {ListFooterComponent}
      {endsPage ? <SystemButtons /> : null}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  /** The list keeps its place itself: not every browser does, and none at the very top. */
  list: { overflowAnchor: 'none', outlineOffset: -2 } as object,
  /** A flexible box would be laid out whole for each row that is drawn. */
  rows: { display: 'block' } as object,
});
