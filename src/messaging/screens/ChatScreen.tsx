/*
 * Shows one conversation and keeps it up to date. A poller dispatches the loading of the partner's
 * messages, `Chat` reads them from the store, and what the person writes goes out through
 * `sendDraft`, or through `send` when a failed message is retried. The partner comes from the
 * store and not from the route, so poller and list follow the same id. The route only supplies the
 * event id that messages are sent with.
 */
import { type ReactNode, useCallback, useRef } from 'react';
import { ConversationArea } from '@/components/conversation/ConversationArea';
import { Message } from '@/components/conversation/Message';
import { MessageList } from '@/components/conversation/MessageList';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { WithPoller } from '@/components/screen/WithPoller';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import type { OfRoute } from '@/foundation/navigation/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, inbox } from '@/foundation/texts';
import { getChatMessages } from '@/messaging/actions';
import { DraftBar } from '@/messaging/components/chat/DraftBar';
import { useChatVisit } from '@/messaging/components/chat/useChatVisit';
import { getPartnerId, getPartnerMessages } from '@/messaging/selectors';
import { send, sendDraft } from '@/messaging/services/sending';
import type { ConversationMessage } from '@/messaging/types';
import type { RecyclingListHandle } from '@/platform/recyclingList/types';

/** Milliseconds from the end of a load to the next. */
const POLL = 15_000;

/**
 * A message without an id is told apart by its creation time. The prefix keeps the two kinds of
 * number from colliding: id 12 gives "12", while a message created at 12 gives "own 12".
 */
const keyOf = ({ id, created }: ConversationMessage) => (id ? String(id) : `own ${created}`);

function WithChatMessagesPoller({ children }: { children: ReactNode }) {
  const dispatch = useStoreDispatch();
  const partnerId = useStoreSelector(getPartnerId);
  // The key sits on the outermost element, so a change of partner also remounts everything below,
  // and no local state of the former conversation is carried over.
  return (
    // Another partner's conversation is loaded at once.
    <WithPoller
      key={partnerId}
      leading
      delay={POLL}
      apiCall={() => dispatch(getChatMessages(partnerId))}
    >
      {children}
    </WithPoller>
  );
}

function Chat({ eventId }: { eventId: number }) {
  const dispatch = useStoreDispatch();
  const partnerId = useStoreSelector(getPartnerId);
  const messages = useStoreSelector(getPartnerMessages);
  const isFirstLoad = useStoreSelector((state) => state.chat.showLoaderForMessages);
  // The failure is stored with its partner, so one from another conversation doesn't show here.
  const hasFailed = useStoreSelector((state) => state.chat.failedTarget === partnerId);
  const ownId = useStoreSelector((state) => state.userProfile.person.id);
  const { isConnected } = useIsConnected();
  const list = useRef<RecyclingListHandle>(null);
  useChatVisit();

  // Memoized so that the list isn't handed a new renderer each time this component renders. The
  // event id is a dependency because a retry sends with it; only messages in the state "notSent"
  // get a retry.
  const renderItem = useCallback(
    ({ item }: { item: ConversationMessage }) => (
      <Message
        type={item.sourceId === ownId ? 'outgoing' : 'incoming'}
        timestamp={item.created}
        content={item.text}
        retry={item.state === 'notSent' ? () => dispatch(send(item, eventId)) : undefined}
      />
    ),
    [dispatch, ownId, eventId],
  );

  // These views stand in for a conversation that isn't there yet. Once messages are held and the
  // first load is over, a failed poll or a lost connection leaves the list on screen; an empty
  // array counts as held. The order matters: a missing connection is named before a failure that
  // it may have caused, and the loader is left for when neither applies.
  if (!partnerId || !messages || isFirstLoad) {
    const retry = () => dispatch(getChatMessages(partnerId));
    if (!isConnected) return <RetryNotice title={errors.noConnection} onRetry={retry} />;
    if (hasFailed) return <RetryNotice title={inbox.cannotLoad} onRetry={retry} />;
    return <FirstLoad />;
  }
  return (
    <>
      <MessageList ref={list} messages={messages} keyExtractor={keyOf} renderItem={renderItem} />
      <DraftBar
        partnerId={partnerId}
        sendMessage={() => {
          // Scrolls to the end before sending, so somebody who was reading older messages is
          // brought to where the new one will appear.
          list.current?.scrollToEnd();
          dispatch(sendDraft(eventId));
        }}
      />
    </>
  );
}

/** What the person and one other attendee write to each other. */
export function ChatScreen({ route }: OfRoute<'Chat'>) {
  // Used when the route has no parameters or its event id is missing or zero.
  const openEventId = useStoreSelector(eventIdSelector);
  return (
    <ErrorBoundaryWithNavigation message={errors.generalError}>
      <WithChatMessagesPoller>
        <ConversationArea>
          <Chat eventId={route.params?.eventId || openEventId} />
        </ConversationArea>
      </WithChatMessagesPoller>
    </ErrorBoundaryWithNavigation>
  );
}
