import { StyleSheet } from 'react-native';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { FooterBar } from '@/components/screen/FooterBar';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { attendeePageStrings } from '@/foundation/texts';
import {
  BUTTON_HEIGHT,
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  STICKY_BAR_BUTTON_WIDTH_COEFFICIENT,
} from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { openChatWith } from '@/messaging/actions';
import type { ChatPartner } from '@/messaging/types';

type Props = { person: ChatPartner & { targetId: number } };

/** The ways to get in touch with somebody, below their page. */
export function PersonFooter({ person }: Props) {
  const { backgroundSkinColor: backgroundColor } = useTheme().colors;
  const { SCREEN_WIDTH } = useOrientationChange();
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();
  return (
    <FooterBar style={[styles.bar, { backgroundColor }]}>
      <PrimaryAccessibilityButton
        text={attendeePageStrings.chat}
        icon="chat-3-line-vesk"
        onPress={() => dispatch(openChatWith(person, navigation))}
        style={[styles.button, { maxWidth: STICKY_BAR_BUTTON_WIDTH_COEFFICIENT * SCREEN_WIDTH }]}
      />
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  bar: { paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT / 4 },
  button: { flex: 1, height: BUTTON_HEIGHT, marginHorizontal: 4 },
});
