/*
 * Gathers the actions for a session in a bar: rate it, register, add it to the calendar, ask a
 * question. Each has its own condition, and without a single one the bar is left out. Registering
 * goes through useSeatActions, whose ticket sheet is drawn here along with the buttons.
 */
import { StyleSheet } from 'react-native';
import { RegistrationButton } from '@/agenda/components/seats/RegistrationButton';
import { useSeatActions } from '@/agenda/components/seats/useSeatActions';
import { useRating } from '@/agenda/components/session/useRating';
import { addEventToCalendar } from '@/agenda/services/calendar';
import {
  checkIfSessionIsOver,
  type SessionStatus,
  sessionLifecycleStatuses,
} from '@/agenda/sessionTimes';
import type { DecoratedSession } from '@/agenda/types';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { FooterBar } from '@/components/screen/FooterBar';
import { AskButton } from '@/engagement/embeds/AskButton';
import { RateSessionVesk } from '@/engagement/embeds/RateSessionVesk';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda } from '@/foundation/texts';
import {
  BUTTON_HEIGHT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  STICKY_BAR_BUTTON_WIDTH_COEFFICIENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = {
  session: DecoratedSession;
  sessionLifeCycleStatus: SessionStatus;
  /** The stage takes questions. */
  canAsk: boolean;
};

/** What a person can do about a session: as much of it as makes sense now. */
export function SessionFooter({ session, sessionLifeCycleStatus: status, canAsk }: Props) {
  const dispatch = useStoreDispatch();
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const rating = useRating(session);
  const { allowRating, showAddToCal } = useStoreSelector((state) => state.agenda.agendaSettings);
  const { registerForSession, ticketSheet } = useSeatActions();
  // isRegistrable counts just for a session with tickets. Without them the button stays, since its
  // press then leads to the ticket selection. The check for the end reads isVirtual, which the
  // session holds under another name, so it is added to the copy.
  const canRegister =
    session.registration &&
    (!session.hasTickets || session.isRegistrable) &&
    !checkIfSessionIsOver({ ...session, isVirtual: session.enableVirtualSession });
  // A session without a start time can't go into a calendar. The button disappears as soon as the
  // status is no longer BEFORE_START.
  const canAdd =
    showAddToCal &&
    session.absoluteStartTime !== null &&
    status === sessionLifecycleStatuses.BEFORE_START;
  // Comes after the hooks, which have to run on each render. The ticket sheet belongs to the bar,
  // so it goes too when the last action does.
  if (!allowRating && !canRegister && !canAdd && !canAsk) return null;

  return (
    <FooterBar style={[styles.bar, { backgroundColor }]}>
      {allowRating ? <RateSessionVesk {...rating} style={styles.button} /> : null}
      {canRegister ? (
        <RegistrationButton
          session={session}
          registerForSession={registerForSession}
          style={styles.button}
        />
      ) : null}
      {canAdd ? (
        <PrimaryAccessibilityButton
          icon="calendar-line-vesk"
          text={agenda.AddToCalendarVesk}
          onPress={() => dispatch(addEventToCalendar(session))}
          style={styles.button}
        />
      ) : null}
      {canAsk ? <AskButton style={styles.button} /> : null}
      {ticketSheet}
    </FooterBar>
  );
}

/**
 * Used as the padding of the bar and as the margin on both sides of a button, so the distance to
 * the edge equals the one between two buttons. With a screen margin of 20 it is 5, and both
 * distances are 10.
 */
const GAP = HORIZONTAL_SCREEN_MARGIN_CURRENT / 4;

/**
 * The buttons grow and shrink to share the row, but maxWidth keeps a single one from filling it. A
 * coefficient of 0.5 would give '50%'.
 */
const styles = StyleSheet.create({
  bar: { paddingHorizontal: GAP },
  button: {
    flexGrow: 1,
    flexShrink: 1,
    height: BUTTON_HEIGHT,
    maxWidth: `${100 * STICKY_BAR_BUTTON_WIDTH_COEFFICIENT}%`,
    marginHorizontal: GAP,
    paddingHorizontal: 8, // three of them fit a small phone
  },
});
