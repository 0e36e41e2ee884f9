import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import type { Speaker } from '@/agenda/types';
import { ImageBlob } from '@/components/avatars/ImageBlob';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT as MARGIN } from '@/foundation/theme/sizes';
import { T70, T71 } from '@/foundation/theme/textStyles';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';

const PHOTO = 48;

type Press = (speaker: Speaker) => void;
type Props = { speakers: Speaker[]; onPressSpeaker: Press; mainTextColor: string };

const nameOf = ({ firstname, lastname }: Speaker) => concatFirstAndLastNames(firstname, lastname);

/** "Dr. Jane Doe, PhD" */
function wholeNameOf(speaker: Speaker) {
  const name = [speaker.prefix, nameOf(speaker)].filter(Boolean).join(' ');
  return speaker.suffix ? `${name}, ${speaker.suffix}` : name;
}

function workOf({ title, company, role }: Speaker) {
  const work = company ? `${title} @ ${company}` : title;
  return work && role ? `${work},` : work;
}

type EntryProps = {
  speaker: Speaker;
  isAlone: boolean;
  onPressSpeaker: Press;
  mainTextColor: string;
};

function Entry({ speaker, isAlone, onPressSpeaker, mainTextColor }: EntryProps) {
  const color = { color: mainTextColor };
  const rest = [workOf(speaker), speaker.role].filter(Boolean);
  return (
    <Pressable
      role="button"
      onPress={() => onPressSpeaker(speaker)}
      style={({ pressed }) => [styles.entry, !isAlone && styles.narrow, pressed && styles.pressed]}
    >
      {speaker.thumbnailUrl ? (
        <Picture source={speaker.thumbnailUrl} style={styles.photo} />
      ) : (
        <ImageBlob icon size={PHOTO} />
      )}
      <View style={styles.texts}>
        <Text numberOfLines={isAlone ? 2 : 1} style={[T70, styles.name, color]}>
          {isAlone ? wholeNameOf(speaker) : nameOf(speaker)}
        </Text>
        {rest.map((line) => (
          <Text key={line} numberOfLines={1} style={[T71, color]}>
            {line}
          </Text>
        ))}
      </View>
    </Pressable>
  );
}

/** Who speaks. Scrolls sideways where there are several. */
export function SpeakersStrip({ speakers, ...rest }: Props) {
  if (speakers.length === 1) {
    return (
      <View style={styles.alone}>
        <Entry isAlone speaker={speakers[0]} {...rest} />
      </View>
    );
  }
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      overScrollMode="never"
      bounces={false}
      style={styles.strip}
      contentContainerStyle={styles.content}
    >
      {speakers.map((speaker, index) => (
        // biome-ignore lint/suspicious/noArrayIndexKey: a speaker may stand there twice
        <Entry key={index} isAlone={false} speaker={speaker} {...rest} />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  alone: { marginTop: 4 },
  strip: { marginTop: 4, marginHorizontal: -MARGIN },
  content: { paddingHorizontal: MARGIN },
  entry: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 4 },
  narrow: { width: 214 },
  pressed: { opacity: 0.5 },
  photo: { width: PHOTO, height: PHOTO, borderRadius: PHOTO / 2 },
  texts: { flex: 1 },
  name: { textDecorationLine: 'underline' },
});
