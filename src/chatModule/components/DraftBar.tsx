/*
 * Binds the message bar to the draft in the store, found by owner and place, so that each place
 * keeps its own text. A key press is dispatched and comes back as the new `value`.
 */
import type { Place } from '@/chatModule/records';
import { draftKey, getChatDraft } from '@/chatModule/selectors';
import { MessageBar } from '@/components/conversation/MessageBar';
import { KEEP_CHAT_DRAFT } from '@/foundation/store/actionTypes';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { owner: string; place: Place; onSend: (text: string) => void };

/** Reads what is typed by itself, so that a key redraws nothing else. */
export function DraftBar({ owner, place, onSend }: Props) {
  const dispatch = useStoreDispatch();
  const { mainColor } = useTheme().colors;
  const draft = useStoreSelector((state) => getChatDraft(state, owner, place));
  const key = draftKey(owner, place);
  return (
    <MessageBar
      value={draft}
      onChange={(text) => dispatch({ type: KEEP_CHAT_DRAFT, payload: { key, text } })}
      sendMessage={() => {
        // A draft of nothing but blanks isn't sent, and "  hi " goes out as "hi". The stored draft
        // keeps its blanks.
        if (draft.trim()) onSend(draft.trim());
      }}
      buttonColor={mainColor}
    />
  );
}
