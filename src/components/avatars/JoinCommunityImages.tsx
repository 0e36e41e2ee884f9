/*
 * Draws a short row of overlapping circles, followed by a count of the members beyond those shown.
 * The faces are either members' photos or the bundled drawings, never a mix, and a feature flag
 * has a say in which. The whole row is hidden from screen readers.
 */
import { StyleSheet, View } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { ATTENDEES_TO_SHOW } from '@/foundation/constants';
import { featureFlagKeys, useFeatureFlag } from '@/foundation/flags/featureFlags';
import { WHITE } from '@/foundation/theme/colors';
import { AVATAR_IMAGE_SIZE } from '@/foundation/theme/sizes';
import { T62 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

/** Stand for the members where their own faces aren't shown. */
const drawnFaces: number[] = [
  require('@/assets/images/community/attendee1.png'),
  require('@/assets/images/community/attendee2.png'),
  require('@/assets/images/community/attendee3.png'),
  require('@/assets/images/community/male_a.png'),
];

/** From a thousand on in thousands: "12k". */
export const formatAttendeesCount = (count: number) =>
  count < 1000 ? String(count) : `${Math.round(count / 1000)}k`;

type Props = {
  total?: number;
  /** Those with a picture first. */
  peopleWithImages: { photoUrl?: string }[];
  avatarSize?: number;
};

/** A row of members that overlap, and how many more there are. */
export function JoinCommunityImages({
  total = 0,
  peopleWithImages,
  avatarSize: size = AVATAR_IMAGE_SIZE,
}: Props) {
  const { colors } = useTheme();
  const color = useMainColorOn('backgroundCardsColor');
  const showsMembers = useFeatureFlag(featureFlagKeys.showMembersThumbnails);
  // An empty array flattens to nothing, so people with a missing or empty photoUrl drop out here.
  const pictures = peopleWithImages.flatMap(({ photoUrl }) => photoUrl || []);
  // Photos need both the flag and at least one picture. They are strings and the drawings are
  // numbers from require, which is how the loop below tells an Avatar from a Picture.
  const faces = showsMembers && pictures.length > 0 ? pictures : drawnFaces;
  // Zero or negative while the total fits into the row, and then no count is drawn. What is left
  // is shortened: 999 stays "999", 1499 becomes "1k" and 1500 "2k".
  const others = total - ATTENDEES_TO_SHOW;
  const circle = { width: size, height: size, borderRadius: size / 2 };
  // Pulls a circle over a third of the one before it: at a size of 60, each starts 40 after the
  // last.
  const overlap = { marginLeft: -size / 3 };

  // With a total of 0 there is no count, and the row may hold one face more in its place.
  return (
    <View aria-hidden style={styles.row}>
      {faces.slice(0, total === 0 ? ATTENDEES_TO_SHOW + 1 : ATTENDEES_TO_SHOW).map((face, at) => {
        // The first face has nothing to overlap, and a negative margin would shift the whole row.
        const look = [styles.face, at > 0 && overlap];
        // biome-ignore-start lint/suspicious/noArrayIndexKey: faces have no name here
        return typeof face === 'string' ? (
          <Avatar key={at} imageUrl={face} size={size} style={look} />
        ) : (
          <Picture key={at} source={face} style={[circle, look]} />
        );
        // biome-ignore-end lint/suspicious/noArrayIndexKey: faces have no name here
      })}
      {others > 0 ? (
        <View
          style={[
            styles.face,
            styles.count,
            circle,
            overlap,
            { borderColor: color, backgroundColor: colors.backgroundCardsColor },
          ]}
        >
          <Text style={[T62, { color }]}>+{formatAttendeesCount(others)}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The count's circle uses face too, for the width of its border; its own borderColor comes later
 * in the list and replaces the white.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'center' },
  face: { borderWidth: 1, borderColor: WHITE },
  count: { alignItems: 'center', justifyContent: 'center' },
});
