/*
 * Finds an attendee in the store or else fetches that one person, and returns the record with the
 * attendee's id as its id, or undefined.
 */
import { getPeopleByUserProfileIds } from '@/community/actions';
import { getVenueAttendeeSelector } from '@/community/memberSelectors';
import { personSelector } from '@/community/selectors';
import type { AsyncAction } from '@/foundation/store/types';
import { errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';
import type { Guest } from '@/meetings/types';

/** Somebody at the event, whom the person wants to meet. Who is not on the device is asked for. */
export const getAttendee =
  (eventId: number, attendeeId: number): AsyncAction<Promise<Guest | undefined>> =>
  async (dispatch, getState) => {
    const known = getVenueAttendeeSelector(getState(), { attendeeId });
    // The id is written after the spread, so it replaces one that the record brings along.
    if (known) return { ...known, id: attendeeId };
    const ownId = personSelector(getState())?.id;
    const found = await dispatch(getPeopleByUserProfileIds(eventId, ownId, [attendeeId]));
    if (found?.[0]) return { ...found[0], id: attendeeId };
    // An answer without the person shows a toast. When the result is undefined, none is shown from
    // here.
    if (found !== undefined) showToast(errors.attendeeNotFound);
    return undefined;
  };
