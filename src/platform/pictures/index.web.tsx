import { Image, StyleSheet } from 'react-native';
import { browserElement } from '@/platform/browserElement';
import type { Pictures } from './types';

const base = { boxSizing: 'border-box', display: 'flex', flexShrink: 0, borderWidth: 0 };
const styles = StyleSheet.create({
  cover: { ...base, objectFit: 'cover' } as object,
  contain: { ...base, objectFit: 'contain' } as object,
});

/** Else a browser shows its own sign for a picture that is missing. */
const hide = (picture: HTMLImageElement) => {
  picture.style.visibility = 'hidden';
};

/** A browser draws and keeps pictures by itself. */
export const pictures: Pictures = {
  View: ({ source, alt, fit, style, onError }) =>
    typeof source === 'string' ? (
      browserElement('img', {
        key: source, // one that failed is no more hidden
        src: source,
        alt,
        draggable: false,
        decoding: 'async',
        style: [styles[fit], style],
        onError({ currentTarget }: { currentTarget: HTMLImageElement }) {
          hide(currentTarget);
          onError?.();
        },
      })
    ) : (
      <Image source={source} alt={alt} resizeMode={fit} style={style} onError={onError} />
    ),
  prefetch: (address) =>
    Image.prefetch(address).then(
      () => true,
      () => false,
    ),
  measure: (address) =>
    new Promise((resolve, reject) =>
      Image.getSize(address, (width, height) => resolve({ width, height }), reject),
    ),
};
