/*
 * Makes a fixed-width glyph button out of VeskPrimaryButton, with a spoken name derived from the
 * glyph. That name comes before the spread props, so a caller's own aria-label replaces it.
 */
import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import type { GlyphName } from '@/assets/icons/glyphs';
import { VeskPrimaryButton } from '@/components/buttons/VeskPrimaryButton';
import { glyphButtonName } from '@/foundation/texts/spoken';
import { BACKGROUND_COLOR_CURRENT } from '@/foundation/theme/colors';
import { PRIMARY_BOTTOM_HEIGHT } from '@/foundation/theme/sizes';

type Props = ComponentProps<typeof VeskPrimaryButton> & { iconName: GlyphName };

/** A round button with a glyph alone. */
export const CirclePrimaryButton = ({
  iconName,
  backgroundColor = BACKGROUND_COLOR_CURRENT,
  pressedDarken = true,
  style,
  ...button
}: Props) => (
  <VeskPrimaryButton
    aria-label={glyphButtonName(iconName)}
    {...button}
    iconName={iconName}
    backgroundColor={backgroundColor}
    pressedDarken={pressedDarken}
    style={[styles.circle, style]}
  />
);

/**
 * With a fixed width, padding at the sides would take room from the glyph. A caller's style comes
 * later and can override both.
 */
const styles = StyleSheet.create({
  circle: { width: PRIMARY_BOTTOM_HEIGHT, paddingHorizontal: 0 },
});
