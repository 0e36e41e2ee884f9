/*
 * Hands the store's page to `links`; no restart follows here.
 */
import { links } from '@/platform/links';
import type { Update } from './types';

export const update: Update = (storePage) => links.open(storePage);
