import { pictures } from '@/platform/pictures';
import type { PictureProps } from '@/platform/pictures/types';

type Props = Pick<PictureProps, 'source' | 'style'> & Partial<PictureProps>;

/** Every picture of the app. React Native's own `Image` draws no SVG on phones. */
export const Picture = ({ alt = '', fit = 'cover', ...rest }: Props) => (
  <pictures.View alt={alt} fit={fit} {...rest} />
);
