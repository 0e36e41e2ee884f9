import type { ComponentType } from 'react';
import { lazyScreen } from '@/components/screen/lazyScreen';

/** At the address `/components` the browser shows the component gallery in place of the app. */
export const appOrGallery = (App: ComponentType) =>
  /^\/components\b/.test(window.location.pathname)
    ? lazyScreen(async () => (await import('@/app/gallery/Gallery')).Gallery)
    : App;
