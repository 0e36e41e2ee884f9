/*
 * Hands `callPaths` the path half of the `METHOD /path` route keys.
 */
import { callPaths } from '../http/paths';
import { calls } from './all';

export const paths = callPaths(Object.keys(calls).map((name) => name.split(' ')[1]));
