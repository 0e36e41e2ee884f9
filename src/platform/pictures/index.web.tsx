import type { SyntheticEvent } from 'react';
import { Image, StyleSheet, type TextStyle } from 'react-native';
import { browserElement } from '@/platform/browserElement';
import { Words } from '@/platform/listElements';
import { whenShown } from '@/platform/whenShown';
import { askLater, measureOnline } from './askLater';
import type { Pictures } from './types';

const base = { boxSizing: 'border-box', display: 'flex', flexShrink: 0, borderWidth: 0 };
const styles = StyleSheet.create({
  cover: { ...base, objectFit: 'cover' } as object,
  contain: { ...base, objectFit: 'contain' } as object,
  face: {
    alignItems: 'center',
    display: 'flex',
    flexShrink: 0,
    justifyContent: 'center',
    position: 'relative',
  },
  photo: {
    borderRadius: 'inherit',
    height: '100%',
    left: 0,
    objectFit: 'cover',
    objectPosition: 'top',
    position: 'absolute',
    top: 0,
    width: '100%',
  } as object,
});
const photoLook = browserElement('img', { style: styles.photo }).props as object;

// Drawn, not written: else it would be read as part of what the button around it says.
const rule = '[data-sign]::before { content: attr(data-sign) }';
document.head.append(Object.assign(document.createElement('style'), { textContent: rule }));

type PictureEvent = SyntheticEvent<HTMLImageElement>;

function askAgain(picture: HTMLImageElement) {
  const address = picture.src;
  askLater(address, async () => {
    await whenShown(); // phones stop the app by themselves
    if (picture.isConnected) picture.src = address;
  });
}

/** Else a browser shows its own sign for a picture that is missing. */
function hide({ currentTarget }: PictureEvent) {
  currentTarget.style.visibility = 'hidden';
  askAgain(currentTarget);
}

const NOTHING = 'data:image/gif;base64,R0lGODlhAQABAAAAACH5BAEKAAEALAAAAAABAAEAAAICTAEAOw==';

/** The same, but for a picture that has a ground of its own, which stays. */
function empty({ currentTarget }: PictureEvent) {
  askAgain(currentTarget);
  currentTarget.src = NOTHING;
}

/** Else what lies behind a photo would show through its clear parts. */
function cover({ currentTarget }: PictureEvent) {
  currentTarget.style.backgroundColor = 'inherit';
  currentTarget.style.visibility = ''; // it may lie in a hidden tab
}

const getSize = (address: string) =>
  new Promise<{ width: number; height: number }>((resolve, reject) =>
    Image.getSize(address, (width, height) => resolve({ width, height }), reject),
  );

/** A browser draws and keeps pictures by itself. */
export const pictures: Pictures = {
  View: ({ source, alt, fit, style, onLoad, onError }) =>
    typeof source === 'string' ? (
      browserElement('img', {
        key: source, // one that failed is no more hidden
        src: source,
        alt,
        draggable: false,
        decoding: 'async',
        style: [styles[fit], style],
        onLoad({ currentTarget: { src, naturalWidth, naturalHeight } }: PictureEvent) {
          if (src !== NOTHING) onLoad?.({ width: naturalWidth, height: naturalHeight });
        },
        onError(event: PictureEvent) {
          empty(event);
          onError?.();
        },
      })
    ) : (
      <Image source={source} aria-label={alt} resizeMode={fit} style={style} onError={onError} />
    ),
  Face: ({ photo, look, sign, signLook }) => (
    <Words aria-hidden data-sign={sign} look={[styles.face, signLook, look as TextStyle]}>
      {photo ? (
        <img
          {...photoLook}
          key={photo} // one that failed is no more hidden
          src={photo}
          alt=""
          draggable={false}
          decoding="async"
          onLoad={cover}
          onError={hide}
        />
      ) : null}
    </Words>
  ),
  prefetch: (address) =>
    Image.prefetch(address).then(
      () => true,
      () => false,
    ),
  measure: (address) => measureOnline(address, () => getSize(address)),
};
