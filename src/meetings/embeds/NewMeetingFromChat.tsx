/*
 * Listens for the chat's request to meet somebody, looks up that person and opens the invitation
 * sheet for them. Requests wait for a short pause, then the guest is fetched, and only a guest who
 * was found is stored and shown. The guest and the open state are separate, so closing leaves the
 * sheet mounted.
 */
import { useEffect, useState } from 'react';
import { chatManagerEvents } from '@/chatModule/actions';
import { lazyPiece } from '@/components/screen/lazyScreen';
import { eventIdSelector } from '@/foundation/event/selectors';
import type { AsyncAction } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { getAttendee } from '@/meetings/services/getAttendee';
import type { Guest } from '@/meetings/types';
import { openVenueChat } from '@/messaging/actions';

/**
 * Loaded on demand, so the sheet's code isn't needed until somebody asks for a meeting.
 */
const NewMeeting = lazyPiece(async () => (await import('@/meetings/embeds/NewMeeting')).NewMeeting);

/** Milliseconds. Of requests closer to each other only the last one counts. */
const PAUSE = 300;

type Wish = { eventId: number; guest: Guest };

const findGuest =
  (userProfileId: unknown): AsyncAction<Promise<Wish | undefined>> =>
  async (dispatch, getState) => {
    const eventId = eventIdSelector(getState());
    // The chat's value is untyped. What isn't a number becomes NaN, which is falsy like 0, so no
    // lookup is made for it.
    const id = Number(userProfileId);
    const guest = eventId && id ? await dispatch(getAttendee(eventId, id)) : undefined;
    return guest && { eventId, guest };
  };

/** Opens the sheet for a new meeting when the chat asks for one, over whatever is on screen. */
export function NewMeetingFromChat() {
  const dispatch = useStoreDispatch();
  const [wish, setWish] = useState<Wish>();
  // Kept apart from `wish`: dropping the guest on closing would remove the sheet at once, along
  // with a request under way.
  const [isOpen, setIsOpen] = useState(false);

  useEffect(() => {
    let timer: ReturnType<typeof setTimeout>;
    const listener = chatManagerEvents.addListener('CREATE_NEW_MEETING', ({ userProfileId }) => {
      // Starts the pause anew. Of requests at 0 and 200 ms, only the second is looked up, at 500
      // ms.
      clearTimeout(timer);
      timer = setTimeout(async () => {
        const found = await dispatch(findGuest(userProfileId));
        // Without a guest, whatever was shown before stays as it is.
        if (!found) return;
        setWish(found);
        setIsOpen(true);
      }, PAUSE);
    });
    return () => {
      // Removing the listener alone would still let a waiting request run after the unmount.
      clearTimeout(timer);
      listener.remove();
    };
  }, [dispatch]);

  if (!wish) return null;
  return (
    <NewMeeting
      key={wish.guest.id}
      visible={isOpen}
      onDismiss={() => setIsOpen(false)}
      guestAttendee={wish.guest}
      eventId={wish.eventId}
      openChat={() => dispatch(openVenueChat(wish.guest))}
    />
  );
}
