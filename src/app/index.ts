import '@/platform/globals';
import { AppInitializer } from '@/app/AppInitializer';
import { startRootComponent } from '@/platform/rootComponent';

startRootComponent('tarvolo_rn', () => AppInitializer);
