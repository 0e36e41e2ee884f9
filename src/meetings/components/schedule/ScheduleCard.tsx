/*
 * Draws the card of one schedule row and picks its form by the item's status: a session, a free
 * timeslot or a meeting. The three forms share useCardStyle, which turns an entry of
 * SCHEDULE_ITEM_PROPERTIES into a least height and a look. Sessions and meetings open their own
 * screens when pressed, while a free timeslot is plain text.
 */
import { StyleSheet, View, type ViewStyle } from 'react-native';
import { updateCurrentSession } from '@/agenda/actions';
import type { TimedMeeting } from '@/api/records/meetings';
import { PressArea } from '@/components/buttons/PressArea';
import { SecondaryAccessibilityButton } from '@/components/buttons/SecondaryAccessibilityButton';
import { Text } from '@/components/text/Text';
import { SCHEDULE_ITEM_PROPERTIES } from '@/foundation/constants';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { mySchedule } from '@/foundation/texts';
import { CARD_BACKGROUND_ON_WHITE } from '@/foundation/theme/colors';
import { CARD_BORDER_MEDIUM_CURRENT, VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { LeftCommunityIndicator } from '@/meetings/components/LeftCommunityIndicator';
import { CardText } from '@/meetings/components/schedule/CardText';
import { ScheduleItemStatus } from '@/meetings/components/schedule/ScheduleItemStatus';
import type { ScheduledSession, ScheduleItemKind, ScheduleRow } from '@/meetings/types';
import { useMeetingData } from '@/meetings/useMeetingData';

/**
 * MeetingCard compares its type with these objects by identity, so useMeetingData has to return
 * the very entries of this table; an equal copy would show neither the pending note nor the
 * respond button.
 */
const { SESSION, PENDING_GUEST, PENDING_HOST, FREE_TIMESLOT } = SCHEDULE_ITEM_PROPERTIES;

/** A kind's height is its least one: long names have room. */
function useCardStyle({ style: { height, ...look } }: ScheduleItemKind, more = 0): ViewStyle[] {
  const { backgroundCardsColor } = useTheme().colors;
  // Later styles win, so a kind's look can replace the theme's background. Its height was taken
  // out of the look above and comes back only as minHeight, or it would fix the card's size.
  return [styles.card, { minHeight: height + more, backgroundColor: backgroundCardsColor }, look];
}

function SessionCard({ session }: { session: ScheduledSession }) {
  const navigation = useAppNavigation();
  const dispatch = useStoreDispatch();
  const style = useCardStyle(SESSION);
  return (
    <PressArea
      style={[...style, styles.content]}
      onPress={() => {
        // The route parameters don't say which session is meant, so its id goes into the store
        // before the screen opens.
        dispatch(updateCurrentSession(session.id));
        navigation.navigate('Session', { isFromAgenda: false });
      }}
    >
      <CardText title={session.title} location={session.location} />
    </PressArea>
  );
}

function FreeTimeslot() {
  const { mainTextColor } = useTheme().colors;
  return (
    <View style={[...useCardStyle(FREE_TIMESLOT), styles.content]}>
      <Text style={[T81, styles.note, { color: mainTextColor }]}>
        {mySchedule.freeTimeslotText}
      </Text>
    </View>
  );
}

type MeetingProps = { meeting: TimedMeeting; isConflicting: boolean };

/**
 * The respond button is a sibling of the press area and not its child, so that one pressable
 * doesn't sit inside another.
 */
function MeetingCard({ meeting, isConflicting }: MeetingProps) {
  const navigation = useAppNavigation();
  const { type, title, location, participant } = useMeetingData(meeting);
  const { mainTextColor } = useTheme().colors;
  // A hidden participant raises the least height by one and a half vertical margins; a visible
  // one, or none at all, adds nothing.
  const style = useCardStyle(type, participant?.isHidden ? 1.5 * VERTICAL_MARGIN_CURRENT : 0);
  // Shared by the card and the respond button: responding starts on the meeting's own screen, and
  // nothing is answered from here.
  const open = () => navigation.navigate('SingleMeeting', { meeting });
  return (
    <View style={style}>
      <PressArea style={styles.content} onPress={open}>
        <View style={styles.besideStatus}>
          <LeftCommunityIndicator participant={participant} />
          <CardText title={title} location={location} />
        </View>
        <View style={styles.status}>
          <ScheduleItemStatus type={type} isConflicting={isConflicting} />
        </View>
        {type === PENDING_HOST ? (
          <View style={styles.noteBox}>
            <Text style={[T81, styles.note, { color: mainTextColor }]}>
              {mySchedule.pendingResponse}
            </Text>
          </View>
        ) : null}
      </PressArea>
      {type === PENDING_GUEST ? (
        <SecondaryAccessibilityButton
          isSmall
          text={mySchedule.respondButtonText}
          onPress={open}
          style={styles.respond}
        />
      ) : null}
    </View>
  );
}

/** A seat, a meeting or the time that one has left free. */
export function ScheduleCard({ item, isConflicting }: Pick<ScheduleRow, 'item' | 'isConflicting'>) {
  // Sessions have to be caught first: having no status, they would fail the next test too and be
  // drawn as meetings. Only meetings are told about conflicts.
  if (!item.status) return <SessionCard session={item} />;
  if (item.status === FREE_TIMESLOT.type) return <FreeTimeslot />;
  return <MeetingCard meeting={item} isConflicting={isConflicting} />;
}

/**
 * The transparent border keeps its 2 points of room, so a look that merely colours it doesn't
 * shift the content. The status disc is 32 wide and stands 12 from the right edge, so it reaches
 * 44 inwards; the text ends at 12 + 44 = 56, which leaves 12 between them.
 */
const styles = StyleSheet.create({
  card: { ...CARD_BORDER_MEDIUM_CURRENT, flex: 1, borderWidth: 2, borderColor: 'transparent' },
  content: { flexGrow: 1, justifyContent: 'center', gap: 6, padding: 12 },
  besideStatus: { gap: 6, paddingRight: 44 },
  status: { position: 'absolute', top: 12, right: 12 },
  respond: { alignSelf: 'flex-start', marginLeft: 12, marginBottom: 12 },
  note: { fontStyle: 'italic' },
  noteBox: {
    alignSelf: 'flex-start',
    paddingHorizontal: 8,
    paddingVertical: 4,
    borderRadius: 6,
    backgroundColor: CARD_BACKGROUND_ON_WHITE,
  },
});
