/** The host under which the app reaches a server of its settings. */
export const reachableHost = (host: string) => host;
