/*
 * Gives its children a chat only once the current one belongs to the owner in the store. Until
 * then it starts that chat and shows a spinner, or a notice with a retry if the start failed. When
 * the owner changes, `isReady` turns false and the same path runs again.
 */
import { type ReactNode, useCallback, useEffect, useState } from 'react';
import { useCell } from '@/chatModule/services/cell';
import { currentChat, getChatOwner, openOwnChat } from '@/chatModule/services/currentChat';
import type { EventChat } from '@/chatModule/services/eventChat';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { Spinner } from '@/components/loaders/Spinner';
import { ErrorBoundaryWithNavigation } from '@/components/screen/ErrorBoundaryWithNavigation';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { chat, errors } from '@/foundation/texts';

/** A screen of the chat. After a reload of the page it is the first that needs it. */
export function WithChat({ children }: { children: (chat: EventChat) => ReactNode }) {
  const owner = useStoreSelector(getChatOwner);
  const current = useCell(currentChat);
  const [hasFailed, setHasFailed] = useState(false);
  const isReady = current?.owner === owner;

  // Clearing the failure first brings the spinner back during a retry. The rejection ends here as
  // state, so callers needn't catch it.
  const start = useCallback(() => {
    setHasFailed(false);
    return openOwnChat().catch(() => setHasFailed(true));
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: each owner has a chat of their own
  useEffect(() => {
    // A failure changes none of the dependencies, so the effect doesn't loop; only the retry
    // starts again.
    if (!isReady) start();
  }, [isReady, owner, start]);

  if (isReady) {
    return (
      <ErrorBoundaryWithNavigation message={errors.generalError}>
        {children(current)}
      </ErrorBoundaryWithNavigation>
    );
  }
  return hasFailed ? (
    <RetryNotice title={chat.notLoaded} onRetry={start} />
  ) : (
    <Spinner containerStyle={{ flex: 1 }} />
  );
}
