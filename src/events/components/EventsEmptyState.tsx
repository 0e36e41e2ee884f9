import { EmptyList } from '@/components/lists/EmptyList';
import { eventGroupStrings } from '@/foundation/texts';

type Props = {
  /** An answer is on its way. */
  isLoading: boolean;
  /** Somebody searches, and nothing matches. */
  isSearch?: boolean;
  text?: string;
};

/** In place of a list of events that has none. */
export function EventsEmptyState({ isLoading, isSearch = false, text }: Props) {
  const { generalNo, noEvents, empty11, empty12 } = eventGroupStrings;
  const notice = isSearch
    ? { title: `${empty11}\n${empty12}` }
    : { title: generalNo, text: text || noEvents };
  return <EmptyList isLoading={isLoading} {...notice} />;
}
