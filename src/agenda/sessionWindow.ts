import type { ListedSession } from '@/agenda/types';
import { AGENDA_SESSION_LIST_COUNT as COUNT } from '@/foundation/constants';
import { isTimeStampValid } from '@/foundation/time/timestamps';

// Of a day's sessions the list gets a window: ten at first, and ten more whenever somebody comes
// near one of its ends.

/** Positions in the day's list; `to` is the first one after the window. */
export type SessionWindow = { from: number; to: number };

export const filterInitialViewableSessions = (): SessionWindow => ({ from: 0, to: COUNT });

export const loadNextViewableSessions = ({ from, to }: SessionWindow): SessionWindow => ({
  from,
  to: to + COUNT,
});

export const loadPreviousViewableSessions = ({ from, to }: SessionWindow): SessionWindow => ({
  from: Math.max(0, from - COUNT),
  to,
});

/** Has the session in its middle, or begins with the day. */
export function filterViewableSessionsBySession(
  listed: ListedSession[],
  session: ListedSession,
): SessionWindow {
  const position = listed.findIndex(({ id }) => id === session.id);
  if (position < COUNT) return filterInitialViewableSessions();
  return { from: position - COUNT / 2, to: position + COUNT / 2 };
}

/** The window's sessions as they are now. A day that has become shorter than it begins anew. */
export function extractUpdatedSessions(listed: ListedSession[], window: SessionWindow) {
  const { from, to } = window.from < listed.length ? window : filterInitialViewableSessions();
  return listed.slice(from, to);
}

/** The first ones may have no hour yet. */
export const hasBegun = (listed: ListedSession[], now = Date.now()) =>
  listed.some(({ absoluteStartTime: start }) => start !== null && start <= now);

/**
 * Of the sessions that are on or still to come, the one whose start is closest. None before the
 * first one has begun.
 */
export function findOngoingOrUpcomingSession(listed: ListedSession[], now = Date.now()) {
  if (!hasBegun(listed, now)) return undefined;
  let best: ListedSession | undefined;
  let least = Number.POSITIVE_INFINITY;
  for (const session of listed) {
    const { absoluteStartTime: start, absoluteEndTime: end } = session;
    if (!isTimeStampValid(start) || (Number(start) <= now && (end ?? 0) < now)) continue;
    const distance = Math.abs(now - Number(start));
    if (distance < least) [best, least] = [session, distance];
  }
  return best;
}
