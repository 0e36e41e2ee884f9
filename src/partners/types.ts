export type PartnerType = 'sponsors' | 'exhibitors';

/** Partner ids by themselves. */
export type PartnerMarks = Record<string, number | string>;

export type PartnerTag = { id: number; name?: string; count?: number };
