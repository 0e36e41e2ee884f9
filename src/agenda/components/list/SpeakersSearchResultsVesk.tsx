/*
 * Lists found speakers under a heading, three at first, with a button that shows the rest or hides
 * them again. It closes with the heading for the sessions, which the list draws underneath, so
 * both headings come and go with this block. Whether the block is to be seen isn't decided here:
 * the list header folds it away when a search finds nobody, and meanwhile passes in the last
 * speakers found.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import type { Speaker } from '@/agenda/types';
import { Avatar } from '@/components/avatars/Avatar';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { Text } from '@/components/text/Text';
import { agenda } from '@/foundation/texts';
import { PRESSED_OPACITY } from '@/foundation/theme/colors';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T60, T70, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';

/** Speakers that show before anybody asks for all. */
const FEW = 3;

/**
 * Speakers are keyed by id, so the same one must not occur twice.
 */
type Props = { speakers: Speaker[]; onPressSpeaker: (speaker: Speaker) => void };

/** The speakers that the agenda's search finds, above the sessions. */
export function SpeakersSearchResultsVesk({ speakers, onPressSpeaker }: Props) {
  const { mainTitleColor: color } = useTheme().colors;
  // Lasts as long as the block is mounted: after "see all", the results of a later search open in
  // full as well.
  const [isSeeAll, setIsSeeAll] = useState(false);
  // With five speakers, three show beside the button, and a press brings all five. With three or
  // fewer there is no button, and the slice already holds everyone, so the flag makes no
  // difference.
  return (
    <View style={styles.block}>
      <View style={styles.titles}>
        <Text role="heading" style={[T60, { color }]}>
          {agenda.speakers}
        </Text>
        {speakers.length > FEW ? (
          <VeskSecondaryButton
            aria-label={isSeeAll ? agenda.seeLess : agenda.seeAll}
            onPress={() => setIsSeeAll(!isSeeAll)}
            style={styles.clear}
          >
            <Text style={[T70, styles.link, { color }]}>
              {isSeeAll ? agenda.seeLess : agenda.seeAll}
            </Text>
          </VeskSecondaryButton>
        ) : null}
      </View>
      {(isSeeAll ? speakers : speakers.slice(0, FEW)).map((speaker) => (
        <Pressable
          key={speaker.id}
          role="button"
          onPress={() => onPressSpeaker(speaker)}
          style={({ pressed }) => [styles.speaker, pressed && styles.pressed]}
        >
          <Avatar
            imageUrl={speaker.thumbnailUrl}
            firstName={speaker.firstname}
            lastName={speaker.lastname}
            radius={16}
          />
          <View style={styles.texts}>
            <Text numberOfLines={1} style={[T70, { color }]}>
              {concatFirstAndLastNames(speaker.firstname, speaker.lastname)}
            </Text>
            {speaker.company ? (
              <Text numberOfLines={1} style={[T81, { color }]}>
                {speaker.company}
              </Text>
            ) : null}
          </View>
        </Pressable>
      ))}
      <Text role="heading" style={[T60, styles.sessions, { color }]}>
        {agenda.sessions}
      </Text>
    </View>
  );
}

/**
 * The texts take the width that the photo leaves over, which is what makes a long name or company
 * end in an ellipsis instead of running out of the row.
 */
const styles = StyleSheet.create({
  block: { gap: 16, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  titles: { flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  clear: { backgroundColor: 'transparent' },
  link: { textDecorationLine: 'underline' },
  speaker: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  pressed: { opacity: PRESSED_OPACITY },
  texts: { flex: 1 },
  sessions: { marginVertical: 8 },
});
