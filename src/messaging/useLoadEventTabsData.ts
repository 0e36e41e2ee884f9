/*
 * Asks for an event's updates and polls for the unread status of the person's messages, leaving
 * the answers to the dispatched actions. `getInboxOwner` decides about the poll: it gives an id
 * only to somebody who has joined an event without a venue.
 */
import { useCallback } from 'react';
import { eventIdSelector, getIsVenueEnabled } from '@/foundation/event/selectors';
import { useOnActiveAppCallback } from '@/foundation/hooks/useOnActiveAppCallback';
import { useRecursiveTimeout } from '@/foundation/hooks/useRecursiveTimeout';
import type { RootState } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { getEventUpdates, getUnreadMessagesStatus } from '@/messaging/actions';

/** Milliseconds. */
const UNREAD_POLL = 120_000;

/** With a venue, messages come through the hosted chat. */
const getInboxOwner = (state: RootState) =>
  state.community.isJoined && !getIsVenueEnabled(state) ? state.userProfile.person.id : undefined;

/** Keeps the marks for unread updates and messages right while an event is open. */
export function useLoadEventTabsData() {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const personId = useStoreSelector(getInboxOwner);

  // The updates have no interval of their own, unlike the unread status.
  useOnActiveAppCallback(() => dispatch(getEventUpdates({ eventId })), { invokeOnMount: true });
  // Memoised, so that the callback changes only with the person and not with each render.
  const poll = useCallback(
    () => personId && dispatch(getUnreadMessagesStatus(personId)),
    [dispatch, personId],
  );
  // Without a person the interval is null, and `poll` would dispatch nothing either.
  useRecursiveTimeout(poll, personId ? UNREAD_POLL : null, true);
}
