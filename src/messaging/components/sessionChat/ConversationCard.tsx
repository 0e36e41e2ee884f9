import { useLayoutEffect, useRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import type { SessionChatMessage } from '@/chatModule/types';
import { PressArea } from '@/components/buttons/PressArea';
import { AuthoredPlaceholder } from '@/components/cards/AuthoredPlaceholder';
import { Shimmer } from '@/components/loaders/Shimmer';
import { SMOOTH } from '@/foundation/theme/motion';
import { CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { Content } from '@/messaging/components/sessionChat/Content';

/** Milliseconds. */
const GOING = 800;
const COMING = 300;

/** A message fades out below the one that takes its place. The first one comes at once. */
function useChange(messageId?: string, hasPrevious = false) {
  const going = useRef(new Animated.Value(0)).current;
  const coming = useRef(new Animated.Value(0)).current;
  // biome-ignore lint/correctness/useExhaustiveDependencies: each message comes once
  useLayoutEffect(() => {
    const fade = (value: Animated.Value, toValue: number, duration: number) =>
      Animated.timing(value, { toValue, duration, ...SMOOTH });
    going.setValue(1);
    coming.setValue(0);
    const change = Animated.parallel([
      fade(going, 0, GOING),
      Animated.sequence([Animated.delay(hasPrevious ? COMING : 0), fade(coming, 1, COMING)]),
    ]);
    change.start();
    return () => change.stop();
  }, [going, coming, messageId]);
  const scale = coming.interpolate({ inputRange: [0, 1], outputRange: [0.8, 1] });
  return { going: { opacity: going }, coming: { opacity: coming, transform: [{ scale }] } };
}

type Props = {
  message: SessionChatMessage;
  previousMessage?: SessionChatMessage;
  isLoading: boolean;
  openSessionChatScreen: () => void;
  openSessionChatThreadScreen: () => void;
};

function LatestMessage({ message, previousMessage, ...open }: Omit<Props, 'isLoading'>) {
  const { backgroundCardsColor: backgroundColor } = useTheme().colors;
  const hasPrevious = Boolean(previousMessage?.messageId);
  const { going, coming } = useChange(message.messageId, hasPrevious);
  return (
    <View style={[styles.card, { backgroundColor }]}>
      {previousMessage && hasPrevious ? (
        <Animated.View aria-hidden style={[styles.layer, styles.untouched, going]}>
          <Content message={previousMessage} />
        </Animated.View>
      ) : null}
      <Animated.View style={[styles.layer, coming]}>
        <PressArea
          aria-label={[message.name, message.messageText].filter(Boolean).join(': ')}
          onPress={open.openSessionChatScreen}
          style={({ pressed }) => [styles.layer, styles.card, pressed && styles.pressed]}
        />
        <Content message={message} openSessionChatThreadScreen={open.openSessionChatThreadScreen} />
      </Animated.View>
    </View>
  );
}

/** The latest message of a channel, which changes as people write. */
export function ConversationCard({ isLoading, ...message }: Props) {
  if (!isLoading) return <LatestMessage {...message} />;
  return (
    <AuthoredPlaceholder style={styles.card}>
      {[0, 1, 2].map((reply) => (
        <Shimmer key={reply} width={22} height={22} isRound />
      ))}
    </AuthoredPlaceholder>
  );
}

const styles = StyleSheet.create({
  card: { ...CARD_BORDER_CURRENT, height: 163 },
  layer: StyleSheet.absoluteFill,
  untouched: { pointerEvents: 'none' },
  pressed: { backgroundColor: 'rgba(128, 128, 128, 0.15)' },
});
