import { goodOnesOrNone, read, withStatus } from '@/api/answers';
import { EventMarker, type MarkerRequest } from '@/api/records/agenda';
import { ajaxRequest } from '@/api/requests';

const url = '/api/v2/userProfile/markers';

const Markers = goodOnesOrNone(EventMarker);

/** All hearts and likes of the person, of all events. */
export const fetchMarkers = async () =>
  read(Markers, withStatus(200, await ajaxRequest({ method: 'get', url })));

export async function sendMarker(marker: MarkerRequest) {
  const answer = marker.removeMarker
    ? await ajaxRequest({ method: 'delete', url, data: { data: marker } })
    : await ajaxRequest({ method: 'post', url, data: marker });
  withStatus(200, answer);
}
