/*
 * Does nothing, so shared code can call it without a platform check.
 */
import type { OpenAppSettings } from './types';

export const openAppSettings: OpenAppSettings = () => {};
