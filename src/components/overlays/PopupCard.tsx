/*
 * Lays out the titles, text and buttons of a dialog, and decides from the callbacks which buttons
 * there are. A callback left out counts as one that does nothing, while `null` takes its button
 * away. `colorsOf` settles the main colours first, since the cancel button falls back on them. The
 * card keeps no state of its own: a press only calls back, and the dialog stays until its owner
 * closes it.
 */
import type { ReactNode } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { TertiaryButtonVesk } from '@/components/buttons/TertiaryButtonVesk';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { VeskSecondaryButton } from '@/components/buttons/VeskSecondaryButton';
import { Text } from '@/components/text/Text';
import { useOrientationChange } from '@/foundation/hooks/useOrientationChange';
import type { PopupDescription } from '@/foundation/popup/types';
import { popup as texts } from '@/foundation/texts';
import * as defaults from '@/foundation/theme/colors';
import { readableOn } from '@/foundation/theme/colorTools';
import { noFocusFrame } from '@/foundation/theme/noFocusFrame';
import { drawnShadow } from '@/foundation/theme/shadow';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  POPUP_BORDER,
  VERTICAL_MARGIN_CURRENT,
  WIDEST_POPUP,
} from '@/foundation/theme/sizes';
import { T50, T61, T71, T80 } from '@/foundation/theme/textStyles';

/**
 * The colours that `useDefaultColors` can overrule. The button borders and the cancel button's own
 * colours are not among them and apply either way.
 */
type Colors = {
  titleColor?: string;
  mainTextColor?: string;
  backgroundColor?: string;
  acceptBtnMainColor?: string;
  acceptBtnTxtColor?: string;
};

export type PopupCardProps = Colors &
  Omit<PopupDescription, 'component' | 'componentProps' | 'style' | 'type'> & {
    /**
     * A full-screen popup never gets here: `Popup` draws its content without a card.
     */
    type: 'alert' | 'prompt';
    /**
     * Already an element, as `Popup` calls its `component` function and passes on the result. It
     * takes the place of `message`, while the titles stay.
     */
    component?: ReactNode;
    acceptBtnBorderColor?: string;
    cancelBtnMainColor?: string;
    cancelBtnBorderColor?: string;
    cancelBtnTxtColor?: string;
  };

/**
 * Left out, `useDefaultColors` counts as true, and the chosen colours are dropped altogether. With
 * `false` they apply, and each one that is undefined still falls back by itself: given a
 * `titleColor` alone, the other four are defaults.
 */
const colorsOf = ({ useDefaultColors = true, ...chosen }: PopupCardProps) => {
  const {
    titleColor = defaults.TARVOMAIN_TITLE_COLOR_CURRENT,
    mainTextColor = defaults.TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
    backgroundColor = defaults.BACKGROUND_COLOR_CURRENT,
    acceptBtnMainColor = defaults.TARVOMAIN_COLOR_CURRENT,
    acceptBtnTxtColor = defaults.WHITE,
  }: Colors = useDefaultColors ? {} : chosen;
  return { titleColor, mainTextColor, backgroundColor, acceptBtnMainColor, acceptBtnTxtColor };
};

/**
 * Takes the place of a callback left out, so that its button is drawn all the same.
 */
const doNothing = () => {};

/**
 * A vertical margin of 16, for example, would make this 24.
 */
const GAP = 1.5 * VERTICAL_MARGIN_CURRENT;

