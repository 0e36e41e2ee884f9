/*
 * Exports undefined, so callers have to check before they call it.
 */
import type { OpenNetworkSettings } from './types';

export const openNetworkSettings: OpenNetworkSettings = undefined;
