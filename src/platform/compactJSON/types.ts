/** JSON in the form that the device's storage holds and reads best. */
export type CompactJSON = (value: unknown) => string;
