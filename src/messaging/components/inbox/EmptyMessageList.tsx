import { FirstLoad } from '@/components/lists/FirstLoad';
import { Notice } from '@/components/lists/Notice';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import { errors, inbox } from '@/foundation/texts';

type Props = {
  isSearch: boolean;
  isFirstLoadChats: boolean;
  hasFailed: boolean;
  onRetry: () => unknown;
};

/** In place of conversations. */
export function EmptyMessageList({ isSearch, isFirstLoadChats, hasFailed, onRetry }: Props) {
  const { isConnected } = useIsConnected();
  if (isFirstLoadChats && isConnected) return <FirstLoad />;
  if (isFirstLoadChats) return <RetryNotice title={errors.noConnection} onRetry={onRetry} />;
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
  if (hasFailed) return <RetryNotice title={inbox.cannotLoad} onRetry={onRetry} />;
  return <Notice isCentred icon="chat-3-line-vesk" title={`${inbox.goAhead}\n${inbox.yet}`} />;
}
