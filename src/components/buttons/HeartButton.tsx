import { useState } from 'react';
import { StyleSheet, type ViewStyle } from 'react-native';
import { characterOf, GLYPH_FONT } from '@/components/pictures/CustomIcon';
import { networkValidator } from '@/foundation/connection/connectivity';
import { useLatest } from '@/foundation/hooks/useLatest';
import { edgedIn, filledWith, inColor } from '@/foundation/theme/colorStyles';
import { TARVOMAIN_COLOR_CURRENT } from '@/foundation/theme/colors';
import { mixWithWhite } from '@/foundation/theme/colorTools';
import { BUTTON_SMALL_HEIGHT, SECONDARY_ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { firstAndLast } from '@/foundation/utilities/firstAndLast';
import { Press, Words } from '@/platform/listElements';

/** Milliseconds in which further presses are one with the first. */
const BURST = 1000;

const FULL = characterOf('heart-3-fill-vesk');
const EMPTY = characterOf('heart-3-line-vesk');

type Props = {
  isFavourite: boolean;
  /** Called only when the device is online. */
  toggle: () => unknown;
  'aria-label'?: string;
  /** A registered style: lists draw a heart in each row. */
  style?: ViewStyle;
};

/** Makes a session a favourite, or takes that back. */
export function HeartButton({
  isFavourite,
  toggle,
  'aria-label': label = 'Favourite',
  style,
}: Props) {
  const { mainColor, mainTitleColor, backgroundCardsColor } = useTheme().colors;
  const latest = useLatest(toggle);
  const [press] = useState(() =>
    firstAndLast(() => networkValidator(() => latest.current()), BURST),
  );
  const lineColor = isFavourite ? TARVOMAIN_COLOR_CURRENT : mainTitleColor;
  const fill = isFavourite ? mixWithWhite(mainColor, 0.8) : backgroundCardsColor;
  return (
    <Press
      isSmall
      aria-label={label}
      aria-pressed={isFavourite}
      onPress={press}
      look={[styles.button, !isFavourite && edgedIn(lineColor), filledWith(fill), style]}
    >
      <Words aria-hidden look={[GLYPH_FONT, styles.glyph, inColor(lineColor)]}>
        {isFavourite ? FULL : EMPTY}
      </Words>
    </Press>
  );
}

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: BUTTON_SMALL_HEIGHT,
    height: BUTTON_SMALL_HEIGHT,
    borderRadius: BUTTON_SMALL_HEIGHT / 2,
  },
  glyph: { fontSize: SECONDARY_ICON_SIZE_CURRENT, lineHeight: SECONDARY_ICON_SIZE_CURRENT },
});
