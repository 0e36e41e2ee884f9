/*
 * Supplies the like button of a speaker's page. The count and the person's own like are read from
 * the store; the effect asks the server for fresh totals, and a press dispatches the change of the
 * marker. The hook keeps no copy of its own, so what it returns follows the store.
 */
import { useEffect } from 'react';
import { getTotalEntityMarkers, setOrDeleteEventMarkers } from '@/agenda/services/markers';
import { getSpeakerLikes, isSpeakerLiked } from '@/agenda/speakerSelectors';
import type { Speaker } from '@/agenda/types';
import { networkValidator } from '@/foundation/connection/connectivity';
import { MARKERS_TYPES } from '@/foundation/constants';
import { getEvent } from '@/foundation/event/selectors';
import { useDebounce } from '@/foundation/hooks/useDebounce';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';

/** Milliseconds in which further presses are one with the first. */
const BURST = 200;

/** How many people like a speaker, and the person's own like, as the speaker's page shows them. */
export function useSpeakerLikes(speaker: Speaker) {
  const dispatch = useStoreDispatch();
  const event = useStoreSelector(getEvent);
  const isLiked = useStoreSelector((state) => isSpeakerLiked(state, speaker.id));
  const voteCount = useStoreSelector((state) => getSpeakerLikes(state, speaker.id));
  const isLoadingLike = useStoreSelector((state) => state.agenda.isLoadingLike);

  // The effect depends on the two ids and not on the objects, so a renewed event or speaker record
  // with the same id causes no further request.
  const [eventId, entityId] = [event.id, speaker.id];
  useEffect(() => {
    networkValidator().then((isOnline) => {
      if (isOnline) dispatch(getTotalEntityMarkers({ eventId, entity: 'speakers', entityId }));
    });
  }, [dispatch, eventId, entityId]);

  function toggle() {
    // The value is from before the press, so a like is tracked and its withdrawal is not.
    if (!isLiked) trackEvent(trackingActions.likeSpeaker, trackingTypes.speaker, event, speaker);
    const marker = { eventId, markerType: MARKERS_TYPES.like, entity: 'speakers', entityId };
    // The same value sets the direction: a speaker who is liked now loses the marker, another
    // gains it.
    dispatch(setOrDeleteEventMarkers({ ...marker, removeMarker: isLiked }));
  }
  // The debounce lies around the network check, so a burst of presses leads to one check and one
  // toggle.
  return {
    voteCount,
    isLiked,
    isLoadingLike,
    iconName: isLiked ? ('thumb-up-fill-vesk' as const) : ('thumb-up-line-vesk' as const),
    likePerson: useDebounce(() => networkValidator(toggle), BURST),
  };
}
