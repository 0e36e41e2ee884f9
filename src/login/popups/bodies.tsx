import { StyleSheet, View } from 'react-native';
import { PressArea } from '@/components/buttons/PressArea';
import { Text } from '@/components/text/Text';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { login } from '@/foundation/texts';
import { TARVOMAIN_SMALL_TEXT_COLOR_CURRENT } from '@/foundation/theme/colors';
import { VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { T70, T71 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { loginTrackingActions } from '@/foundation/tracking/tables';
import { OrLine } from '@/login/components/OrLine';

/** The popup that is up stands on the app's own colours, or on the group's. */
function useTextColor() {
  const { colors } = useTheme();
  const isOnDefault = useStoreSelector((state) => state.popup.useDefaultColors ?? true);
  return isOnDefault ? TARVOMAIN_SMALL_TEXT_COLOR_CURRENT : colors.mainTextColor;
}

/** Each a text, or one in pieces of which some stand out: an address, a ticket, an event. */
export type Paragraph = string | (string | { strong?: string })[];

export function Paragraphs({ texts }: { texts: Paragraph[] }) {
  const color = useTextColor();
  return (
    <View style={styles.body}>
      {texts.map((text) => (
        <Text key={JSON.stringify(text)} selectable style={[T71, { color }]}>
          {[text].flat().map((piece) =>
            typeof piece === 'string' ? (
              piece
            ) : (
              <Text key={piece.strong} style={styles.strong}>
                {piece.strong}
              </Text>
            ),
          )}
        </Text>
      ))}
    </View>
  );
}

/** Stands above the button that sends the mail again. */
export function WhatYouNeedToDoPopupElement() {
  const color = useTextColor();
  return (
    <View style={styles.body}>
      <Paragraphs texts={[login.checkSpam]} />
      <OrLine color={color} />
    </View>
  );
}

const { cantLoginReason1, cantLoginReason2, cantLoginReason3 } = loginTrackingActions;
const REASONS = [cantLoginReason1, cantLoginReason2, cantLoginReason3];

/** Also the name of its text, and of what analytics hears. */
export type CantLoginReason = (typeof REASONS)[number];

export function CantLoginReasonListPopupElement(props: {
  onLinkClicked: (reason: CantLoginReason) => void;
}) {
  const color = useTextColor();
  return (
    <View style={styles.body}>
      {REASONS.map((reason) => (
        <PressArea key={reason} onPress={() => props.onLinkClicked(reason)}>
          <Text style={[T71, styles.link, { color }]}>{login[reason]}</Text>
        </PressArea>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: VERTICAL_MARGIN_CURRENT, paddingTop: VERTICAL_MARGIN_CURRENT / 2 },
  strong: { fontFamily: T70.fontFamily, fontWeight: T70.fontWeight },
  link: { textDecorationLine: 'underline' },
});
