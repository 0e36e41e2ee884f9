import type { LockUpright } from './types';

/** A browser's window is the person's own. */
export const lockUpright: LockUpright = () => () => {};
