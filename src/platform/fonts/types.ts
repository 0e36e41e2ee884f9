/** The faces of the text styles, under the names that the styles know them by. */
export type FaceName =
  | 'LaNordV2.1-Regular'
  | 'LaNordV2.1-Medium'
  | 'LaNordV2.1-Bold'
  | 'Inter-Regular'
  | 'Inter-SemiBold'
  | 'Inter-Bold';

/** Installs the text faces and the icon font. Fails when a phone can't read one of the files. */
export type LoadFonts = () => Promise<void>;

/** The `fontFamily` of a text style. */
export type FontFamily = (face: FaceName) => string;
