/*
 * Shows that the chat failed, with a way to try again. The card holds no state: the parent starts
 * the attempt in `onPress` and reports it through `isLoading`, which swaps the link for a spinner.
 */
import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { Spinner } from '@/components/loaders/Spinner';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Text } from '@/components/text/Text';
import { chat } from '@/foundation/texts';
import { BUTTON_TOUCH_AREA_CURRENT, CARD_BORDER_CURRENT } from '@/foundation/theme/sizes';
import { T71, T71_700 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * While `isLoading` is true the press area is not drawn at all, so `onPress` cannot be called a
 * second time from here during an attempt.
 */
type Props = { onPress: () => void; isLoading: boolean };

/** The chat of the session could not be started. */
export function ChatErrorCard({ onPress, isLoading }: Props) {
  const { backgroundCardsColor: backgroundColor, mainTextColor: color } = useTheme().colors;
  // Asked for by the name of the same background that the card is drawn with; change both together
  // if the card gets another color.
  const mainColor = useMainColorOn('backgroundCardsColor');
  return (
    <View style={[styles.card, { backgroundColor }]}>
      <CustomIcon name="cloud-off-line-vesk" size={24} color={color} />
      <Text style={[T71, { color }]}>{chat.chatError}</Text>
      <View style={styles.action}>
        {isLoading ? (
          <Spinner loaderSize={{ width: 30 }} />
        ) : (
          <PressArea hitSlop={BUTTON_TOUCH_AREA_CURRENT} onPress={onPress}>
            <Text style={[T71_700, { color: mainColor }]}>{chat.tryAgain}</Text>
          </PressArea>
        )}
      </View>
    </View>
  );
}

/**
 * The fixed height of 128 equals that of the card in `EmptyChatConversationCard`, so one can take
 * the place of the other without moving what is below.
 */
const styles = StyleSheet.create({
  card: {
    ...CARD_BORDER_CURRENT,
    height: 128,
    gap: 4,
    alignItems: 'center',
    justifyContent: 'center',
  },
  /** As high with either in it. */
  action: { height: 30, justifyContent: 'center' },
});
