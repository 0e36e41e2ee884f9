/** A turning ring that never stutters: it turns by itself while scripts work. */
export type BusyRingProps = { size: number; color: string; label: string };
