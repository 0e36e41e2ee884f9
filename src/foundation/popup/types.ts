import type { ReactElement } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

/** An alert has one button, a prompt two; a full-screen popup is nothing but its own content. */
export type PopupType = 'alert' | 'prompt' | 'fullscreen';

/**
 * A dialog, as any code may ask for it. A callback that is left out stands for the default button,
 * which does nothing; null takes the button away. A press never closes the popup by itself.
 */
export type PopupDescription = {
  type?: PopupType;
  preTitle?: string;
  title?: string;
  titleStyle?: StyleProp<TextStyle>;
  message?: string;
  messageStyle?: StyleProp<TextStyle>;
  /** In place of the message. */
  component?: ReactElement | null;
  componentProps?: object;
  acceptBtnTxt?: string;
  cancelBtnTxt?: string;
  onAccept?: (() => void) | null;
  onDecline?: (() => void) | null;
  /** A press beside the card, or on its close button. Without it, the same as `onDecline`. */
  onPressOut?: (() => void) | null;
  withClose?: boolean;
  linkText?: string;
  linkPress?: () => void;
  /** The app's own colours instead of the group's. On, unless it is switched off. */
  useDefaultColors?: boolean;
  dialogStyle?: StyleProp<ViewStyle>;
  style?: StyleProp<ViewStyle>;
  titleColor?: string;
  mainTextColor?: string;
  linkTextColor?: string;
};

/** The popup on screen, if any, and whether the prompt for push messages is up. */
export type PopupState = PopupDescription & {
  showPopup: boolean;
  showStayConnected: boolean;
  /** How many there were. */
  count: number;
};
