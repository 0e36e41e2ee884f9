/*
 * Binds a message bar to the draft in the store: a change is dispatched, and the new text comes
 * back through the selector.
 */
import { MessageBar } from '@/components/conversation/MessageBar';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { useTheme } from '@/foundation/theme/useTheme';
import { updateMessageToSend } from '@/messaging/actions';
import { getPartnerDraft } from '@/messaging/selectors';

/**
 * `partnerId` goes along with each change, while the draft is read by a selector given only the
 * state; both have to mean the same partner.
 */
type Props = { partnerId: number; sendMessage: () => void };

/** Follows what is typed by itself, so that a key draws no message anew. */
export function DraftBar({ partnerId, sendMessage }: Props) {
  const dispatch = useStoreDispatch();
  return (
    <MessageBar
      value={useStoreSelector(getPartnerDraft)}
      onChange={(text) => dispatch(updateMessageToSend(text, partnerId))}
      sendMessage={sendMessage}
      buttonColor={useTheme().colors.mainColor}
    />
  );
}
