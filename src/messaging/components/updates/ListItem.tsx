/*
 * Draws the card around one event update and chooses what goes inside it: an update whose action
 * is the meeting one gets the meeting layout, and the rest share the general one.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { EventUpdate } from '@/api/records/messages';
import { EVENT_UPDATE_ACTION } from '@/foundation/constants';
import { CARD_BORDER_CURRENT, VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { EventUpdateMessageItem } from '@/messaging/components/updates/EventUpdateMessageItem';
import { MeetingMessageItem } from '@/messaging/components/updates/MeetingMessageItem';

/** The card of one update. */
export const ListItem = memo(function ListItem({ update }: { update: EventUpdate }) {
  const { colors } = useTheme();
  const isMeeting = update.action === EVENT_UPDATE_ACTION.meeting;
  // Both components take the same `update` prop, so the single `Content` tag below can render
  // either; they have to keep that prop in common.
  const Content = isMeeting ? MeetingMessageItem : EventUpdateMessageItem;
  return (
    <View style={styles.row}>
      <View style={[styles.card, { backgroundColor: colors.backgroundCardsColor }]}>
        <Content update={update} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: { paddingBottom: VERTICAL_MARGIN_CURRENT / 2 },
  card: { ...CARD_BORDER_CURRENT, gap: 8, padding: VERTICAL_MARGIN_CURRENT },
});
