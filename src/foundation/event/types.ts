import type { EventTab } from '@/api/records/events';

/** A tab whose name is its own, so that a screen can be named after it. */
export type NamedTab = EventTab & { uniqueName: string };
