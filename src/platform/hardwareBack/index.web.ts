/** A browser's back button walks through its history; pages don't take that over. */
export const onHardwareBack = (_listener: () => void) => () => {};
