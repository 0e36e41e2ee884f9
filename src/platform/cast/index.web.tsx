import type { Cast, CastConnection } from './types';

const none: CastConnection = {};

/** Not offered in a browser. */
export const cast: Cast = {
  useConnection: () => none,
  Button: () => null,
  showExpandedController() {},
  onSession: () => () => {},
};
