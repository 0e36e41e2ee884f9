/*
 * Draws one row of the conversation list: the picture, the name with the time of the last message,
 * and up to two lines of that message. An unread message gets a dot on the picture and a bolder
 * text in the colour of the title. The time is worded relative to today, so the row also has to
 * render again when the day changes.
 */
import { StyleSheet } from 'react-native';
import { Avatar } from '@/components/avatars/Avatar';
import { spoken } from '@/foundation/texts/spoken';
import { edgedIn, inColor, ruledIn } from '@/foundation/theme/colorStyles';
import { BADGE_COLOR_CURRENT } from '@/foundation/theme/colors';
import { T60, T71, T81 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { getDateIndicator, useToday } from '@/foundation/time/messageTimes';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import { Box, Press, Words } from '@/platform/listElements';

type Props = {
  userProfile?: { firstName?: string; lastName?: string; photoUrl?: string };
  /** Milliseconds since the epoch. */
  timestamp?: number;
  message?: string;
  /** Somebody else wrote it, and it is unread. */
  showIndicator?: boolean;
  onPress: () => void;
};

/**
 * The row has exactly this height whether its message fills two lines, one or none, so a list can
 * work out positions without measuring.
 */
export const CHAT_ITEM_HEIGHT = 93;
const PICTURE = 52;

/** A conversation in the list of them, with its last message. */
export function ChatListItem({
  userProfile = {},
  timestamp,
  message = '',
  showIndicator = false,
  onPress,
}: Props) {
  // Called for its effect alone: it renders the row again on a new day, without which "Yesterday"
  // would not replace the time in an open list.
  useToday();
  // The skin colour edges the dot, so that it stands out from the picture beneath it.
  const { backgroundCardsColor, backgroundSkinColor, mainTextColor, mainTitleColor } =
    useTheme().colors;
  // The empty default makes a missing profile work here, with all three fields undefined.
  const { firstName, lastName, photoUrl } = userProfile;
  const name = concatFirstAndLastNames(firstName, lastName);
  const title = inColor(mainTitleColor);
  const plain = inColor(mainTextColor);
  return (
    <Press onPress={onPress} look={[styles.row, ruledIn(backgroundCardsColor)]}>
      <Box look={styles.person}>
        <Avatar imageUrl={photoUrl} firstName={firstName} lastName={lastName} size={PICTURE} />
        {showIndicator ? (
          <Box aria-label={spoken.unread} look={[styles.dot, edgedIn(backgroundSkinColor)]} />
        ) : null}
      </Box>
      <Box look={styles.words}>
        <Box look={styles.top}>
          <Words numberOfLines={1} look={[T60, styles.name, title]}>
            {name}
          </Words>
          <Words look={[T81, plain]}>{getDateIndicator(timestamp)}</Words>
        </Box>
        {message ? (
          <Words
            numberOfLines={2}
            look={showIndicator ? [T71, styles.unread, title] : [T71, plain]}
          >
            {message}
          </Words>
        ) : null}
      </Box>
    </Press>
  );
}

/**
 * The dot's border lies inside its 14 points, which leaves 14 - 2 × 2 = 10 for the badge colour.
 * The name takes all the free width, so a long one is cut and the time stays at the right edge.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, height: CHAT_ITEM_HEIGHT },
  person: { position: 'relative' }, // browsers have another default
  dot: {
    position: 'absolute',
    top: 0,
    right: 0,
    width: 14,
    height: 14,
    borderRadius: 7,
    borderWidth: 2,
    backgroundColor: BADGE_COLOR_CURRENT,
  },
  words: { flex: 1, gap: 2 },
  top: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1 },
  unread: { fontWeight: '600' },
});
