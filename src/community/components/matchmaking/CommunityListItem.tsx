import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { MatchedPerson } from '@/api/records/matchmaking';
import { MutualInterests } from '@/community/components/matchmaking/MutualInterests';
import { AttendeeShortBio } from '@/components/avatars/AttendeeShortBio';
import { Avatar } from '@/components/avatars/Avatar';
import { PressArea } from '@/components/buttons/PressArea';
import { Text } from '@/components/text/Text';
import { OFF_WHITE_400, PRESSED_OPACITY } from '@/foundation/theme/colors';
import {
  MATCHMAKING_COMMUNITY_AVATAR_IMAGE_SIZE as AVATAR_SIZE,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';

type Props = {
  attendee: MatchedPerson;
  /** Stays the same, so that a row is drawn anew only with its person. */
  open: (attendee: MatchedPerson) => void;
};

/** Points. A row grows with what it says. */
const ITEM_HEIGHT = 90;

/** Somebody in the matchmaking community. */
export const CommunityListItem = memo(function CommunityListItem({ attendee, open }: Props) {
  const { colors, colorMode } = useTheme();
  const bio = [T71, { color: colors.mainTextColor }];
  const { firstName, lastName, thumbnailUrl, title, company, interests } = attendee;
  return (
    <PressArea
      onPress={() => open(attendee)}
      style={({ pressed }) => [
        styles.row,
        { borderBottomColor: colorMode === 'dark' ? colors.backgroundCardsColor : OFF_WHITE_400 },
        pressed && { opacity: PRESSED_OPACITY },
      ]}
    >
      <Avatar
        imageUrl={thumbnailUrl}
        firstName={firstName}
        lastName={lastName}
        style={styles.avatar}
      />
      <View style={styles.texts}>
        <Text numberOfLines={1} style={[T60, { color: colors.mainTitleColor }]}>
          {concatFirstAndLastNames(firstName, lastName)}
        </Text>
        <AttendeeShortBio
          title={title}
          company={company}
          titleTextStyle={bio}
          companyTextStyle={bio}
          shortBioNumberOfLines={2}
        />
        <MutualInterests interests={interests} />
      </View>
    </PressArea>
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
    borderBottomWidth: 1,
  },
  avatar: { width: AVATAR_SIZE, height: AVATAR_SIZE, borderRadius: AVATAR_SIZE / 2 },
  texts: { flex: 1 },
});
