/*
 * Starts the app; the globals are imported first because modules run in import order.
 */
import '@/platform/globals';
import '@/app/readAhead';
import { AppInitializer } from '@/app/AppInitializer';
import { appOrGallery } from '@/app/gallery/appOrGallery';
import { startUp } from '@/app/startUp';
import { startRootComponent } from '@/platform/rootComponent';

startRootComponent('tarvolo_rn', () => appOrGallery(AppInitializer), startUp());
