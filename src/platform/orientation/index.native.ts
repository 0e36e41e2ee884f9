/*
 * Locks the screen for the first holder and unlocks it when the last lets go. `isHeld` makes a
 * second release by the same holder count for nothing.
 */
import { lockAsync, OrientationLock, unlockAsync } from 'expo-screen-orientation';
import type { LockUpright } from './types';

let holders = 0;

/** A phone that refuses turns as before. */
const nothing = () => {};

export const lockUpright: LockUpright = () => {
  if (++holders === 1) lockAsync(OrientationLock.PORTRAIT_UP).catch(nothing);
  let isHeld = true;
  return () => {
    if (isHeld && --holders === 0) unlockAsync().catch(nothing);
    isHeld = false;
  };
};
