/*
 * Puts a round button above the tab bar that leads to the person's schedule, with a count of the
 * invitations they still have to answer. The outer component decides from the event's settings and
 * the current tab whether there is a button at all. Only then is the inner one mounted, which
 * loads the meetings and counts the invitations among them.
 */
import { StyleSheet } from 'react-native';
import { personSelector } from '@/community/selectors';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { FloatVesk } from '@/components/screen/FloatVesk';
import { getCurrentTab } from '@/events/selectors';
import { eventIdSelector, useScheduledMeetingsEnabled } from '@/foundation/event/selectors';
import { useBottomTabBarHeight } from '@/foundation/hooks/useBottomTabBarHeight';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { SELECTED_EVENT_STACK_SCREENS_NAMES, TAB_TYPES } from '@/foundation/navigation/routeNames';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { mySchedule } from '@/foundation/texts';
import { mixWithWhite } from '@/foundation/theme/colorTools';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { PendingInvitesCounter } from '@/meetings/components/invites/PendingInvitesCounter';
import { filterPendingInvites } from '@/meetings/meetingList';
import { useGetMeetingsQuery } from '@/meetings/services/meetingsApi';

/**
 * Width and height are both this, and the corner radius is half of it, which makes the button a
 * circle.
 */
const SIZE = 3.75 * VERTICAL_MARGIN_CURRENT;
/**
 * The button is left out on these. The type admits undefined so that `includes` accepts a tab
 * without a type, which is never in the list.
 */
const COVERED_TABS: (string | undefined)[] = [
  TAB_TYPES.AGENDA,
  TAB_TYPES.CUSTOM,
  TAB_TYPES.ONSITE_ENGAGE,
];

/**
 * A component of its own, because hooks can't be called conditionally: while the button is hidden,
 * nothing here subscribes or asks for meetings.
 */
function ScheduleButton() {
  const navigation = useAppNavigation();
  const { mainColor, buttonTextColor: color } = useTheme().colors;
  const bottom = useBottomTabBarHeight() + VERTICAL_MARGIN_CURRENT;
  const eventId = useStoreSelector(eventIdSelector);
  const personId = useStoreSelector(personSelector)?.id;
  // Nothing is asked while there is no event id. Each mount asks again even if the answer is
  // cached, so the count is renewed when somebody comes back from a tab without the button.
  const { data } = useGetMeetingsQuery(
    { eventId, deletedMeetingId: null },
    { refetchOnMountOrArgChange: true, skip: !eventId },
  );
  // Zero while the meetings are loading or the person isn't known, so the counter stays away until
  // both are there.
  const invites = filterPendingInvites(data, personId).length;

  return (
    <FloatVesk position={{ right: HORIZONTAL_SCREEN_MARGIN_CURRENT, bottom }}>
      <PrimaryAccessibilityButton
        aria-label={mySchedule.headerTitle}
        icon="calendar-line-vesk"
        iconProps={{ size: 32, color }}
        onPress={() => navigation.navigate(SELECTED_EVENT_STACK_SCREENS_NAMES.MY_SCHEDULE)}
        style={[styles.button, { borderColor: mixWithWhite(mainColor, 0.7) }]}
      />
      {invites > 0 ? (
        <PendingInvitesCounter pendingInvitesNumber={invites} style={styles.counter} />
      ) : null}
    </FloatVesk>
  );
}

/** Floats over the tabs, but for those that need the room. */
export function MyScheduleButton() {
  const hasMeetings = useScheduledMeetingsEnabled();
  // Selects a plain yes or no, not the tab itself, so a move between two tabs that both show the
  // button leaves the value as it was.
  const isCovered = useStoreSelector((state) =>
    COVERED_TABS.includes(getCurrentTab(state).tabType),
  );
  return hasMeetings && !isCovered ? <ScheduleButton /> : null;
}

/**
 * The counter hangs 4 over the button's corner and takes no touches, so a press on it reaches the
 * button below.
 */
const styles = StyleSheet.create({
  button: {
    width: SIZE,
    height: SIZE,
    maxHeight: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 1,
    paddingHorizontal: 0,
  },
  counter: { position: 'absolute', top: -4, right: -4, pointerEvents: 'none' },
});
