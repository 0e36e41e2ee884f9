import { StyleSheet, View } from 'react-native';
import { RegistrationButton } from '@/agenda/components/seats/RegistrationButton';
import type { DecoratedSession } from '@/agenda/types';
import { HeartButton } from '@/components/buttons/HeartButton';

type Props = {
  session: DecoratedSession;
  isSessionOver: boolean;
  addToMyFavorites: (session: DecoratedSession) => unknown;
  registerForSession: (session: DecoratedSession) => void;
};

/** At the foot of a card: a seat, where one can be had, and the heart. */
export function SessionButtonsVesk({
  session,
  isSessionOver,
  addToMyFavorites,
  registerForSession,
}: Props) {
  const { registration, hasTickets, isRegistrable } = session;
  const hasSeats = registration && (!hasTickets || isRegistrable) && !isSessionOver;
  return (
    <View style={styles.row}>
      {hasSeats ? (
        <RegistrationButton session={session} registerForSession={registerForSession} />
      ) : null}
      <HeartButton
        aria-label={`Favourite: ${session.title}`}
        isFavourite={session.isAddedToSchedule}
        toggle={() => addToMyFavorites(session)}
        style={styles.heart}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', marginTop: 12 },
  heart: { marginLeft: 'auto' },
});
