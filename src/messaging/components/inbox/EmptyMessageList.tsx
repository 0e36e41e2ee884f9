import { FirstLoad } from '@/components/lists/FirstLoad';
import { Notice } from '@/components/lists/Notice';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { getAnswerState } from '@/foundation/event/answersSlice';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors, inbox } from '@/foundation/texts';

type Props = { isSearch: boolean; onRetry: () => Promise<unknown> };

/** In place of conversations. */
export function EmptyMessageList({ isSearch, onRetry }: Props) {
  const { isConnected } = useIsConnected();
  const answer = useStoreSelector((state) => getAnswerState(state, 'chats'));
  if (answer === 'coming' && isConnected) return <FirstLoad />;
  // Without a connection a pending answer may not arrive, so a way to retry replaces the
  // placeholder.
  if (answer === 'coming') return <RetryNotice title={errors.noConnection} onRetry={onRetry} />;
  // From here on the answer is no longer pending, so a search without hits is not announced too
  // early.
  if (isSearch) {
    const { noSearchResults, actionCallNoSearchResults } = inbox;
    return (
      <Notice
        isCentred
        icon="search-line-vesk"
        title={noSearchResults}
        text={actionCallNoSearchResults}
      />
    );
  }
  if (answer === 'missing') return <RetryNotice title={inbox.cannotLoad} onRetry={onRetry} />;
  return <Notice isCentred icon="chat-3-line-vesk" title={`${inbox.goAhead}\n${inbox.yet}`} />;
}
