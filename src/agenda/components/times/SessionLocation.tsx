/*
 * Writes a session's place as one text of at most two lines, led by a pin. The pin is a character
 * of the icon font nested in the text, so it flows and wraps with the words, and screen readers
 * skip it.
 */
import { StyleSheet } from 'react-native';
import type { DecoratedSession } from '@/agenda/types';
import { characterOf, GLYPH_FONT } from '@/components/pictures/CustomIcon';
import { inColor } from '@/foundation/theme/colorStyles';
import {
  TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
  TERTIARY_TEXT_COLOR_CURRENT,
} from '@/foundation/theme/colors';
import { ICON_SMALL_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T81 } from '@/foundation/theme/textStyles';
import { Words } from '@/platform/listElements';

type Props = {
  /**
   * The sublocation may be missing: "Hall A" with "Room 2" gives "Hall A, Room 2", and without it
   * just "Hall A".
   */
  location: DecoratedSession['location'];
  iconColor?: string;
  textColor?: string;
};

/**
 * Looked up once, when the module loads, and shared by all the places drawn.
 */
const PIN = characterOf('map-pin-line-vesk');

/** Where a session takes place. */
export const SessionLocation = ({
  location: { location, sublocation },
  iconColor = TERTIARY_TEXT_COLOR_CURRENT,
  textColor = TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
}: Props) => (
  <Words numberOfLines={2} look={[T81, inColor(textColor), styles.line]}>
    <Words isInline aria-hidden look={[GLYPH_FONT, styles.pin, inColor(iconColor)]}>
      {PIN}
    </Words>
    {` ${sublocation ? `${location}, ${sublocation}` : location}`}
  </Words>
);

const styles = StyleSheet.create({
  line: { marginBottom: 12 },
  pin: { fontSize: ICON_SMALL_SIZE_CURRENT, lineHeight: 18 },
});
