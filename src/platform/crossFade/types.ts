import type { ReactNode } from 'react';

/**
 * Fills its place with its children, which fade in whenever the id is a new one, while what stood
 * there before fades out below. Runs by itself, however busy the app is.
 */
export type CrossFadeProps = { id?: string; before?: ReactNode; children: ReactNode };

/** Milliseconds. */
export const GOING = 800;
/** So long it takes, and so long it waits if something has to go. */
export const COMING = 300;
export const SMALLER = 0.8;
