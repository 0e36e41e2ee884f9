/*
 * Draws from Node's crypto and copies the Buffer into a plain Uint8Array.
 */
import { randomBytes as draw } from 'node:crypto';

export const randomBytes = (count: number) => new Uint8Array(draw(count));
