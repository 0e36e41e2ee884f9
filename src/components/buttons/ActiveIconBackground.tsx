import { StyleSheet, View } from 'react-native';
import { PRESSED_DEFAULT_BACKGROUND_COLOR_CURRENT } from '@/foundation/theme/colors';
import { ICON_SIZE_CURRENT, VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';

type Props = {
  /** Height of what it lies behind. */
  height?: number;
  backgroundColor?: string;
  borderColor?: string;
  /** How far it reaches beyond that on every side, or above and below when the second is given. */
  pressedBackgroundOffset?: number;
  pressedBackgroundYOffset?: number;
};

/** The disc behind an icon that is pressed or active; a pill behind something wider. */
export function ActiveIconBackground({
  height = ICON_SIZE_CURRENT,
  backgroundColor = PRESSED_DEFAULT_BACKGROUND_COLOR_CURRENT,
  borderColor,
  pressedBackgroundOffset: x = VERTICAL_MARGIN_CURRENT / 2,
  pressedBackgroundYOffset: y = x,
}: Props) {
  return (
    <View
      style={[
        styles.disc,
        { top: -y, bottom: -y, left: -x, right: -x, borderRadius: height / 2 + x, backgroundColor },
        borderColor ? { borderWidth: 1, borderColor } : null,
      ]}
    />
  );
}

const styles = StyleSheet.create({ disc: { position: 'absolute', overflow: 'hidden' } });
