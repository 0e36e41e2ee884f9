import { EmptyList } from '@/components/lists/EmptyList';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { eventGroupStrings } from '@/foundation/texts';

type Props = {
  /** An answer is on its way. */
  isLoading: boolean;
  /** Somebody searches, and nothing matches. */
  isSearch?: boolean;
  text?: string;
  /** They could not be had. */
  hasFailed: boolean;
  onRetry: () => Promise<unknown>;
};

/** In place of a list of events that has none. */
export function EventsEmptyState({ isLoading, isSearch = false, text, hasFailed, onRetry }: Props) {
  const { cannotLoad, generalNo, noEvents, empty11, empty12 } = eventGroupStrings;
  if (hasFailed && !isLoading && !isSearch) {
    return <RetryNotice title={cannotLoad} onRetry={onRetry} />;
  }
  const notice = isSearch
    ? { title: `${empty11}\n${empty12}` }
    : { title: generalNo, text: text || noEvents };
  return <EmptyList isLoading={isLoading} {...notice} />;
}
