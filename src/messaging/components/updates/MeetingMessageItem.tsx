/*
 * Lays out one meeting update: its date with a badge for the kind of change, then what happened,
 * then an underlined link. The text arrives as one string and is split by `deriveBodyAndLinkText`.
 * The kind of change picks both the badge and, through `useOpenMeeting`, the screen that a press
 * on the link opens.
 */
import { StyleSheet, View } from 'react-native';
import type { EventUpdate } from '@/api/records/messages';
import { IconBadge, type IconBadgeProps } from '@/components/avatars/IconBadge';
import { Text } from '@/components/text/Text';
import { MEETING_NOTIFICATION_TYPE } from '@/foundation/constants';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { T70, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { trackingActions } from '@/foundation/tracking/tables';
import { deriveBodyAndLinkText } from '@/messaging/components/updates/deriveBodyAndLinkText';
import { EventUpdateDate } from '@/messaging/components/updates/EventUpdateDate';

const { CREATED, CONFIRMED } = MEETING_NOTIFICATION_TYPE;

/**
 * A kind that has no entry here falls back to the error badge when it is rendered.
 */
const badges: Record<string, IconBadgeProps> = {
  [CREATED]: { type: 'warning', icon: 'arrow-right-up-line' },
  [CONFIRMED]: { type: 'success' },
};

/** An invitation leads to its meeting, all else to the schedule, where a meeting may have gone. */
function useOpenMeeting({ meetingId, meetingNotificationType: change }: EventUpdate) {
  const navigation = useAppNavigation();
  return () => {
    // An update with no meeting id or no kind opens the plain schedule, just as a confirmed one
    // does. Past this check the id is known to be set, so both branches below can pass it on.
    if (!meetingId || !change || change === CONFIRMED) navigation.navigate('MySchedule');
    else if (change !== CREATED) navigation.navigate('MySchedule', { deletedMeetingId: meetingId });
    else {
      // The same value under which the updates screen reports its page view.
      const page_type = trackingActions.viewUpdatesPage;
      navigation.navigate('SingleMeeting', { meetingId, type: 'in-app', page_type });
    }
  };
}

/** Somebody asked for a meeting, or answered. */
export function MeetingMessageItem({ update }: { update: EventUpdate }) {
  const { mainTextColor } = useTheme().colors;
  const open = useOpenMeeting(update);
  const { text, created, meetingNotificationType: change } = update;
  // For "X accepted." the link text is empty, so no link is drawn. The split also drops the final
  // full stop, which is put back below for the body alone.
  const { bodyText, linkText } = deriveBodyAndLinkText(text);
  return (
    <>
      <View style={styles.top}>
        <EventUpdateDate timestamp={created} />
        {change ? (
          <IconBadge {...(badges[change] ?? { type: 'error' })} style={styles.badge} />
        ) : null}
      </View>
      {bodyText ? (
        <Text selectable style={[T71, { color: mainTextColor }]}>{`${bodyText}.`}</Text>
      ) : null}
      {linkText ? (
        <Text role="link" onPress={open} style={[T70, styles.link, { color: mainTextColor }]}>
          {linkText}
        </Text>
      ) : null}
    </>
  );
}

const styles = StyleSheet.create({
  top: { flexDirection: 'row', alignItems: 'center' },
  badge: { marginLeft: 'auto' },
  /** Room for a fingertip, which takes none from the card. */
  link: {
    alignSelf: 'flex-start',
    marginVertical: -12,
    paddingVertical: 12,
    textDecorationLine: 'underline',
  },
});
