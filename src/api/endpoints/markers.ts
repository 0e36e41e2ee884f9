/*
 * Reads the person's markers, sets or removes one, and counts the likes of a single session or
 * speaker. All requests build on one address, and each insists on status 200 before its result
 * counts.
 */
import { count, emptyAs, goodOnesOrNone, read, withStatus } from '@/api/answers';
import { EventMarker, type MarkerRequest } from '@/api/records/agenda';
import { ajaxRequest } from '@/api/requests';
import * as v from '@/api/valibot';

const url = '/api/v2/userProfile/markers';

const Markers = goodOnesOrNone(EventMarker);

/** All hearts and likes of the person, of all events. */
export const fetchMarkers = async () =>
  read(Markers, withStatus(200, await ajaxRequest({ method: 'get', url })));

export async function sendMarker(marker: MarkerRequest) {
  // In a delete the marker sits one level deeper, under `data.data`, because the outer object
  // holds the request's options, as with `params` in a get.
  const answer = marker.removeMarker
    ? await ajaxRequest({ method: 'delete', url, data: { data: marker } })
    : await ajaxRequest({ method: 'post', url, data: marker });
  withStatus(200, answer);
}

/**
 * An empty body is read as `{}`, so that `count` still gets an object to check.
 */
const Likes = emptyAs({}, v.object({ count }));

/** How many people like a session or a speaker. */
export async function fetchLikes({ eventId, entity, entityId }: Omit<EventMarker, 'markerType'>) {
  const path = `${url}/event/${eventId}/${entity}/like/${entityId}`;
  return read(Likes, withStatus(200, await ajaxRequest({ method: 'get', url: path }))).count;
}
