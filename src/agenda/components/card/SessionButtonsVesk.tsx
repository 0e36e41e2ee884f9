import { StyleSheet } from 'react-native';
import { RegistrationButton } from '@/agenda/components/seats/RegistrationButton';
import type { DecoratedSession } from '@/agenda/types';
import { HeartButton } from '@/components/buttons/HeartButton';
import { Box } from '@/platform/listElements';

type Props = {
  session: DecoratedSession;
  isSessionOver: boolean;
  /** Without a seat, the heart stands at the end of the video's line. */
  isBesideVideo: boolean;
  addToMyFavorites: (session: DecoratedSession) => unknown;
  registerForSession: (session: DecoratedSession) => void;
};

/** At the foot of a card: a seat, where one can be had, and the heart. */
export function SessionButtonsVesk({
  session,
  isSessionOver,
  isBesideVideo,
  addToMyFavorites,
  registerForSession,
}: Props) {
  const { registration, hasTickets, isRegistrable } = session;
  const hasSeats = registration && (!hasTickets || isRegistrable) && !isSessionOver;
  return (
    <Box look={hasSeats ? styles.row : [styles.alone, isBesideVideo && styles.besideVideo]}>
      {hasSeats ? (
        <RegistrationButton session={session} registerForSession={registerForSession} />
      ) : null}
      <HeartButton
        key={session.id} // a phone's list uses its cards again, and a second press may still wait
        aria-label={`Favourite: ${session.title}`}
        isFavourite={session.isAddedToSchedule}
        toggle={() => addToMyFavorites(session)}
      />
    </Box>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginTop: 12 },
  alone: { alignSelf: 'flex-end', marginTop: 12 },
  besideVideo: { marginTop: -40 },
});
