/*
 * Draws the bar below a person's page, with a button for the chat and, where the event has
 * scheduled meetings, one for a new meeting. The chat button dispatches an action that also gets
 * the navigation, and `NewMeeting` receives the same handler, so both ways into the chat act
 * alike. The meeting button reports the press to tracking and then sets the state that makes
 * `NewMeeting` visible.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { FooterBar } from '@/components/screen/FooterBar';
import { eventIdSelector, useScheduledMeetingsEnabled } from '@/foundation/event/selectors';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { attendeePageStrings, newMeeting } from '@/foundation/texts';
import {
  BUTTON_HEIGHT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  STICKY_BAR_BUTTON_WIDTH_COEFFICIENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import snowplowTracking, { events } from '@/foundation/tracking/collector';
import { safeStringify } from '@/foundation/utilities/json';
import { NewMeeting } from '@/meetings/embeds/NewMeeting';
import { openChatWith } from '@/messaging/actions';
import type { ChatPartner } from '@/messaging/types';

type Position = { pageX: number; pageY: number };

/**
 * The host is the signed-in person, whose id may still be undefined, and the guest is the one
 * whose page it is. A press without a position is tracked at 0, 0, so both coordinates are numbers
 * either way.
 */
function trackMeet(host_user_id: number | undefined, guest_user_id: number, at?: Position) {
  const { MEETING_AREA, MEET_CLICKED } = events.MEETING_AREA;
  const { COMMUNITY_MEMBER_VIEW: page_type } = events.EVENT_AREA;
  snowplowTracking.trackButtonClick({
    sub_category: MEETING_AREA,
    action: MEET_CLICKED,
    button_type: MEET_CLICKED,
    pos_x: at?.pageX ?? 0,
    pos_y: at?.pageY ?? 0,
    description: safeStringify({ page_type, host_user_id, guest_user_id }),
  });
}

/**
 * `targetId` is required on top of the chat's record because tracking and the new meeting know the
 * guest by it. For `NewMeeting` it is written over whatever `id` the record has, so it must come
 * after the spread.
 */
type Props = { person: ChatPartner & { targetId: number } };

/** The ways to get in touch with somebody, below their page. */
export function PersonFooter({ person }: Props) {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const { SCREEN_WIDTH } = useOrientationChange();
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const eventId = useStoreSelector(eventIdSelector);
  const ownId = useStoreSelector((state) => state.userProfile.person.id);
  const hasMeetings = useScheduledMeetingsEnabled();
  const [isMeeting, setIsMeeting] = useState(false);
  const openChat = () => dispatch(openChatWith(person, navigation));
  // An upper limit for each button. The buttons have `flex: 1` and share the row evenly, so it
  // takes effect once an even share would be wider, as it can be for a chat button that stands
  // alone.
  const maxWidth = STICKY_BAR_BUTTON_WIDTH_COEFFICIENT * SCREEN_WIDTH;

  return (
    <FooterBar style={[styles.bar, { backgroundColor }]}>
      {hasMeetings ? (
        <PrimaryAccessibilityButton
          text={newMeeting.meetButton}
          icon="cup-line-vesk"
          onPress={(press) => {
            trackMeet(ownId, person.targetId, press?.nativeEvent);
            setIsMeeting(true);
          }}
          style={[styles.button, { maxWidth }]}
        />
      ) : null}
      <PrimaryAccessibilityButton
        text={attendeePageStrings.chat}
        icon="chat-3-line-vesk"
        onPress={openChat}
        style={[styles.button, { maxWidth }]}
      />
      {hasMeetings ? (
        <NewMeeting
          visible={isMeeting}
          onDismiss={() => setIsMeeting(false)}
          guestAttendee={{ ...person, id: person.targetId }}
          eventId={eventId}
          openChat={openChat}
        />
      ) : null}
    </FooterBar>
  );
}

/**
 * Each button has a margin of 4 on both sides, so two neighbours stand 8 apart; at the edges the
 * padding of the bar is added to the 4.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT / 4 },
  button: { flex: 1, height: BUTTON_HEIGHT, marginHorizontal: 4 },
});
