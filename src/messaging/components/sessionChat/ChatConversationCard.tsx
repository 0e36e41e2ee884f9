/*
 * Draws the title of a channel with its unread count, and below it either the latest message or an
 * invitation to write the first. Presses from both kinds of card run through one limited function,
 * which opens the whole channel when called without a thread and that thread when given a message
 * id. The screens themselves are opened by the native chat module.
 */
import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChatManagerNativeModule } from '@/chatModule/actions';
import { Text } from '@/components/text/Text';
import { useLatest } from '@/foundation/hooks/useLatest';
import { BADGE_COLOR_CURRENT, WHITE } from '@/foundation/theme/colors';
import { T60, T90 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { leadingOnly } from '@/foundation/utilities/leadingOnly';
import { ConversationCard } from '@/messaging/components/sessionChat/ConversationCard';
import { EmptyChatConversationCard } from '@/messaging/components/sessionChat/EmptyChatConversationCard';
import type { LatestMessages } from '@/messaging/components/sessionChat/useChannelMessages';

/** Milliseconds in which further presses are one with the first. */
const BURST = 500;
/** A higher count of unread messages is not told. */
const MOST_UNREAD = 10;

function UnreadCount({ count }: { count: number }) {
  // A count of 10 is shown as 10, and 11 becomes "10+" in the wider badge.
  const isMany = count > MOST_UNREAD;
  return (
    <View style={[styles.badge, isMany && styles.wide]}>
      <Text style={[T90, styles.count]}>{isMany ? `${MOST_UNREAD}+` : count}</Text>
    </View>
  );
}

type Props = { channelId: string; title: string; messages?: LatestMessages; isLoading: boolean };

/** A channel of a session's chat, and the way there. */
export const ChatConversationCard = memo(({ channelId, title, messages, isLoading }: Props) => {
  const { colors } = useTheme();
  // Before a first message arrives `messages` is undefined; the empty object then gives no
  // `messageId` and a count of 0, which leads to the empty card unless loading is on.
  const { current = {}, previous } = messages ?? {};
  const { messageId, unreadCount = 0 } = current;
  // Renewed with each render and read through `current`, so a press uses the latest title and
  // colors although `press` is made only once.
  const open = useLatest((thread?: string) =>
    thread
      ? ChatManagerNativeModule.openSessionChatThreadScreen(channelId, title, thread, colors)
      : ChatManagerNativeModule.openSessionChatScreen(channelId, title, colors),
  );
  // Made once in the state initializer, because a new limiter on each render would forget the
  // press before it. Card and replies share it: pressing one and then the other within 500 ms
  // opens one screen.
  const [press] = useState(() => leadingOnly((thread?: string) => open.current(thread), BURST));

  return (
    <View style={styles.channel}>
      <View style={styles.head}>
        <Text
          role="heading"
          numberOfLines={1}
          style={[T60, styles.title, { color: colors.mainTitleColor }]}
        >
          {title}
        </Text>
        {unreadCount > 0 ? <UnreadCount count={unreadCount} /> : null}
      </View>
      {isLoading || messageId ? (
        <ConversationCard
          isLoading={isLoading}
          message={current}
          previousMessage={previous}
          openSessionChatScreen={() => press()}
          openSessionChatThreadScreen={() => press(messageId)}
        />
      ) : (
        <EmptyChatConversationCard openConversation={() => press()} />
      )}
    </View>
  );
});

/**
 * A radius of 8 makes the 16 by 16 badge a circle; at a width of 24 it becomes a pill with room
 * for "10+".
 */
const styles = StyleSheet.create({
  channel: { gap: 8 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  title: { flexShrink: 1 },
  badge: {
    alignItems: 'center',
    justifyContent: 'center',
    width: 16,
    height: 16,
    borderRadius: 8,
    backgroundColor: BADGE_COLOR_CURRENT,
  },
  wide: { width: 24 },
  count: { color: WHITE },
});
