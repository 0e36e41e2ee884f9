/*
 * Lists the given buttons in a column and opens the page of the pressed one in a web view. One
 * modal serves them all: a press stores the button and shows the modal, which takes its address
 * and title from what was stored. On an event's home page each press is tracked as well.
 */
import { useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { TarvoWebViewModal } from '@/components/browser/TarvoWebViewModal';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { T71_700 } from '@/foundation/theme/textStyles';
import { useMainColorOn } from '@/foundation/theme/useMainColorOn';
import { useTheme } from '@/foundation/theme/useTheme';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';

export type LinkButton = { name: string; url: string };

type Props = {
  buttons: LinkButton[];
  /** Presses are reported, with the event. */
  isEventHome?: boolean;
  event?: object;
  containerStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Buttons of the organiser's or a partner's own, which open pages inside the app. */
export function AdditionalButtonsCardVesk({
  buttons,
  isEventHome = false,
  event,
  containerStyle,
  style,
  textStyle = T71_700,
}: Props) {
  const { colors, colorMode } = useTheme();
  const color = useMainColorOn('backgroundSkinColor');
  // Empty until the first press. Closing only resets showWebView, so the modal keeps its title and
  // address while it goes away.
  const [active, setActive] = useState<LinkButton>({ name: '', url: '' });
  const [showWebView, setShowWebView] = useState(false);
  // An empty list leaves neither the column nor the modal behind.
  if (buttons.length === 0) return null;

  // The place counts from 1 and is appended to the action's name: the third button has index 2, is
  // passed as 3, and its action ends in 3.
  function open(button: LinkButton, place: number) {
    setActive(button);
    setShowWebView(true);
    if (!isEventHome) return;
    trackEvent(`${trackingActions.eventHomeAdditionalButton}${place}`, trackingTypes.event, event);
  }

  return (
    <View style={[styles.column, containerStyle]}>
      {buttons.map((button, at) => (
        <VeskPrimaryButton
          // biome-ignore lint/suspicious/noArrayIndexKey: two buttons may have one name
          key={at}
          text={button.name}
          buttonTextColor={color}
          borderColor={color}
          backgroundColor={colors.backgroundSkinColor}
          pressedDarken={colorMode === 'light'}
          textStyle={textStyle}
          style={[styles.button, style]}
          onPress={() => open(button, at + 1)}
        />
      ))}
      <TarvoWebViewModal
        url={active.url}
        title={active.name}
        showWebView={showWebView}
        closeModal={() => setShowWebView(false)}
      />
    </View>
  );
}

/**
 * Replaces the fixed height and the content-wide shape of VeskPrimaryButton, which applies the
 * caller's style after its own.
 */
const styles = StyleSheet.create({
  column: { gap: 8 },
  button: { width: '100%', height: 34 },
});
