type Size = { width: number; height: number };
type Box = { maxWidth: number; maxHeight: number };

/**
 * Fits a picture into a box. A square one always takes the whole height; a wide one is only
 * measured by its width, a tall one by its height.
 */
export function resizeImageSize({ maxHeight, maxWidth, width, height }: Size & Box): Size {
  const ratio = width / height;
  const asHighAsBox = { width: maxHeight * ratio, height: maxHeight };
  if (ratio === 1) return asHighAsBox;
  if (ratio > 1 && width > maxWidth) {
    const asWideAsBox = { width: maxWidth, height: maxWidth / ratio };
    return asWideAsBox.height > maxHeight ? asHighAsBox : asWideAsBox;
  }
  return ratio < 1 && height > maxHeight ? asHighAsBox : { width, height };
}
