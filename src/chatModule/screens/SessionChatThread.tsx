/*
 * Shows one message of a session's channel above the answers to it. Two rooms take part: Talk
 * shows that of the thread, while the header reads that of the channel, where the answered message
 * stands. If the message is not held there, the header has older ones fetched until it turns up.
 */
import { useCallback, useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { ChannelMessageRow } from '@/chatModule/components/ChannelMessageRow';
import { Talk } from '@/chatModule/components/Talk';
import { useHeader } from '@/chatModule/components/useHeader';
import { WithChat } from '@/chatModule/components/WithChat';
import { useCell } from '@/chatModule/services/cell';
import type { EventChat } from '@/chatModule/services/eventChat';
import type { OfRoute } from '@/foundation/navigation/types';
import { chat as texts } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import type { ChannelMessage } from '@/platform/chatClient/types';

type Props = OfRoute<'SessionChatThread'>;

/** The message that is answered. It stands in its channel, perhaps far back. */
function Answered({ chat, channelId, messageId }: { chat: EventChat } & Props['route']['params']) {
  const { backgroundCardsColor } = useTheme().colors;
  const room = chat.room({ type: 'session', channelId });
  const { messages, isKnown } = useCell(room.state);
  const message = messages.find(({ id }) => id === messageId);
  // The array itself serves as the trigger: each new one without the message runs the effect
  // again, and finding the message makes this undefined and ends the search. If the array stays as
  // it is, nothing more is asked.
  const lookedThrough = message ? undefined : messages;
  useEffect(() => {
    // Only undefined stops here. An empty array is truthy, so a room without messages is asked
    // too.
    if (!lookedThrough) return;
    // A room that is not known yet is refreshed first; when isKnown turns true the effect runs
    // again and goes further back.
    if (isKnown) room.askForOlder();
    else room.refresh();
  }, [room, isKnown, lookedThrough]);

  if (!message) return null;
  return (
    <View style={[styles.answered, { borderBottomColor: backgroundCardsColor }]}>
      <ChannelMessageRow message={message} ownId={chat.ownId} />
    </View>
  );
}

/**
 * The rows get no openThread here, so no thread opens out of a thread.
 */
function Answers({ chat, route }: Props & { chat: EventChat }) {
  const { channelId, messageId } = route.params;
  const { ownId } = chat;
  const renderMessage = useCallback(
    (message: ChannelMessage) => <ChannelMessageRow message={message} ownId={ownId} />,
    [ownId],
  );
  return (
    <Talk
      key={messageId}
      chat={chat}
      place={{ type: 'thread', channelId, messageId }}
      renderMessage={renderMessage}
      header={<Answered chat={chat} {...route.params} />}
    />
  );
}

/** A message of a session's channel, and what people answered to it. */
export function SessionChatThread(props: Props) {
  useHeader(props.navigation, texts.pluralReply);
  return <WithChat>{(chat) => <Answers chat={chat} {...props} />}</WithChat>;
}

const styles = StyleSheet.create({
  answered: {
    marginBottom: 8,
    paddingBottom: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    borderBottomWidth: 1,
  },
});
