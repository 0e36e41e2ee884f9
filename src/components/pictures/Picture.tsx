import { type ImageStyle, StyleSheet } from 'react-native';
import { pictures } from '@/platform/pictures';
import type { PictureProps } from '@/platform/pictures/types';

type Props = Pick<PictureProps, 'source' | 'style'> & Partial<PictureProps>;

/** Every picture of the app. React Native's own `Image` draws no SVG on phones. */
export const Picture = ({ alt = '', fit = 'cover', ...rest }: Props) => (
  <pictures.View alt={alt} fit={fit} {...rest} />
);

/** Fills the place of a photo that is on its way or couldn't be had, on any ground. */
export const PHOTO_GROUND = 'rgba(128, 128, 128, 0.2)';

/** Behind all of a box. Between its edges alone, a browser would draw a picture in its own size. */
export const { BACKDROP } = StyleSheet.create<{ BACKDROP: ImageStyle }>({
  BACKDROP: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
});
