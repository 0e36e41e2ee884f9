import type { FlashListProps } from '@shopify/flash-list';
import { Fragment, lazy, type ReactElement, type ReactNode, Suspense } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

type Props<Item> = Pick<
  FlashListProps<Item>,
  'contentContainerStyle' | 'keyboardShouldPersistTaps' | 'refreshControl' | 'onEndReached'
> & {
  data: Item[];
  renderItem: (row: { item: Item }) => ReactElement;
  keyExtractor: (item: Item) => string;
  /** Takes the place of the rows while there are none. */
  ListEmptyComponent?: ReactElement;
  ListFooterComponent?: ReactElement;
};

/** So few rows may as well all be there. */
const FEW = 8;

const LongList = lazy(async () => ({
  default: (await import('@shopify/flash-list')).FlashList,
})) as <Item>(props: FlashListProps<Item>) => ReactNode;

/** All rows that it is given are there, in sight or not. */
function ShortList<Item>(props: Props<Item>) {
  const { data, renderItem, keyExtractor, ListEmptyComponent, ListFooterComponent } = props;
  return (
    <ScrollView
      keyboardShouldPersistTaps={props.keyboardShouldPersistTaps}
      refreshControl={props.refreshControl}
      contentContainerStyle={props.contentContainerStyle}
    >
      {data.length === 0 ? ListEmptyComponent : null}
      {data.map((item) => (
        <Fragment key={keyExtractor(item)}>{renderItem({ item })}</Fragment>
      ))}
      {ListFooterComponent}
    </ScrollView>
  );
}

/**
 * A list of any length, which keeps no more rows than can be seen. Its code is fetched when a list
 * is first that long; until then its first rows stand in.
 */
export function RecyclingList<Item>(props: Props<Item>) {
  if (props.data.length <= FEW) return <ShortList {...props} />;
  return (
    <Suspense fallback={<ShortList {...props} data={props.data.slice(0, FEW)} />}>
      <LongList {...props} overrideProps={inBrowser} />
    </Suspense>
  );
}

const styles = StyleSheet.create({
  /** Else a browser takes the rows that come and go for a reason to scroll. */
  list: { overflowAnchor: 'none' } as object,
});
const inBrowser = { style: styles.list };
