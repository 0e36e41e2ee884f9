import { EmptyList } from '@/components/lists/EmptyList';
import { Notice } from '@/components/lists/Notice';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import { errors, inbox } from '@/foundation/texts';

type Props = {
  isSearch: boolean;
  isFirstLoadChats: boolean;
  /** The conversations could not be loaded. Loads them again. */
  retry?: () => void;
};

/** In place of conversations. */
export function EmptyMessageList({ isSearch, isFirstLoadChats, retry }: Props) {
  const { isConnected } = useIsConnected();
  if (isFirstLoadChats) {
    return (
      <EmptyList
        isLoading={Boolean(isConnected)}
        icon="cloud-off-line-vesk"
        title={errors.noConnection}
      />
    );
  }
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
  if (retry) return <RetryNotice title={inbox.cannotLoad} onRetry={retry} />;
  return <Notice isCentred icon="chat-3-line-vesk" title={`${inbox.goAhead}\n${inbox.yet}`} />;
}