/** The card of an alert or a prompt. A long text scrolls; the buttons stay in sight. */
export function PopupCard(props: PopupCardProps) {
  const { type, preTitle, title, message, component, linkText } = props;
  // These defaults replace `undefined` alone. `null` passes through and hides the button, which is
  // how a prompt becomes one that can only be accepted. `onPressOut` gets no default, or the close
  // button could not fall back on `onDecline`.
  const { onAccept = doNothing, onDecline = doNothing, onPressOut } = props;
  const { SCREEN_WIDTH, SCREEN_HEIGHT } = useOrientationChange();
  const { titleColor, mainTextColor, backgroundColor, acceptBtnMainColor, acceptBtnTxtColor } =
    colorsOf(props);
  // The side margins set the width on a narrow screen, `WIDEST_POPUP` on a wide one. The height is
  // only a limit: where the screen is 800 high, the card grows to 720 at most.
  const size = {
    width: Math.min(SCREEN_WIDTH - 2 * HORIZONTAL_SCREEN_MARGIN_CURRENT, WIDEST_POPUP),
    maxHeight: SCREEN_HEIGHT - 80,
  };
  // An alert gets no cancel button even when `onDecline` is given. The callback then still serves
  // the close button, unless there is an `onPressOut`.
  const hasCancel = type === 'prompt' && onDecline;

  // The strip with `styles.end` makes up for a missing second button. It is left out when both
  // buttons are drawn, and when both callbacks are `null`.
  return (
    <View style={[styles.card, size, { backgroundColor }, props.dialogStyle]}>
      <ScrollView style={styles.scroll}>
        {preTitle ? (
          <Text style={[T61, styles.preTitle, { color: titleColor }]}>{preTitle}</Text>
        ) : null}
        {title ? (
          <Text role="heading" style={[T50, styles.title, props.titleStyle, { color: titleColor }]}>
            {title}
          </Text>
        ) : null}
        {component ? <View style={styles.component}>{component}</View> : null}
        {message && !component ? (
          <Text
            selectable
            style={[T71, styles.message, props.messageStyle, { color: mainTextColor }]}
          >
            {message}
          </Text>
        ) : null}
      </ScrollView>
      {onAccept ? (
        <VeskPrimaryButton
          text={props.acceptBtnTxt ?? texts.acceptBtnTxt}
          onPress={onAccept}
          backgroundColor={acceptBtnMainColor}
          borderColor={props.acceptBtnBorderColor ?? acceptBtnMainColor}
          buttonTextColor={acceptBtnTxtColor}
          style={styles.accept}
        />
      ) : null}
      {hasCancel ? (
        <VeskPrimaryButton
          text={props.cancelBtnTxt ?? texts.cancelBtnTxt}
          onPress={onDecline}
          pressedDarken
          backgroundColor={props.cancelBtnMainColor ?? backgroundColor}
          borderColor={props.cancelBtnBorderColor ?? backgroundColor}
          buttonTextColor={
            props.cancelBtnTxtColor ?? readableOn(backgroundColor, acceptBtnMainColor, titleColor)
          }
          style={styles.cancel}
        />
      ) : null}
      {(onAccept || onDecline) && !(onAccept && hasCancel) ? <View style={styles.end} /> : null}
      {linkText ? (
        <VeskSecondaryButton
          aria-label={linkText}
          pressedDarken
          onPress={props.linkPress}
          style={[styles.link, { backgroundColor }]}
        >
          <Text style={[T80, styles.linkText, { color: titleColor }]}>{linkText}</Text>
        </VeskSecondaryButton>
      ) : null}
      {props.withClose ? (
        <TertiaryButtonVesk
          name="close-line-vesk"
          marginLeft={0}
          marginRight={0}
          buttonTextColor={mainTextColor}
          onPress={onPressOut ?? onDecline}
          style={styles.close}
        />
      ) : null}
    </View>
  );
}

/**
 * `flexGrow: 0` keeps the scroll area as low as its text, so a short message makes a small card.
 * `close` lies outside the flow and takes no room from the title.
 */
const styles = StyleSheet.create({
  card: {
    zIndex: 100,
    paddingTop: 40,
    paddingHorizontal: GAP,
    paddingBottom: GAP,
    borderRadius: POPUP_BORDER.borderRadius,
    ...drawnShadow(POPUP_BORDER),
  },
  scroll: { flexGrow: 0, ...noFocusFrame },
  preTitle: { marginBottom: GAP, textAlign: 'center' },
  title: { textAlign: 'center' },
  component: { marginTop: VERTICAL_MARGIN_CURRENT / 2 },
  message: { marginTop: GAP },
  accept: { alignSelf: 'stretch', marginTop: 2 * VERTICAL_MARGIN_CURRENT },
  cancel: { alignSelf: 'stretch', marginTop: VERTICAL_MARGIN_CURRENT / 2 },
  end: { height: VERTICAL_MARGIN_CURRENT / 2 },
  link: { marginTop: VERTICAL_MARGIN_CURRENT / 2 },
  linkText: { textDecorationLine: 'underline' },
  close: {
    position: 'absolute',
    top: VERTICAL_MARGIN_CURRENT,
    right: VERTICAL_MARGIN_CURRENT,
  },
});
