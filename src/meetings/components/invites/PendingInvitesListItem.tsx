import { StyleSheet, View } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { Avatar } from '@/components/avatars/Avatar';
import { Shimmer } from '@/components/loaders/Shimmer';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import {
  CARD_BORDER_MEDIUM_CURRENT,
  ICON_SMALL_SIZE_CURRENT,
  SHIMMER_TEXT_HEIGHT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T60, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { InviteActionButtons } from '@/meetings/components/invites/InviteActionButtons';
import { LeftCommunityIndicator } from '@/meetings/components/LeftCommunityIndicator';
import { deriveMeetingTimeslot } from '@/meetings/deriveMeetingTimeslot';
import type { TimedMeeting } from '@/meetings/types';
import { useMeetingData } from '@/meetings/useMeetingData';

function Detail({ icon, text }: { icon: GlyphName; text: string }) {
  const { mainTextColor } = useTheme().colors;
  return text ? (
    <View style={styles.detail}>
      <CustomIcon name={icon} size={ICON_SMALL_SIZE_CURRENT} color={mainTextColor} />
      <Text style={[T71, styles.text, { color: mainTextColor }]}>{text}</Text>
    </View>
  ) : null;
}

/** An invitation that waits for an answer. */
export function PendingInvitesListItem({ meeting }: { meeting: TimedMeeting }) {
  const { backgroundCardsColor, mainTitleColor } = useTheme().colors;
  const { timezone } = useStoreSelector(getEvent);
  const { participant, title, location } = useMeetingData(meeting, true);
  return (
    <View style={[styles.card, { backgroundColor: backgroundCardsColor }]}>
      <View style={styles.top}>
        <View style={styles.host}>
          <LeftCommunityIndicator participant={participant} />
          <View style={styles.person}>
            <Avatar
              imageUrl={participant?.photoUrl}
              firstName={participant?.firstName}
              lastName={participant?.lastName}
              size={48}
            />
            {title ? (
              <Text numberOfLines={2} style={[T60, styles.text, { color: mainTitleColor }]}>
                {title}
              </Text>
            ) : (
              <Shimmer width="50%" height={SHIMMER_TEXT_HEIGHT} />
            )}
          </View>
        </View>
        <InviteActionButtons meeting={meeting} participant={participant} />
      </View>
      <Detail icon="map-pin-2-line" text={location} />
      <Detail
        icon="time-line"
        text={deriveMeetingTimeslot(meeting.times, meeting.duration, timezone)}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: { ...CARD_BORDER_MEDIUM_CURRENT, gap: 8, padding: VERTICAL_MARGIN_CURRENT },
  top: { flexDirection: 'row', alignItems: 'flex-start', gap: 12, marginBottom: 4 },
  host: { flex: 1, gap: 8 },
  person: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  detail: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  text: { flexShrink: 1 },
});
