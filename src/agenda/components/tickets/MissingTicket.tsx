/*
 * A bar at the foot of the tickets page with a short question and a link that opens the popup
 * about a ticket one doesn't see. Its colours come from the theme and its height from the device's
 * safe area.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { PressArea } from '@/components/buttons/PressArea';
import { FooterBar } from '@/components/screen/FooterBar';
import { Text } from '@/components/text/Text';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { agenda } from '@/foundation/texts';
import { T70, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { openDontSeeTicketPopup } from '@/login/popups/actions';

/**
 * Points, without the safe area. An inset of 34 at the bottom makes the bar 105 high, which keeps
 * the texts clear of the system's own gesture area.
 */
const HEIGHT = 71;

/** For somebody whose ticket belongs to another e-mail address. */
export function MissingTicket() {
  const navigation = useAppNavigation();
  const { bottom } = useSafeAreaInsets();
  const { mainTextColor: color, backgroundCardsColor: backgroundColor } = useTheme().colors;
  // The link is a small piece of text, so its touch area reaches 14 points above and below it.
  return (
    <FooterBar style={[styles.bar, { backgroundColor, height: HEIGHT + bottom }]}>
      <Text style={[T71, { color }]}>{agenda.dontSeeTicket}</Text>
      <PressArea
        role="link"
        hitSlop={{ top: 14, bottom: 14, left: 4, right: 10 }}
        onPress={() => openDontSeeTicketPopup(navigation)}
      >
        <Text style={[T70, styles.link, { color }]}>{agenda.clickHere}</Text>
      </PressArea>
    </FooterBar>
  );
}

const styles = StyleSheet.create({
  bar: { justifyContent: 'center', gap: 6 },
  link: { textDecorationLine: 'underline' },
});
