import { FlashList, type FlashListRef, type ViewToken } from '@shopify/flash-list';
import { useImperativeHandle, useRef } from 'react';
import { SystemButtons } from '@/platform/systemButtons';
import type { RecyclingListProps } from './types';

/** Screens from the end of the list at which it is told that the end is near. */
const NEAR_END = 2;

/** Points to each side of the screen in which rows are drawn: a fling would outrun the kit's 250. */
const DRAWN_AHEAD = 800;

/** Of the list's height: who is no further from its end stays there. */
const AT_END = 0.1;
const FOLLOWING = { autoscrollToBottomThreshold: AT_END, animateAutoScrollToBottom: false };

/** A list of any length, which keeps no more rows than can be seen. */
export function RecyclingList<Item>({
  ref,
  data,
  keyExtractor,
  initialKey,
  followsEnd = false,
  followsStart = false,
  endsPage = false,
  estimatedItemSize: _,
  canBeBrief: __,
  ListFooterComponent,
  onVisibleChange,
  onScrollBy,
  ...list
}: RecyclingListProps<Item>) {
  const flashList = useRef<FlashListRef<Item>>(null);
  const offset = useRef(0);
  const isAtEnd = useRef(followsEnd);
  const indexOf = (key?: string) =>
    key === undefined ? -1 : data.findIndex((item) => keyExtractor(item) === key);
  const first = followsEnd ? data.length - 1 : indexOf(initialKey);
  // The list wants the same function for as long as it lives.
  const tell = useRef(onVisibleChange);
  tell.current = onVisibleChange;
  const onViewable = useRef(({ viewableItems }: { viewableItems: ViewToken<Item>[] }) =>
    tell.current?.(viewableItems.map(({ key }) => key)),
  ).current;

  useImperativeHandle(ref, () => ({
    scrollToKey(key) {
      const index = indexOf(key);
      if (index >= 0) flashList.current?.scrollToIndex({ index, animated: false });
    },
    scrollToTop: () => flashList.current?.scrollToOffset({ offset: 0, animated: false }),
    scrollToEnd: () => void flashList.current?.scrollToEnd({ animated: false }),
  }));

  return (
    <FlashList
      {...list}
      ref={flashList}
      data={data}
      keyExtractor={keyExtractor}
      ListFooterComponent={
        endsPage ? (
          <>
            {ListFooterComponent}
            <SystemButtons />
          </>
        ) : (
          ListFooterComponent
        )
      }
      initialScrollIndex={first > 0 ? first : undefined}
      maintainVisibleContentPosition={
        followsEnd ? FOLLOWING : { disabled: followsStart && offset.current <= 0 }
      }
      onStartReachedThreshold={NEAR_END}
      onEndReachedThreshold={NEAR_END}
      drawDistance={DRAWN_AHEAD}
      // The keyboard takes some of it.
      onLayout={() => {
        if (followsEnd && isAtEnd.current) flashList.current?.scrollToEnd({ animated: false });
      }}
      // The kit tells of an end once. When nothing came of that, the next fling asks again.
      onMomentumScrollEnd={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        const screens = (contentSize.height - contentOffset.y) / layoutMeasurement.height - 1;
        if (screens < NEAR_END) list.onEndReached?.();
        if (contentOffset.y / layoutMeasurement.height < NEAR_END) list.onStartReached?.();
      }}
      onViewableItemsChanged={onViewable}
      onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
        const below = contentSize.height - contentOffset.y - layoutMeasurement.height;
        isAtEnd.current = below <= AT_END * layoutMeasurement.height;
        onScrollBy?.(contentOffset.y - offset.current, contentOffset.y <= 0);
        offset.current = contentOffset.y;
      }}
    />
  );
}
