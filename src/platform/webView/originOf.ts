/** Nothing for an address that an organiser has mistyped. */
export function originOf(address: string) {
  try {
    return new URL(address).origin;
  } catch {
    return undefined;
  }
}
