/** The faces of the text styles, under the names that the styles know them by. */
export type FaceName =
  | 'LaNordV2.1-Regular'
  | 'LaNordV2.1-Medium'
  | 'LaNordV2.1-Bold'
  | 'Inter-Regular'
  | 'Inter-SemiBold'
  | 'Inter-Bold';

/** Gives a browser the text faces and the icon font. */
export type LoadFonts = () => void;

/** The `fontFamily` of a text style. */
export type FontFamily = (face: FaceName) => string;
