/*
 * Shows the channel of a session as a talk from which a message can be opened as a thread. The
 * route gives the channel and the title, and both are passed on to the thread's screen together
 * with the message's id. Talk gets the place and the function that draws a message.
 */
import { useCallback } from 'react';
import { ChannelMessageRow } from '@/chatModule/components/ChannelMessageRow';
import { Talk } from '@/chatModule/components/Talk';
import { useHeader } from '@/chatModule/components/useHeader';
import { WithChat } from '@/chatModule/components/WithChat';
import type { EventChat } from '@/chatModule/services/eventChat';
import { Notice } from '@/components/lists/Notice';
import type { OfRoute } from '@/foundation/navigation/types';
import { chat as texts } from '@/foundation/texts';
import type { ChannelMessage } from '@/platform/chatClient/types';

type Props = OfRoute<'SessionChat'>;

function TalkOfAll({ chat, navigation, route }: Props & { chat: EventChat }) {
  const { channelId, title } = route.params;
  // Taken out of the chat so that renderMessage depends on the id and not on the whole object.
  const { ownId } = chat;
  const renderMessage = useCallback(
    (message: ChannelMessage) => (
      <ChannelMessageRow
        message={message}
        ownId={ownId}
        openThread={(messageId) =>
          navigation.navigate('SessionChatThread', { channelId, title, messageId })
        }
      />
    ),
    [navigation, ownId, channelId, title],
  );
  const { emptyConversationFirst, emptyConversationSecond } = texts;
  // The key starts Talk afresh when the route names another channel.
  return (
    <Talk
      key={channelId}
      chat={chat}
      place={{ type: 'session', channelId }}
      renderMessage={renderMessage}
      empty={
        <Notice
          isCentred
          icon="chat-3-line-vesk"
          title={`${emptyConversationFirst} ${emptyConversationSecond}`}
        />
      }
    />
  );
}

/** A channel of a session, in which everybody at the event can write. */
export function SessionChat(props: Props) {
  useHeader(props.navigation, props.route.params.title);
  return <WithChat>{(chat) => <TalkOfAll chat={chat} {...props} />}</WithChat>;
}
