/*
 * Takes the end of the database lease as the sign, and reloads the page to start again.
 */
import { leaseEnded } from '@/platform/browserDatabase/lease';
import type { OtherTab } from './types';

export const otherTab: OtherTab = {
  tookOver: leaseEnded,
  takeBack: () => window.location.reload(),
};
