import { weakMapMemoize } from '@reduxjs/toolkit';
import { type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { characterOf, GLYPH_FONT } from '@/components/pictures/CustomIcon';
import { DEFAULT_AVATAR_COLOR, WHITE } from '@/foundation/theme/colors';
import {
  H1_24_LANORD_MEDIUM,
  T20_MEDIUM,
  T50_MEDIUM,
  T71_LANORD_MEDIUM,
} from '@/foundation/theme/textStyles';
import { getFirstLetter } from '@/foundation/utilities/names';
import { pictures } from '@/platform/pictures';

export type DefaultAvatarProps = {
  imageUrl?: string | null;
  firstName?: string | null;
  lastName?: string | null;
  size?: number;
  /** Of its corners. A circle when left out. */
  radius?: number;
  style?: StyleProp<ViewStyle>;
};

const NOBODY = characterOf('user-line-vesk') ?? '';

function textStyleFor(size: number): TextStyle {
  if (size <= 40) return T71_LANORD_MEDIUM;
  if (size <= 60) return T50_MEDIUM;
  if (size <= 80) return H1_24_LANORD_MEDIUM;
  // As wide as the screen, it has room for more.
  return size <= 200 ? T20_MEDIUM : { ...T20_MEDIUM, fontSize: size / 5, lineHeight: size / 4 };
}

/** Made once for each size: rows of long lists are drawn by the name of a style. */
const looksOf = weakMapMemoize((size: number, borderRadius: number) =>
  StyleSheet.create({
    shape: { width: size, height: size, borderRadius, backgroundColor: DEFAULT_AVATAR_COLOR },
    letters: { ...textStyleFor(size), color: WHITE },
    glyph: { ...GLYPH_FONT, color: WHITE, fontSize: size / 2, lineHeight: size / 2 },
  }),
);

/**
 * A person without a photo, or one whose photo is still on its way: their initials. One letter alone
 * would say little: a figure stands in.
 */
export function DefaultAvatar({
  imageUrl,
  firstName,
  lastName,
  size = 120,
  radius = size / 2,
  style,
}: DefaultAvatarProps) {
  const { shape, letters, glyph } = looksOf(size, radius);
  const initials = [firstName, lastName].map(getFirstLetter);
  const hasBoth = initials.every(Boolean);
  return (
    <pictures.Face
      photo={imageUrl || undefined}
      look={style ? [shape, style] : shape}
      sign={hasBoth ? initials.join('') : NOBODY}
      signLook={hasBoth ? letters : glyph}
    />
  );
}
