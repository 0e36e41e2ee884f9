import { type ImageStyle, type StyleProp, StyleSheet } from 'react-native';
import { ImageBlob } from '@/components/avatars/ImageBlob';
import { type PersonType, personTypes } from '@/components/avatars/types';
import { usePicture } from '@/components/avatars/usePicture';
import { Picture } from '@/components/pictures/Picture';
import { GREY_400 } from '@/foundation/theme/colors';
import {
  ATTENDEE_THUMB_SIZE,
  SECONDARY_BORDER_RADIUS,
  SPEAKER_THUMB_SIZE,
} from '@/foundation/theme/sizes';

type Props = {
  thumbnailUrl?: string | null;
  type?: PersonType;
  /** Of an attendee's picture, and of every placeholder. */
  style?: StyleProp<ImageStyle>;
};

/** A person's small picture: round for attendees, square for speakers. */
export function PersonListItemImage({ thumbnailUrl, type = personTypes.ATTENDEE, style }: Props) {
  const picture = usePicture(thumbnailUrl);
  const isSpeaker = type === personTypes.SPEAKER;
  if (picture) {
    const look = isSpeaker ? [styles.speaker, styles.waiting] : [styles.attendee, style];
    return <Picture {...picture} style={look} />;
  }
  return (
    <ImageBlob
      icon
      size={isSpeaker ? SPEAKER_THUMB_SIZE : ATTENDEE_THUMB_SIZE}
      style={[isSpeaker && styles.speaker, style]}
    />
  );
}

const styles = StyleSheet.create({
  attendee: {
    width: ATTENDEE_THUMB_SIZE,
    height: ATTENDEE_THUMB_SIZE,
    borderRadius: ATTENDEE_THUMB_SIZE / 2,
  },
  speaker: {
    width: SPEAKER_THUMB_SIZE,
    height: SPEAKER_THUMB_SIZE,
    borderRadius: SECONDARY_BORDER_RADIUS.borderRadius as number,
  },
  waiting: { backgroundColor: GREY_400 },
});
