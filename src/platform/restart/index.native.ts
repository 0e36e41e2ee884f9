import { reloadAppAsync } from 'expo';

/** Starts the app again from its entry. */
export const restartApp = () => reloadAppAsync();
