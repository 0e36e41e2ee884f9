import { turnEnded } from '@/platform/browserDatabase/turns';
import type { OtherTab } from './types';

export const otherTab: OtherTab = { tookOver: turnEnded, takeBack: () => window.location.reload() };
