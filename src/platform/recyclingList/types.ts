import type { ReactElement, Ref } from 'react';
import type { ScrollViewProps, StyleProp, ViewStyle } from 'react-native';

export type RecyclingListHandle = {
  /** Brings a row to the top of the list, at once. Nothing where there is none with this key. */
  scrollToKey(key: string): void;
  scrollToTop(): void;
  scrollToEnd(): void;
};

export type RecyclingListProps<Item> = Pick<
  ScrollViewProps,
  'keyboardShouldPersistTaps' | 'keyboardDismissMode' | 'refreshControl'
> & {
  ref?: Ref<RecyclingListHandle>;
  data: Item[];
  /** The same function as before: the rows of the same items are not drawn anew then. */
  renderItem: (row: { item: Item; isBrief?: boolean }) => ReactElement;
  /** `renderItem` draws a brief row, with no more than can be read of it, in no time. */
  canBeBrief?: boolean;
  /** Of each row its own, and the same for as long as it stands for the same thing. */
  keyExtractor: (item: Item) => string;
  /** Points, of a common row: where it is about right, nothing has to be moved later. */
  estimatedItemSize?: number;
  /** The row at the top when the list is first drawn. */
  initialKey?: string;
  /** The last row is seen first, and new ones below it come into sight while it is, as in a chat. */
  followsEnd?: boolean;
  /** New rows above the first come into sight while it is, as in an inbox. */
  followsStart?: boolean;
  /** Nothing stands below the list, so its last row keeps clear of the system's buttons. */
  endsPage?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  ListHeaderComponent?: ReactElement | null;
  /** Takes the place of the rows while there are none. */
  ListEmptyComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
  /** The first and the last row are two screens away, or less; told again for each new list. */
  onStartReached?: () => void;
  onEndReached?: () => void;
  /** Somebody has scrolled so many points down, or up where they are below 0. */
  onScrollBy?: (distance: number, isAtTop: boolean) => void;
  /** The rows in sight, whenever they change. */
  onVisibleChange?: (keys: string[]) => void;
};
