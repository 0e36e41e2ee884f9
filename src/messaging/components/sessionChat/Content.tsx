/*
 * Lays out one chat message: author and text above, reply photos, time and the reply count below.
 * It is drawn on top of the press area in `ConversationCard`, so its styles decide which touches
 * it keeps and which fall through to open the channel. Only the reply count takes presses itself,
 * to open the thread.
 */
import { StyleSheet, View } from 'react-native';
import type { SessionChatMessage } from '@/chatModule/types';
import { AuthorRow } from '@/components/avatars/AuthorRow';
import { PressArea } from '@/components/buttons/PressArea';
import { repliesText } from '@/components/conversation/repliesText';
import { Text } from '@/components/text/Text';
import { GREY_500 } from '@/foundation/theme/colors';
import { BUTTON_TOUCH_AREA_CURRENT } from '@/foundation/theme/sizes';
import { T71, T80, T81 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';
import { useToday } from '@/foundation/time/messageTimes';
import { ReplyPhotos } from '@/messaging/components/sessionChat/ReplyPhotos';

/**
 * The thread callback is optional because `ConversationCard` leaves it out for the previous
 * message, which is only there to fade away.
 */
type Props = { message: SessionChatMessage; openSessionChatThreadScreen?: () => void };

/** A message with its author and its answers. Touches go through all of it but the answers. */
export function Content({ message, openSessionChatThreadScreen }: Props) {
  useToday();
  const { mainTextColor } = useTheme().colors;
  const mainColor = useMainColorOn('backgroundCardsColor');
  // The text is cut after three lines, 54 high at a line height of 18, since the card around it
  // has a fixed height and cannot grow with a long message.
  return (
    <View style={styles.content}>
      <View style={styles.message}>
        <AuthorRow
          name={message.name}
          work={message.titleAndCompany}
          photoUrl={message.photoUrl}
          isHost={message.isHost}
        />
        <Text numberOfLines={3} style={[T71, styles.text, { color: mainTextColor }]}>
          {message.messageText}
        </Text>
      </View>
      <View style={styles.footer}>
        <View style={styles.facts}>
          <ReplyPhotos photoUrls={message.photoUrls} />
          <Text style={[T81, styles.note]}>{message.time}</Text>
          <Text style={[T81, styles.note]}>•</Text>
        </View>
        <PressArea hitSlop={BUTTON_TOUCH_AREA_CURRENT} onPress={openSessionChatThreadScreen}>
          <Text style={[T80, { color: mainColor }]}>{repliesText(message.replyCount)}</Text>
        </PressArea>
      </View>
    </View>
  );
}

/**
 * With `box-none` a view ignores touches but its children may take them; with `none` the children
 * ignore them, too. The containers down to the reply count therefore need `box-none`, and the
 * author, text and facts need `none`. With the default value, a touch on the text would stop there
 * and never reach the press area beneath.
 */
const styles = StyleSheet.create({
  content: { flex: 1, gap: 8, padding: 16, pointerEvents: 'box-none' },
  message: { flex: 1, gap: 8, pointerEvents: 'none' },
  text: { lineHeight: 18 },
  footer: { flexDirection: 'row', alignItems: 'center', gap: 6, pointerEvents: 'box-none' },
  facts: { flexDirection: 'row', alignItems: 'center', gap: 6, pointerEvents: 'none' },
  note: { color: GREY_500 },
});
