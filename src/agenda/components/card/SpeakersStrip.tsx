/*
 * Draws speakers as pressable entries: a photo, an underlined name, then a line of work and a line
 * with the role where there are any. One speaker alone is returned without a strip, with up to two
 * lines for the full name; any other number goes into a sideways strip of entries with a fixed
 * width. The theme is read once in the strip and handed down, and a press gives the whole speaker
 * back to the caller.
 */
import { StyleSheet } from 'react-native';
import type { Speaker } from '@/agenda/types';
import { Avatar } from '@/components/avatars/Avatar';
import { inColor } from '@/foundation/theme/colorStyles';
import { BACKGROUND_CARDS_COLOR_CURRENT } from '@/foundation/theme/colors';
import { isColorHexString } from '@/foundation/theme/colorTools';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT as MARGIN } from '@/foundation/theme/sizes';
import { T70, T71 } from '@/foundation/theme/textStyles';
import type { Theme } from '@/foundation/theme/types';
import { useTheme } from '@/foundation/theme/useTheme';
import { concatFirstAndLastNames, fullName } from '@/foundation/utilities/names';
import { Press, Strip, Words } from '@/platform/listElements';

const PHOTO = 48;

const nameOf = ({ firstname, lastname }: Speaker) => concatFirstAndLastNames(firstname, lastname);

/** "Pilot @ Longwave," */
function workOf({ title, company, role }: Speaker) {
  // The "@" is joined on only where there is a company, so a missing one leaves no stray sign
  // behind the title.
  const work = concatFirstAndLastNames(title, company && `@ ${company}`);
  // The comma leads on to the role, which stands on a line of its own below. Without a role it
  // would dangle: the same pilot then reads "Pilot @ Longwave".
  return work && role ? `${work},` : work;
}

type Props = { speakers: Speaker[]; onPressSpeaker: (speaker: Speaker) => void };

type EntryProps = Omit<Props, 'speakers'> & { speaker: Speaker; isAlone: boolean; theme: Theme };

function Entry({ speaker, isAlone, onPressSpeaker, theme }: EntryProps) {
  const color = inColor(theme.colors.mainTextColor);
  const work = workOf(speaker);
  return (
    <Press look={isAlone ? styles.alone : styles.entry} onPress={() => onPressSpeaker(speaker)}>
      <Avatar
        imageUrl={speaker.thumbnailUrl}
        firstName={speaker.firstname}
        lastName={speaker.lastname}
        size={PHOTO}
        style={styles.photo}
      />
      <Words numberOfLines={isAlone ? 2 : 1} look={[T70, styles.name, color]}>
        {isAlone ? fullName(speaker) : nameOf(speaker)}
      </Words>
      {work ? (
        <Words numberOfLines={1} look={[T71, color]}>
          {work}
        </Words>
      ) : null}
      {speaker.role ? (
        <Words numberOfLines={1} look={[T71, color]}>
          {speaker.role}
        </Words>
      ) : null}
    </Press>
  );
}

/** Who speaks. Scrolls sideways where there are several. */
export function SpeakersStrip({ speakers, onPressSpeaker }: Props) {
  const theme = useTheme();
  const { backgroundCardsColor: cardColor } = theme.colors;
  // An empty list doesn't count as alone: it ends in a strip without entries.
  const isAlone = speakers.length === 1;
  const entries = speakers.map((speaker, index) => (
    <Entry
      // biome-ignore lint/suspicious/noArrayIndexKey: a speaker may stand there twice
      key={index}
      speaker={speaker}
      isAlone={isAlone}
      onPressSpeaker={onPressSpeaker}
      theme={theme}
    />
  ));
  if (isAlone) return entries;
  return (
    <Strip
      look={styles.strip}
      edgeColor={isColorHexString(cardColor) ? cardColor : BACKGROUND_CARDS_COLOR_CURRENT}
    >
      {entries}
    </Strip>
  );
}

// The photo stands in an entry's margin, so that the texts need no column of their own.
const entry = {
  justifyContent: 'center',
  minHeight: PHOTO + 8,
  paddingLeft: PHOTO + 8,
} as const;

/**
 * With a photo of 48, an entry is at least 56 high and keeps 56 free on its left; a top of 4
 * centres the photo at that least height. In the strip, 214 - 56 - 8 leaves 150 points for the
 * texts.
 */
const styles = StyleSheet.create({
  strip: { marginHorizontal: -MARGIN },
  alone: entry,
  entry: { ...entry, width: 214, paddingRight: 8 },
  photo: { position: 'absolute', left: 0, top: 4 },
  name: { textDecorationLine: 'underline' },
});
