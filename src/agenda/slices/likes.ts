import type { EventMarker, MarkerRequest } from '@/api/records/agenda';
import { MARKERS_TYPES } from '@/foundation/constants';

/** What can be liked: a session or a speaker. */
export type Liked = Pick<EventMarker, 'entity' | 'entityId'>;

/** How many people like those that were asked about. */
export type Likes = Record<string, number>;

const keyOf = ({ entity, entityId }: Liked) => `${entity} ${entityId}`;

export const likesOf = (likes: Likes, liked: Liked) => likes[keyOf(liked)] ?? 0;

export const withLikes = (likes: Likes, { count, ...liked }: Liked & { count: number }): Likes => ({
  ...likes,
  [keyOf(liked)]: count,
});

/** The person's own like counts at once. */
export function withOwnLike(likes: Likes, { removeMarker, ...marker }: MarkerRequest): Likes {
  if (marker.markerType !== MARKERS_TYPES.like) return likes;
  const count = likesOf(likes, marker) + (removeMarker ? -1 : 1);
  return withLikes(likes, { ...marker, count: Math.max(0, count) });
}
