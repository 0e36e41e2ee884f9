import { memo } from 'react';
import { StyleSheet } from 'react-native';
import type { MatchedPerson } from '@/api/records/matchmaking';
import { MutualInterests } from '@/community/components/matchmaking/MutualInterests';
import { Avatar } from '@/components/avatars/Avatar';
import { filledWith, inColor } from '@/foundation/theme/colorStyles';
import { GREY_400, OFF_WHITE_400 } from '@/foundation/theme/colors';
import {
  MATCHMAKING_COMMUNITY_AVATAR_IMAGE_SIZE as AVATAR_SIZE,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import { Box, Press, Words } from '@/platform/listElements';

// All of it stays the same, so that a row is drawn anew only with its person.
type Props = {
  attendee: MatchedPerson;
  ownInterests: string[];
  open: (attendee: MatchedPerson) => void;
};

/** Points. A row grows with what it says. */
export const ITEM_HEIGHT = 90;

/** Somebody in the matchmaking community. */
export const CommunityListItem = memo(function CommunityListItem(props: Props) {
  const { attendee, ownInterests, open } = props;
  const { firstName, lastName, thumbnailUrl, title, company, interests } = attendee;
  const { colors, colorMode } = useTheme();
  const { mainTitleColor, mainTextColor, backgroundCardsColor } = colors;
  const lineColor = colorMode === 'dark' ? backgroundCardsColor : OFF_WHITE_400;
  return (
    <Press onPress={() => open(attendee)} look={styles.row}>
      <Avatar
        imageUrl={thumbnailUrl}
        firstName={firstName}
        lastName={lastName}
        size={AVATAR_SIZE}
      />
      <Box look={styles.texts}>
        <Words numberOfLines={1} look={[T60, inColor(mainTitleColor)]}>
          {concatFirstAndLastNames(firstName, lastName)}
        </Words>
        {title || company ? (
          <Words numberOfLines={2} look={[T71, inColor(mainTextColor)]}>
            {title}
            {title && company ? (
              <Words isInline look={inColor(GREY_400)}>
                {' • '}
              </Words>
            ) : null}
            {company}
          </Words>
        ) : null}
        <MutualInterests interests={interests} own={ownInterests} color={mainTextColor} />
      </Box>
      <Box look={[styles.line, filledWith(lineColor)]} />
    </Press>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    minHeight: ITEM_HEIGHT,
    paddingVertical: 12,
    paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
  },
  texts: { flex: 1 },
  line: { position: 'absolute', bottom: 0, left: 0, right: 0, height: 1 },
});
