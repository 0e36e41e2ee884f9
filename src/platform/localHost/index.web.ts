const LOCAL = /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/;

/**
 * The host under which the app reaches a server of its settings. The local platform serves the
 * app itself, on whatever port it was given: the page's own address is the true one.
 */
export const reachableHost = (host: string) =>
  LOCAL.test(host) && LOCAL.test(window.location.host) ? window.location.host : host;
