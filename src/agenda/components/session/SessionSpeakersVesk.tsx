/*
 * Lists the speakers of a session with their roles and passes a pressed one to goToSpeaker. Rows
 * and roles are matched by position, so the roles are used just when there are as many of them as
 * rows.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { SectionTitle } from '@/agenda/components/session/SectionTitle';
import type { DecoratedSession, Speaker } from '@/agenda/types';
import { PersonListItemVesk } from '@/components/avatars/PersonListItemVesk';
import { personTypes } from '@/components/avatars/types';
import { agenda } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';

/** Speaker by speaker. Somebody with several roles leaves it open which one a row would show. */
export function getSessionSpeakerRoles({ speakers, speakersList }: DecoratedSession) {
  // For speakers 1 and 2, with Host and Chair for 1 and Guest for 2, this gives three roles for
  // two rows, and the result is an empty list.
  const roles = speakersList.flatMap(({ id }) =>
    speakers.filter(({ speakerId }) => speakerId === id).map(({ role }) => role),
  );
  return roles.length === speakersList.length ? roles : [];
}

/**
 * goToSpeaker should stay the same function between renders, or memo can't spare the list a
 * redraw.
 */
type Props = { session: DecoratedSession; goToSpeaker: (speaker: Speaker) => void };

/** Who speaks in a session. */
export const SessionSpeakersVesk = memo(({ session, goToSpeaker }: Props) => {
  const { speakersList } = session;
  // After an empty result roles[index] is undefined, and the rows get no role.
  const roles = getSessionSpeakerRoles(session);
  if (speakersList.length === 0) return null;
  return (
    <View style={styles.section}>
      <SectionTitle style={styles.title}>{agenda.speakers}</SectionTitle>
      {speakersList.map((speaker, index) => (
        <PersonListItemVesk
          // biome-ignore lint/suspicious/noArrayIndexKey: the same person may be listed twice
          key={index}
          person={speaker}
          role={roles[index]}
          type={personTypes.SPEAKER}
          onPress={goToSpeaker}
        />
      ))}
    </View>
  );
});

const styles = StyleSheet.create({
  section: {
    marginVertical: VERTICAL_MARGIN_CURRENT,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  title: { marginBottom: VERTICAL_MARGIN_CURRENT / 2 },
});
