import { StyleSheet, View } from 'react-native';
import type { MeetingPerson } from '@/api/endpoints/meetingPeople';
import { AttendeeShortBio } from '@/components/avatars/AttendeeShortBio';
import { Avatar } from '@/components/avatars/Avatar';
import type { IconBadgeProps } from '@/components/avatars/IconBadge';
import { Text } from '@/components/text/Text';
import { SCHEDULE_ITEM_PROPERTIES } from '@/foundation/constants';
import { T50_MEDIUM, T60, T61 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import { LeftCommunityIndicator } from '@/meetings/components/LeftCommunityIndicator';
import type { ScheduleItemKind } from '@/meetings/types';

type Props = {
  participant?: MeetingPerson;
  intro: string;
  type: ScheduleItemKind;
  badge: IconBadgeProps;
};

/** Whom the meeting is with, and what they wrote. */
export function MeetingHeader({ participant, intro, type, badge }: Props) {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  const { firstName, lastName, photoUrl, title, company } = participant ?? {};
  return (
    <View style={styles.header}>
      <Avatar imageUrl={photoUrl} firstName={firstName} lastName={lastName} badge={badge} />
      {participant ? (
        <>
          <Text
            role="heading"
            numberOfLines={2}
            style={[T50_MEDIUM, styles.centred, { color: mainTitleColor }]}
          >
            {concatFirstAndLastNames(firstName, lastName)}
          </Text>
          <AttendeeShortBio
            title={title}
            company={company}
            joiner="@"
            titleTextStyle={[T61, styles.centred, { color: mainTextColor }]}
            companyTextStyle={[T60, { color: mainTextColor }]}
          />
          <LeftCommunityIndicator participant={participant} style={styles.middle} />
        </>
      ) : null}
      {type === SCHEDULE_ITEM_PROPERTIES.PENDING_GUEST && intro ? (
        <Text style={[T61, styles.centred, styles.intro, { color: mainTextColor }]}>"{intro}"</Text>
      ) : null}
    </View>
  );
}

const styles = StyleSheet.create({
  header: { alignItems: 'center', gap: 8, padding: 16, paddingBottom: 24 },
  middle: { alignSelf: 'center' },
  centred: { textAlign: 'center' },
  intro: { marginTop: 8, fontStyle: 'italic' },
});
