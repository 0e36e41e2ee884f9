/*
 * Shows a message that the service doesn't have yet, and offers a retry only while the outbox
 * isn't sending it. Without that condition a second press could send the same id twice at once.
 */
import type { UnsentMessage } from '@/chatModule/records';
import { useCell } from '@/chatModule/services/cell';
import type { EventChat } from '@/chatModule/services/eventChat';
import { Message } from '@/components/conversation/Message';

type Props = { chat: EventChat; message: UnsentMessage };

/** On its way, or failed. */
export function OwnUnsentMessage({ chat, message: { id, text, created } }: Props) {
  const isOnTheWay = useCell(chat.outbox.onTheWay).includes(id);
  const retry = () => chat.outbox.send([id]);
  return (
    <Message
      type="outgoing"
      content={text}
      timestamp={created}
      retry={isOnTheWay ? undefined : retry}
    />
  );
}
