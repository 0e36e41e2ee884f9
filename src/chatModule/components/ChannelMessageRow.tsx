/*
 * Turns a channel message into the shared message row: the person's own without an author, others'
 * with theirs. The link to the thread, labelled by the reply count, appears only if `openThread`
 * is given.
 */
import { Message } from '@/components/conversation/Message';
import { repliesText } from '@/components/conversation/repliesText';
import type { ChannelMessage } from '@/platform/chatClient/types';

type Props = { message: ChannelMessage; ownId: string; openThread?: (messageId: string) => void };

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
      thread={openThread && { label: repliesText(replyCount), open: () => openThread(id) }}
    />
  );
}
