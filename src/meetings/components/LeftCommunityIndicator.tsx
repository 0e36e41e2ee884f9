/*
 * Draws a small tag with the person's first name and a fixed text, and nothing at all when the
 * participant is missing or not hidden.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import type { MeetingPerson } from '@/api/endpoints/meetingPeople';
import { Text } from '@/components/text/Text';
import { mySchedule } from '@/foundation/texts';
import { BADGE_ERROR_COLOR, GREY_800 } from '@/foundation/theme/colors';
import { T80 } from '@/foundation/theme/textStyles';

type Props = {
  participant?: Pick<MeetingPerson, 'firstName' | 'isHidden'>;
  /**
   * Applied after the tag's own style, so it can override it.
   */
  style?: StyleProp<ViewStyle>;
};

/** Says of a meeting that the other person has left the community. */
export const LeftCommunityIndicator = ({ participant, style }: Props) =>
  participant?.isHidden ? (
    <View style={[styles.tag, style]}>
      <Text style={[T80, styles.text]}>
        {`${participant.firstName} ${mySchedule.hasLeftNetworking}`.trim()}
      </Text>
    </View>
  ) : null;

/**
 * The tag is as wide as its text, up to the full width, where a long name wraps.
 */
const styles = StyleSheet.create({
  tag: {
    alignSelf: 'flex-start',
    maxWidth: '100%',
    borderRadius: 4,
    paddingHorizontal: 6,
    paddingVertical: 2,
    backgroundColor: BADGE_ERROR_COLOR,
  },
  text: { fontWeight: 'bold', color: GREY_800 },
});
