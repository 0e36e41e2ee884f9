/*
 * Fills a chat view with a thousand made-up messages and lets more be sent. The samples are built
 * once when the module loads and seed the component's state, newest first; a sent message travels
 * from the draft in the bar up to that state and is put in front.
 */
import { useRef, useState } from 'react';
import { ConversationArea } from '@/components/conversation/ConversationArea';
import { Message } from '@/components/conversation/Message';
import { MessageBar } from '@/components/conversation/MessageBar';
import { MessageList } from '@/components/conversation/MessageList';
import type { RecyclingListHandle } from '@/platform/recyclingList/types';

type Sample = { id: number; text: string; isOwn: boolean; created: number };

const HOUR = 3_600_000;
const words = 'See you at the harbour after the first talk, if the ferry is on time'.split(' ');
const messages = Array.from({ length: 1000 }, (_, index): Sample => {
  const id = 1000 - index;
  // The id sets how many words are kept, from 1 to all 15, so lengths vary: id 1000 gives 7000 %
  // 15 = 10 and therefore 11 words.
  const text = `${id}. ${words.slice(0, 1 + ((id * 7) % words.length)).join(' ')}`;
  return { id, text, isOwn: id % 3 === 0, created: Date.now() - index * HOUR };
});

const keyOf = ({ id }: Sample) => String(id);
const renderItem = ({ item: { text, isOwn, created } }: { item: Sample }) => (
  <Message content={text} timestamp={created} type={isOwn ? 'outgoing' : 'incoming'} />
);

/** Opens at the newest message, shows older ones on scrolling up, and takes further ones. */
export function LongConversation() {
  const list = useRef<RecyclingListHandle>(null);
  const [sent, setSent] = useState<Sample[]>(messages);
  return (
    <ConversationArea>
      <MessageList ref={list} messages={sent} keyExtractor={keyOf} renderItem={renderItem} />
      <Bar
        send={(text) => {
          list.current?.scrollToEnd();
          // Index 0 must hold the highest id, as the new one counts on from it: the first message
          // sent becomes 1001.
          setSent([{ id: sent[0].id + 1, text, isOwn: true, created: Date.now() }, ...sent]);
        }}
      />
    </ConversationArea>
  );
}

/** Keeps the draft, so that a key typed draws no message anew. */
function Bar({ send }: { send: (text: string) => void }) {
  const [draft, setDraft] = useState('');
  function sendDraft() {
    // The draft sent below is this render's value, so clearing the state first doesn't empty it.
    setDraft('');
    send(draft);
  }
  return <MessageBar value={draft} onChange={setDraft} sendMessage={sendDraft} />;
}
