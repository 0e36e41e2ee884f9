/*
 * Shows the guest's avatar beside the name, with the job title and company underneath. It draws
 * straight from the given participant and keeps no state.
 */
import { StyleSheet, View } from 'react-native';
import { AttendeeShortBio } from '@/components/avatars/AttendeeShortBio';
import { Avatar } from '@/components/avatars/Avatar';
import { Text } from '@/components/text/Text';
import { BUTTON_HEIGHT } from '@/foundation/theme/sizes';
import { T60, T70, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';
import type { Guest } from '@/meetings/types';

/** Whom the person is about to invite. */
export function NewMeetingHeader({ participant }: { participant: Guest }) {
  const { mainTitleColor, mainTextColor } = useTheme().colors;
  const { firstName, lastName, photoUrl, title, company } = participant;
  // The name has the heading role, so screen readers can announce it as one and jump to it. It is
  // cut after two lines, which bounds the height that a long name can take.
  return (
    <View style={styles.header}>
      <Avatar imageUrl={photoUrl} firstName={firstName} lastName={lastName} />
      <View style={styles.texts}>
        <Text role="heading" numberOfLines={2} style={[T60, { color: mainTitleColor }]}>
          {concatFirstAndLastNames(firstName, lastName)}
        </Text>
        <AttendeeShortBio
          title={title}
          company={company}
          joiner="@"
          titleTextStyle={[T71, { color: mainTextColor }]}
          companyTextStyle={[T70, { color: mainTextColor }]}
        />
      </View>
    </View>
  );
}

/**
 * The same padding on both sides keeps the content in the middle and its ends free for a button's
 * width and 8 more: a BUTTON_HEIGHT of 48 leaves 56 on either side. flexShrink lets long texts
 * wrap in the space beside the avatar instead of running past the row.
 */
const styles = StyleSheet.create({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    paddingHorizontal: BUTTON_HEIGHT + 8,
    paddingBottom: 8,
  },
  texts: { flexShrink: 1 },
});
