/*
 * Shows events in a recycling list that can be pulled to refresh, with an element for the empty
 * list and an optional footer. It doesn't filter: the caller passes the events that match, and the
 * search term only decides whether this counts as a search. A search hides the heading over past
 * events.
 */
import { type ReactElement, useCallback } from 'react';
import { StyleSheet } from 'react-native';
import type { Event } from '@/api/records/events';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { EventItem } from '@/events/components/EventItem';
import type { ListedEvent } from '@/events/types';
import { RecyclingList } from '@/platform/recyclingList';

type Props = {
  events: Event[];
  /** Gets one of `events`. */
  enterEvent(event: Event): void;
  searchTerm: string;
  refreshing: boolean;
  onRefresh: () => void;
  empty: ReactElement;
  footer?: ReactElement;
};

/** An event can stand in the list twice, once for each of its groups. */
const keyOf = ({ id, groupId }: Partial<ListedEvent>) => `${groupId} ${id}`;

export function EventList(props: Props) {
  const { events, enterEvent, searchTerm, refreshing, onRefresh, empty, footer } = props;
  const isSearch = searchTerm !== '';
  // Depends on whether there is a search, not on the term: going from "a" to "ab" keeps the
  // function, so the rows needn't be drawn again for it.
  const renderItem = useCallback(
    ({ item }: { item: Event }) => (
      <EventItem event={item} enterEvent={enterEvent} hasHeading={!isSearch} />
    ),
    [enterEvent, isSearch],
  );
  return (
    <RecyclingList
      endsPage
      key={isSearch ? 'found' : 'all'} // a search begins at the top
      data={events}
      renderItem={renderItem}
      keyExtractor={keyOf}
      keyboardShouldPersistTaps="handled"
      refreshControl={<PullToRefresh refreshing={refreshing} onRefresh={onRefresh} />}
      ListEmptyComponent={empty}
      ListFooterComponent={footer}
      contentContainerStyle={styles.content}
    />
  );
}

/**
 * Lets the content fill the height of the list even when there are few rows or none.
 */
const styles = StyleSheet.create({ content: { flexGrow: 1 } });
