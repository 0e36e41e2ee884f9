import { useEffect, useMemo } from 'react';
import { failureText, statusOf } from '@/api/failures';
import { fetchSingleAttendee, getPeopleByUserProfileIds } from '@/community/actions';
import { toDisplayedPerson } from '@/community/displayedPerson';
import { getAttendeeSelector, getVenueAttendeeSelector } from '@/community/memberSelectors';
import type { DisplayedPerson } from '@/community/types';
import { isConnectionFailure } from '@/foundation/errors/connectionFailure';
import {
  eventIdSelector,
  getIsKindKnown,
  useIsVenueCommunityEnabled,
} from '@/foundation/event/selectors';
import { useLatest } from '@/foundation/hooks/useLatest';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

/** A server that can't be reached or fails says nothing about the person. */
const whyNot = (error: unknown) =>
  isConnectionFailure(error) || (statusOf(error) ?? 0) >= 500
    ? failureText(error)
    : errors.attendeeNotFound;

/** Asks for somebody, and tells when there is nobody. */
const lookUp =
  (eventId: number, attendeeId: number, isVenue: boolean): AsyncAction<Promise<boolean>> =>
  async (dispatch, getState) => {
    const ownId = getState().userProfile.person.id;
    try {
      const found = isVenue
        ? await dispatch(getPeopleByUserProfileIds(eventId, ownId, [attendeeId]))
        : [await dispatch(fetchSingleAttendee(eventId, attendeeId))];
      if (found === null) showToast(errors.generalError);
      if (found?.length === 0) showToast(errors.attendeeNotFound);
      return Boolean(found?.length);
    } catch (error) {
      showToast(whyNot(error));
      return false;
    }
  };

type Options = {
  attendeeId: number;
  /** Called when the community has nobody with this id, or can't be asked. */
  onNobody: () => void;
};

/** Somebody in the event's community. Who is not on the device is asked for. */
export function useAttendee({ attendeeId, onNobody }: Options): DisplayedPerson | undefined {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const isVenue = useIsVenueCommunityEnabled();
  const isKindKnown = useStoreSelector(getIsKindKnown); // which says whom to ask
  const record = useStoreSelector((state) =>
    isVenue
      ? getVenueAttendeeSelector(state, { attendeeId })
      : getAttendeeSelector(state, { attendeeId }),
  );
  const canAsk = isKindKnown && !record && eventId > 0;
  const giveUp = useLatest(onNobody);

  useEffect(() => {
    if (!canAsk) return;
    let isWanted = true;
    dispatch(lookUp(eventId, attendeeId, isVenue)).then((isFound) => {
      if (isWanted && !isFound) giveUp.current();
    });
    return () => {
      isWanted = false;
    };
  }, [dispatch, eventId, attendeeId, isVenue, canAsk, giveUp]);

  return useMemo(
    () => (record ? toDisplayedPerson(attendeeId, record) : undefined),
    [attendeeId, record],
  );
}
