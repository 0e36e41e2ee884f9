import { Message } from '@/components/conversation/Message';
import { chat } from '@/foundation/texts';
import type { ChannelMessage } from '@/platform/chatClient/types';

type Props = { message: ChannelMessage; ownId: string; openThread?: (messageId: string) => void };

const repliesLabel = (count: number) =>
  count > 0 ? `${count} ${count === 1 ? chat.singleReply : chat.pluralReply}` : chat.singleReply;

/** A message where many talk. */
export function ChannelMessageRow({ message, ownId, openThread }: Props) {
  const { id, text, created, user, replyCount } = message;
  const isOwn = user.id === ownId;
  return (
    <Message
      type={isOwn ? 'outgoing' : 'incoming'}
      content={text}
      timestamp={created}
      author={isOwn ? undefined : user}
      thread={openThread && { label: repliesLabel(replyCount), open: () => openThread(id) }}
    />
  );
}
