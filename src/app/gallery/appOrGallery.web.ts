import type { ComponentType } from 'react';
import { DumpLoader } from '@/components/loaders/DumpLoader';
import { lazyPiece } from '@/components/screen/lazyScreen';

/** At the address `/components` the browser shows the component gallery in place of the app. */
export const appOrGallery = (App: ComponentType) =>
  /^\/components\b/.test(window.location.pathname)
    ? lazyPiece(async () => (await import('@/app/gallery/Gallery')).Gallery, DumpLoader)
    : App;
