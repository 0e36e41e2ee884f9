/*
 * Fills the place of the latest message while a channel has none: two lines of text and a button.
 * Where the button leads is up to the parent, which passes `openConversation`; in
 * `ChatConversationCard` that opens the whole channel, not a thread.
 */
import { StyleSheet, View } from 'react-native';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { Text } from '@/components/text/Text';
import { chat } from '@/foundation/texts';
import { CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/** Invites to write a channel's first message. */
export function EmptyChatConversationCard({ openConversation }: { openConversation: () => void }) {
  const { colors } = useTheme();
  const line = [T71, { color: colors.mainTextColor }];
  return (
    <View style={[styles.card, { backgroundColor: colors.backgroundCardsColor }]}>
      <View style={styles.lines}>
        <Text style={line}>{chat.emptyConversationFirst}</Text>
        <Text style={line}>{chat.emptyConversationSecond}</Text>
      </View>
      <VeskPrimaryButton
        text={chat.startConversation}
        iconName="arrow-right-line-vesk"
        iconRight
        backgroundColor={colors.mainColor}
        borderColor={colors.mainColor}
        buttonTextColor={colors.buttonTextColor}
        onPress={openConversation}
      />
    </View>
  );
}

/**
 * At 128 this is 35 lower than the 163 of `ConversationCard`, so what is below moves down by that
 * much once the first message replaces it.
 */
const styles = StyleSheet.create({
  card: {
    ...CARD_BORDER_CURRENT,
    height: 128,
    gap: 12,
    alignItems: 'center',
    justifyContent: 'center',
  },
  lines: { alignItems: 'center' },
});
