/*
 * Puts a place's messages above the bar for the next one. `useMessages` supplies sent and unsent
 * ones in a single list, and `useUpdates` asks for news while the screen is in front. What is
 * typed goes to the outbox rather than into the list, and shows up here through `useMessages`.
 */
import { type ReactElement, useCallback, useRef } from 'react';
import { DraftBar } from '@/chatModule/components/DraftBar';
import { OwnUnsentMessage } from '@/chatModule/components/OwnUnsentMessage';
import { isUnsent, type ShownMessage, useMessages } from '@/chatModule/components/useMessages';
import { useUpdates } from '@/chatModule/components/useUpdates';
import type { Place } from '@/chatModule/records';
import type { EventChat } from '@/chatModule/services/eventChat';
import { ConversationArea } from '@/components/conversation/ConversationArea';
import { MessageList } from '@/components/conversation/MessageList';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { Spinner } from '@/components/loaders/Spinner';
import { chat as texts } from '@/foundation/texts';
import type { ChannelMessage } from '@/platform/chatClient/types';
import type { RecyclingListHandle } from '@/platform/recyclingList/types';

type Props = {
  chat: EventChat;
  place: Place;
  /** The same function each time. */
  renderMessage: (message: ChannelMessage) => ReactElement;
  /** Above the oldest message. */
  header?: ReactElement;
  /** In place of messages, while there are none. */
  empty?: ReactElement;
};

const idOf = ({ id }: ShownMessage) => id;

/** The messages of one place, and the next one. */
export function Talk({ chat, place, renderMessage, header, empty }: Props) {
  const list = useRef<RecyclingListHandle>(null);
  const { room, messages, isKnown, hasFailed } = useMessages(chat, place);
  useUpdates(chat, place);

  // Stays the same function while the chat and `renderMessage` do; a new one at each render would
  // make the list draw its rows again.
  const renderItem = useCallback(
    ({ item }: { item: ShownMessage }) =>
      isUnsent(item) ? <OwnUnsentMessage chat={chat} message={item} /> : renderMessage(item),
    [chat, renderMessage],
  );

  function send(text: string) {
    // The list is sorted by time, so a device whose clock is slow would put the new message below
    // older ones. If the newest has 5000 and the clock says 4200, the message gets 5001.
    const newest = messages.at(0)?.created ?? 0;
    chat.outbox.write(place, text, Math.max(Date.now(), newest + 1));
    // While a spinner or note stands in place of the list, the ref is null and there is nothing to
    // scroll.
    list.current?.scrollToEnd();
  }

  function content() {
    // With a header the list is shown even when empty. Otherwise `isKnown` is asked first, so a
    // place known to be empty stays so even if a later refresh fails.
    if (messages.length === 0 && !header) {
      if (isKnown) return empty;
      if (hasFailed) return <RetryNotice title={texts.notLoaded} onRetry={() => room.refresh()} />;
      return <Spinner containerStyle={{ flex: 1 }} />;
    }
    return (
      <MessageList
        ref={list}
        messages={messages}
        keyExtractor={idOf}
        renderItem={renderItem}
        onOldestNear={() => room.askForOlder()}
        header={header}
      />
    );
  }

  return (
    <ConversationArea>
      {content()}
      <DraftBar owner={chat.owner} place={place} onSend={send} />
    </ConversationArea>
  );
}
