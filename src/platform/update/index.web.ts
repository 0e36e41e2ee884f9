import { restartApp } from '@/platform/restart';
import type { Update } from './types';

/** Tells `public/service-worker.js` to wait for the server, not to open the page that it keeps. */
const leaveMark = async () => (await caches.open('app')).put('/update', new Response());

export async function restartNewest() {
  await leaveMark().catch(() => {}); // no such store in this browser, or no room
  await restartApp();
}

export const update: Update = restartNewest;
