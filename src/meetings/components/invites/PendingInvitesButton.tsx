import { StyleSheet, View } from 'react-native';
import { personSelector } from '@/community/selectors';
import { LinkVesk } from '@/components/buttons/LinkVesk';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { mySchedule } from '@/foundation/texts';
import {
  BUTTON_TOUCH_AREA_CURRENT_2X,
  CARD_BORDER_MEDIUM_CURRENT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { CountedTitle } from '@/meetings/components/invites/CountedTitle';
import { filterPendingInvites } from '@/meetings/meetingList';
import { useGetMeetingsQuery } from '@/meetings/services/meetingsApi';

/** Leads to the invitations that wait for an answer, if there are any. */
export function PendingInvitesButton() {
  const navigation = useAppNavigation();
  const { backgroundCardsColor } = useTheme().colors;
  const eventId = useStoreSelector(eventIdSelector);
  const personId = useStoreSelector(personSelector)?.id;
  const { data } = useGetMeetingsQuery(
    { eventId },
    { refetchOnMountOrArgChange: true, refetchOnReconnect: true, skip: !eventId },
  );
  const count = filterPendingInvites(data, personId).length;
  if (count === 0) return null;
  return (
    <View style={[styles.card, { backgroundColor: backgroundCardsColor }]}>
      <CountedTitle title={mySchedule.invitesButtonTitle} count={count} />
      <LinkVesk
        text={mySchedule.invitesButtonPressText}
        hitSlop={BUTTON_TOUCH_AREA_CURRENT_2X}
        style={{ backgroundColor: backgroundCardsColor }}
        onPress={() => navigation.navigate('PendingInvites')}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    ...CARD_BORDER_MEDIUM_CURRENT,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT,
    marginTop: VERTICAL_MARGIN_CURRENT,
    padding: 12,
    paddingLeft: VERTICAL_MARGIN_CURRENT,
  },
});
