/*
 * Shows the conversations in which something has been written, in the order that the chat keeps,
 * and leads on to one of them or to the people of the event. The rows come from the cell
 * conversations.all, so a message that the chat hears of redraws the list without a fetch by the
 * screen. Pulling down and the retry both ask the chat to refresh.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { useHeader } from '@/chatModule/components/useHeader';
import { useUpdates } from '@/chatModule/components/useUpdates';
import { WithChat } from '@/chatModule/components/WithChat';
import type { Conversation } from '@/chatModule/records';
import { useCell } from '@/chatModule/services/cell';
import type { EventChat } from '@/chatModule/services/eventChat';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { CHAT_ITEM_HEIGHT, ChatListItem } from '@/components/conversation/ChatListItem';
import { Notice } from '@/components/lists/Notice';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RetryNotice } from '@/components/lists/RetryNotice';
import type { OfRoute } from '@/foundation/navigation/types';
import { chat as texts } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { RecyclingList } from '@/platform/recyclingList';

type Props = OfRoute<'ChatList'>;

/**
 * The person's id and not the channel's: a conversation that meet has added has no channelId yet.
 */
const personOf = ({ person }: Conversation) => person.id;

function Conversations({ chat, navigation, route }: Props & { chat: EventChat }) {
  const { meetingsEnabled } = route.params;
  // A conversation is held as soon as somebody is met. Whoever looks at three people and writes to
  // one gets one row here, as the other two have no lastMessage.
  const all = useCell(chat.conversations.all).filter(({ lastMessage }) => lastMessage);
  const hasFailed = useCell(chat.conversations.hasFailed);
  useUpdates(chat);

  // A chat user has a single name, so the whole of it goes in as firstName. The count is reduced
  // to a mark: one unread message and twelve look alike.
  const renderItem = useCallback(
    ({ item: { person, lastMessage, unreadCount } }: { item: Conversation }) => (
      <ChatListItem
        userProfile={{ firstName: person.name, photoUrl: person.photoUrl }}
        timestamp={lastMessage?.created}
        message={lastMessage?.text}
        showIndicator={unreadCount > 0}
        onPress={() =>
          navigation.navigate('Conversation', { personId: person.id, meetingsEnabled })
        }
      />
    ),
    [navigation, meetingsEnabled],
  );

  // What an empty list shows depends on hasFailed, which miss sets only if the service's list has
  // not come even once. A refresh that fails later leaves it false, so the notice with the link to
  // the attendees stays and no retry appears.
  return (
    <RecyclingList
      endsPage
      followsStart
      data={all}
      renderItem={renderItem}
      keyExtractor={personOf}
      estimatedItemSize={CHAT_ITEM_HEIGHT}
      refreshControl={<PullToRefresh onRefresh={() => chat.refreshConversations()} />}
      ListEmptyComponent={
        hasFailed ? (
          <RetryNotice title={texts.notLoaded} onRetry={() => chat.refreshConversations()} />
        ) : (
          <Notice isCentred icon="chat-3-line-vesk" title={texts.noConversations}>
            <LinkVesk
              text={texts.findSomebody}
              onPress={() => navigation.navigate('ChatAttendees', { meetingsEnabled })}
            />
          </Notice>
        )
      }
      contentContainerStyle={styles.list}
    />
  );
}

/** With whom the person talks at this event. */
export function ChatList(props: Props) {
  const { navigation, route } = props;
  const { meetingsEnabled } = route.params;
  // Stays the same function while navigation and meetingsEnabled do, so useHeader is not given a
  // new button at each render.
  const begin = useCallback(
    () => (
      <TertiaryButtonVesk
        name="add-fill-vesk"
        aria-label={texts.newChat}
        marginLeft={0}
        marginRight={0}
        onPress={() => navigation.navigate('ChatAttendees', { meetingsEnabled })}
      />
    ),
    [navigation, meetingsEnabled],
  );
  // Called outside WithChat, so the title and the button do not wait for a chat.
  useHeader(navigation, texts.chats, begin);
  return <WithChat>{(chat) => <Conversations chat={chat} {...props} />}</WithChat>;
}

const styles = StyleSheet.create({
  list: { flexGrow: 1, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
