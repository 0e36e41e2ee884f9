/*
 * Shows an update with its date, and turns the text into a profile link once the attendee behind a
 * profile view is known. The hook looks in the store first and fetches the attendee only if
 * needed; the result returns through the same selector. Until then, or if the fetch fails, the
 * plain text stands.
 */
import { useEffect } from 'react';
import type { EventUpdate } from '@/api/records/messages';
import { fetchSingleAttendee } from '@/community/actions';
import { getAttendeeSelector } from '@/community/memberSelectors';
import { TarvoLinkVesk } from '@/components/browser/TarvoLinkVesk';
import { Text } from '@/components/text/Text';
import { networkValidator } from '@/foundation/connection/connectivity';
import { PUSH_TYPE } from '@/foundation/constants';
import { getIsKindKnown, useIsVenueEnabled } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { EventUpdateDate } from '@/messaging/components/updates/EventUpdateDate';
import { ViewProfileLink } from '@/messaging/components/updates/ViewProfileLink';

/** Who viewed the profile, if the community has a page of them. Who is not on the device is asked for. */
function useViewer({ action, eventId, triggeredBy }: EventUpdate) {
  const dispatch = useStoreDispatch();
  const isVenue = useIsVenueEnabled();
  const hasPage = useStoreSelector((state) => state.eventData.isCommunityEnabled);
  // Undefined for other kinds of update and without a community page, which switches off both the
  // lookup and the fetch below.
  const attendeeId = action === PUSH_TYPE.profile_view && hasPage ? triggeredBy : undefined;
  const viewer = useStoreSelector((state) =>
    attendeeId ? getAttendeeSelector(state, { attendeeId }) : undefined,
  );
  const isKindKnown = useStoreSelector(getIsKindKnown);
  // Waits until the kind of event is known, since `isVenue` alone could not yet be relied on to
  // rule out the fetch. Once the viewer is in the store this turns false, and the effect has
  // nothing more to do.
  const isMissing = !viewer && isKindKnown && !isVenue;

  useEffect(() => {
    // The event id comes from the update itself, not from the event that is open.
    if (!attendeeId || !eventId || !isMissing) return;
    const look = async () => {
      if (await networkValidator()) await dispatch(fetchSingleAttendee(eventId, attendeeId));
    };
    look().catch(() => {}); // the plain text says it, too
  }, [dispatch, attendeeId, eventId, isMissing]);
  return viewer;
}

/** A word of the organiser, or somebody's look at the person's profile. */
export function EventUpdateMessageItem({ update }: { update: EventUpdate }) {
  const { mainTextColor } = useTheme().colors;
  const viewer = useViewer(update);
  return (
    <>
      <EventUpdateDate timestamp={update.created} />
      {viewer ? (
        <ViewProfileLink text={update.text} attendee={viewer} />
      ) : (
        <TarvoLinkVesk mainTextColor={mainTextColor}>
          <Text selectable style={[T71, { color: mainTextColor }]}>
            {update.text}
          </Text>
        </TarvoLinkVesk>
      )}
    </>
  );
}
