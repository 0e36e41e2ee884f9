import type { OtherTab } from './types';

/** A phone runs the app once. */
export const otherTab: OtherTab = { tookOver: new Promise(() => {}), takeBack() {} };
