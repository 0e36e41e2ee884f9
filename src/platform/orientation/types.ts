/** Keeps the screen upright, however the phone is held, until the returned function is called. */
export type LockUpright = () => () => void;
