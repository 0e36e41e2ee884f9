/*
 * Shows whether the person has a seat in a session and decides what a press does. With a
 * connection, a press leads to the choice of tickets if there are none, to the caller's
 * registerForSession if nothing stands in the way, and otherwise to a toast with the reason. The
 * button itself changes no seat.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import type { DecoratedSession } from '@/agenda/types';
import { ToggleAccessibilityButton } from '@/components/buttons/ToggleAccessibilityButton';
import { networkValidator } from '@/foundation/connection/connectivity';
import { MAX_LIMIT_REACHED, OVERLAPPING } from '@/foundation/constants';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda, errors } from '@/foundation/texts';
import { showToast } from '@/foundation/toast';

/** Why no seat can be saved, in words. */
const refusals: Partial<Record<string, string>> = {
  [MAX_LIMIT_REACHED]: agenda.maxLimitReached,
  [OVERLAPPING]: agenda.overlappingMsg,
};

type Props = {
  session: DecoratedSession;
  registerForSession: (session: DecoratedSession) => void;
  style?: StyleProp<ViewStyle>;
};

/** Saves a seat in a session, or gives it back. */
export function RegistrationButton({ session, registerForSession, style }: Props) {
  const navigation = useAppNavigation();
  // The store holds the id of the session being registered, so only the button of that session
  // shows as loading.
  const isLoading = useStoreSelector(
    (state) => state.tickets.registeringToSessionWithId === session.id,
  );
  const { isRegistered, registrationFull, hasTickets, disableType } = session;

  function press() {
    if (!hasTickets) navigation.navigate('SelectAgendaTickets');
    else if (disableType === '') registerForSession(session);
    else showToast(refusals[String(disableType)] ?? errors.registrationFailed);
  }

  // A full session disables the button only for somebody without a seat; whoever has one can still
  // press it.
  return (
    <ToggleAccessibilityButton
      isToggled={isRegistered}
      icon={isRegistered ? 'seat-saved' : 'seat-line-vesk'}
      text={isRegistered ? agenda.seatSaved : agenda.saveSeat}
      isLoading={isLoading}
      disabled={isLoading || (registrationFull && !isRegistered)}
      onPress={() => networkValidator(press)}
      style={style}
    />
  );
}
