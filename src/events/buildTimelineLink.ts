import { AppConfig } from '@/foundation/configuration/appConfig';

/** The address of an event's badge timeline. The page takes the values as they are, not encoded. */
export function buildTimelineLink(query: Record<string, unknown>, eventId: number) {
  const pairs = Object.entries(query).map(([key, value]) => `${key}=${value}`);
  return `${AppConfig.timelineUrl}/webview/events/tarvolo-${eventId}?${pairs.join('&')}`;
}
