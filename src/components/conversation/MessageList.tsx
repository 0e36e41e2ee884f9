import { type ReactElement, type Ref, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { RecyclingList } from '@/platform/recyclingList';
import type { RecyclingListHandle } from '@/platform/recyclingList/types';

type Props<One> = {
  /** To be called with `scrollToEnd` when the person sends something. */
  ref?: Ref<RecyclingListHandle>;
  /** The newest first. */
  messages: One[];
  /** Of each message its own, and the same for as long as it is there. */
  keyExtractor: (message: One) => string;
  /** The same function as before: the messages are not drawn anew then. */
  renderItem: (row: { item: One }) => ReactElement;
  /**
   * The oldest of these messages is near the screen. Told again for each new list, so the caller
   * minds a request that is under way, and the beginning of the conversation.
   */
  onOldestNear?: () => void;
  /** Above the oldest message. */
  header?: ReactElement | null;
};

/** How many messages a conversation begins with, however long it is, and how many join at a time. */
const FIRST = 40;
const MORE = 100;

/**
 * A conversation: the newest message is the lowest, and stays in sight until somebody scrolls up.
 * A short one begins at the top.
 */
export function MessageList<One>({
  ref,
  messages,
  keyExtractor,
  renderItem,
  onOldestNear,
  header,
}: Props<One>) {
  const [oldest, setOldest] = useState<string>();
  // The same list as before, unless it has changed: each new one is asked whether it is at its end.
  const shown = useMemo(() => {
    const found =
      oldest === undefined ? -1 : messages.findIndex((one) => keyExtractor(one) === oldest);
    return messages.slice(0, found < 0 ? FIRST : found + 1).reverse();
  }, [messages, keyExtractor, oldest]);

  function showOlder() {
    const next = messages[Math.min(shown.length + MORE, messages.length) - 1];
    if (shown.length < messages.length) setOldest(keyExtractor(next));
    else onOldestNear?.();
  }

  return (
    <RecyclingList
      ref={ref}
      followsEnd
      data={shown}
      keyExtractor={keyExtractor}
      renderItem={renderItem}
      estimatedItemSize={64}
      onStartReached={showOlder}
      ListHeaderComponent={header}
      contentContainerStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({ content: { paddingBottom: 1.5 * VERTICAL_MARGIN_CURRENT } });
