import type { ComponentType } from 'react';

/** Phones have no addresses, and no gallery. */
export const appOrGallery = (App: ComponentType) => App;
