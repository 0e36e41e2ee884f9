/*
 * Builds the app's text styles from one another. `T20` is the root of nearly all of them: later
 * styles spread an earlier one, then a family with its weight, then their own size and line
 * height. The last field written wins, so the order inside a style matters, and a change to an
 * early style runs down to those made from it.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import {
  TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
  TARVOMAIN_TITLE_COLOR_CURRENT,
} from '@/foundation/theme/colors';
import { fontFamily } from '@/platform/fonts';

// Two families: a geometric sans for titles, Inter for text.
const REGULAR = fontFamily('LaNordV2.1-Regular');
/**
 * Family and weight travel together, so that a spread replaces both and no weight is left over
 * from the style before. `as const` keeps the weight a literal, which `TextStyle` asks for.
 */
const MEDIUM = { fontFamily: fontFamily('LaNordV2.1-Medium'), fontWeight: '500' } as const;
const BOLD = { fontFamily: fontFamily('LaNordV2.1-Bold'), fontWeight: 'bold' } as const;
const INTER_BOLD = { fontFamily: fontFamily('Inter-Bold'), fontWeight: 'bold' } as const;
const INTER_REGULAR = { fontFamily: fontFamily('Inter-Regular'), fontWeight: 'normal' } as const;
const INTER_SEMI_BOLD = { fontFamily: fontFamily('Inter-SemiBold'), fontWeight: '600' } as const;

/** Registered one by one: a browser then draws a text by the names of its rules, not rule by rule. */
const made = (look: TextStyle) => StyleSheet.create({ look }).look;

// Styles are numbered by size, from the largest titles (T20) to the smallest notes (T91).

export const T20 = made({
  color: TARVOMAIN_TITLE_COLOR_CURRENT,
  backgroundColor: 'transparent',
  fontFamily: REGULAR,
  fontWeight: 'normal',
  fontSize: 36,
  lineHeight: 41.4,
});
export const T20_MEDIUM = made({ ...T20, ...MEDIUM });

/**
 * Line heights are written out, not derived: a new font size needs its own. Here it is 28 * 1.15 =
 * 32.2, the same ratio as the 41.4 to 36 of `T20`.
 */
export const T30 = made({ ...T20, fontSize: 28, lineHeight: 32.2 });
export const T30_INTER_BOLD = made({ ...T30, ...INTER_BOLD, fontWeight: '700' });
export const T31 = made({ ...T30, lineHeight: 39.2 });
export const T31_MEDIUM = made({ ...T30, ...MEDIUM, lineHeight: 28 });
/**
 * Not built on `T20`, so it sets neither colour nor background; whoever uses it has to bring the
 * colour.
 */
export const H1_24_LANORD_MEDIUM = made({
  ...MEDIUM,
  fontSize: 24,
  lineHeight: 26,
  fontStyle: 'normal',
});

export const T40 = made({ ...T20, ...MEDIUM, fontSize: 22, lineHeight: 25.3 });
/**
 * As high as its font size, so lines of a long title stand close.
 */
export const T41 = made({ ...T40, lineHeight: 22 });

export const T50 = made({ ...T20, fontSize: 20, lineHeight: 23 });
export const T50_MEDIUM = made({ ...T50, ...MEDIUM });
export const T51 = made({ ...T50 });
export const T55 = made({ ...T50, fontSize: 18 });
export const T55_MEDIUM = made({ ...T50, ...MEDIUM });

/**
 * From here down to `T62` the ratio is 1.5: 16 gives 24, and 15 gives 22.5.
 */
export const T60 = made({ ...T20, ...BOLD, fontSize: 16, lineHeight: 24 });
export const T60_MEDIUM = made({ ...T60, ...MEDIUM });
export const T60_INTER = made({ ...T60, ...INTER_BOLD });
export const T60_INTER_REGULAR = made({ ...T60, ...INTER_REGULAR });
/**
 * Undoes the bold of `T60` in both fields; changing the weight alone would leave the bold family
 * in place.
 */
export const T61 = made({ ...T60, fontFamily: REGULAR, fontWeight: 'normal' });
export const T61_700 = made({ ...T61, fontWeight: '700' });
export const T62 = made({
  ...T60,
  ...INTER_REGULAR,
  fontWeight: '700',
  fontStyle: 'normal',
  fontSize: 15,
  lineHeight: 22.5,
});

/**
 * The colour changes here from that of titles to that of small text, and the styles down to `T91`
 * inherit it.
 */
export const T70 = made({
  ...T20,
  ...INTER_BOLD,
  color: TARVOMAIN_SMALL_TEXT_COLOR_CURRENT,
  fontSize: 14,
  lineHeight: 18.48,
});
export const T70_LANORD = made({ ...T70, ...BOLD });
export const T71 = made({ ...T70, ...INTER_REGULAR });
export const T71_700 = made({ ...T71, fontWeight: '700', fontStyle: 'normal' });
export const T71_MEDIUM = made({ ...T71, fontWeight: '500' });
export const T71_LANORD = made({ ...T71, fontFamily: REGULAR });
export const T71_LANORD_MEDIUM = made({ ...T71, ...MEDIUM });

export const T80 = made({ ...T70, ...INTER_SEMI_BOLD, fontSize: 12, lineHeight: 18 });
export const T81 = made({ ...T80, ...INTER_REGULAR });

/**
 * Takes the semi-bold of `T80`, while `T91` takes the regular weight of `T81`.
 */
export const T90 = made({ ...T80, fontSize: 10, lineHeight: 15 });
export const T91 = made({ ...T81, fontSize: 10, lineHeight: 15 });
