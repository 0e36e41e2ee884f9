/*
 * Draws either a placeholder or the latest message of a channel, fading over from the one before
 * when the id changes. Two layers share the card: a press area that opens the channel, and the
 * content above it, which lets touches through except on the reply count.
 */
import { StyleSheet, View } from 'react-native';
import type { SessionChatMessage } from '@/chatModule/types';
import { PressArea } from '@/components/buttons/PressArea';
import { AuthoredPlaceholder } from '@/components/cards/AuthoredPlaceholder';
import { Shimmer } from '@/components/loaders/Shimmer';
import { CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { Content } from '@/messaging/components/sessionChat/Content';
import { CrossFade } from '@/platform/crossFade';

type Props = {
  message: SessionChatMessage;
  previousMessage?: SessionChatMessage;
  isLoading: boolean;
  openSessionChatScreen: () => void;
  openSessionChatThreadScreen: () => void;
};

/** The latest message of a channel, which changes as people write. */
export function ConversationCard({
  message,
  previousMessage,
  isLoading,
  openSessionChatScreen,
  openSessionChatThreadScreen,
}: Props) {
  const { backgroundCardsColor: backgroundColor } = useTheme().colors;
  // Returns before `message` is read, which may still be an empty object. The three round shimmers
  // of 22 match the size and the highest number of pictures in `ReplyPhotos`.
  if (isLoading) {
    return (
      <AuthoredPlaceholder style={styles.card}>
        {[0, 1, 2].map((reply) => (
          <Shimmer key={reply} width={22} height={22} isRound />
        ))}
      </AuthoredPlaceholder>
    );
  }
  // The id tells `CrossFade` that another message has come, while an update with the same id keeps
  // it. The press area has to stand before `Content`, as later siblings are drawn on top. A
  // missing name or text is left out of the label together with its colon.
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <CrossFade
        id={message.messageId}
        before={previousMessage?.messageId ? <Content message={previousMessage} /> : null}
      >
        <PressArea
          aria-label={[message.name, message.messageText].filter(Boolean).join(': ')}
          onPress={openSessionChatScreen}
          style={({ pressed }) => [styles.area, pressed && styles.pressed]}
        />
        <Content message={message} openSessionChatThreadScreen={openSessionChatThreadScreen} />
      </CrossFade>
    </View>
  );
}

/**
 * The placeholder and the message share the height of 163, so the layout does not jump when
 * loading ends.
 */
const styles = StyleSheet.create({
  card: { ...CARD_BORDER_CURRENT, height: 163 },
  area: { ...StyleSheet.absoluteFill, ...CARD_BORDER_CURRENT },
  pressed: { backgroundColor: 'rgba(128, 128, 128, 0.15)' },
});
