/**
 * Services that have no browser side keep their last records here, so that a developer or a
 * journey can read in `window.lastRecords` what a phone would have sent.
 */
const MOST = 200;

declare global {
  interface Window {
    lastRecords?: Record<string, unknown[]>;
  }
}

export function keepRecord(service: string, record: unknown) {
  window.lastRecords ??= {};
  const records = window.lastRecords[service] ?? [];
  window.lastRecords[service] = [...records.slice(1 - MOST), record];
}
