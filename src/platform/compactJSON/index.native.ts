/*
 * Gives the plain JSON text and leaves wide characters as they are.
 */
import type { CompactJSON } from './types';

export const compactJSON: CompactJSON = (value) => JSON.stringify(value);
