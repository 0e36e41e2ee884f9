/*
 * Lists a speaker's sessions under a title. The sessions are looked up in the store by the
 * speaker's id and decorated for the session card, so the list fills by itself once the agenda's
 * sessions arrive. Presses on a session, a speaker or a video go to the shared session actions.
 */
import { StyleSheet, View } from 'react-native';
import { SessionComponentVesk } from '@/agenda/components/card/SessionComponentVesk';
import { useSessionActions } from '@/agenda/components/card/useSessionActions';
import { decorateSessionsSelector } from '@/agenda/sessionSelectors';
import { getSpeakerSessions } from '@/agenda/speakerSelectors';
import { CardTitle } from '@/components/cards/CardTitle';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { speakers } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';

/** The sessions in which a speaker speaks. */
export function SpeakerSessionsCard({ speakerId }: { speakerId: number }) {
  const { mainTitleColor } = useTheme().colors;
  const sessions = useStoreSelector((state) =>
    decorateSessionsSelector(state, { sessions: getSpeakerSessions(state, speakerId) }),
  );
  // Tells the shared actions that these presses come from outside the agenda.
  const { onPress, onPressSpeaker, playVideo } = useSessionActions({ isFromAgenda: false });
  // Nothing is drawn without sessions, not even the title. This return stands below the hooks,
  // because React needs the same hooks to run on every render.
  if (sessions.length === 0) return null;
  return (
    <View style={styles.card}>
      <CardTitle text={speakers.speakerSessions} color={mainTitleColor} style={styles.title} />
      {sessions.map((session, index) => (
        <SessionComponentVesk
          key={session.id}
          session={session}
          isFirst={index === 0}
          onPress={onPress}
          onPressSpeaker={onPressSpeaker}
          playVideo={playVideo}
        />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginTop: VERTICAL_MARGIN_CURRENT * 1.5 },
  title: { marginBottom: 12, marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
