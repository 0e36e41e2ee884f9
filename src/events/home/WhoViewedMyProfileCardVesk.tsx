import { ScrollView, StyleSheet, View } from 'react-native';
import type { ClassicPerson } from '@/api/records/community';
import { CardTitle } from '@/components/cards/CardTitle';
import { AttendeeCardVesk } from '@/events/home/AttendeeCardVesk';
import { useProfileViewers } from '@/events/home/useProfileViewers';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { community } from '@/foundation/texts';
import { HORIZONTAL_SCREEN_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { openChatWith } from '@/messaging/actions';

/** The people who looked at this person's profile. */
export function WhoViewedMyProfileCardVesk() {
  const { colors } = useTheme();
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  const viewers = useProfileViewers();
  if (viewers.length === 0) return null;

  const goToChat = ({
    id: targetId,
    firstName,
    lastName,
    photoUrl,
    title,
    company,
  }: ClassicPerson) =>
    dispatch(openChatWith({ targetId, firstName, lastName, photoUrl, title, company }, navigation));

  return (
    <View style={styles.card}>
      <CardTitle text={community.whoViewedMyProfile} color={colors.mainTitleColor} />
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        style={styles.row}
        contentContainerStyle={styles.people}
      >
        {viewers.map((viewer) => (
          <AttendeeCardVesk
            key={viewer.id}
            attendee={viewer}
            goToAttendeePage={({ id: attendeeId }) =>
              attendeeId && navigation.navigate('AttendeePage', { attendeeId })
            }
            goToChat={() => goToChat(viewer)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: 12 },
  /** From one edge of the screen to the other. */
  row: { marginHorizontal: -HORIZONTAL_SCREEN_MARGIN_CURRENT },
  people: { gap: 12, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
