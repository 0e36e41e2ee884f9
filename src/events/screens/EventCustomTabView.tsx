import { useEffect } from 'react';
import { TarvoWebView } from '@/components/browser/TarvoWebView';
import type { OfTab } from '@/events/types';
import { getEvent } from '@/foundation/event/selectors';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';

/** The page can tell by it that it needs no header and menu of its own. */
export function inApp(address: string) {
  const [page, ...anchor] = address.split('#');
  return [`${page}${page.includes('?') ? '&' : '?'}inApp=true`, ...anchor].join('#');
}

/** A web page of the organiser's. */
export function EventCustomTabView({ tab: { url } }: OfTab) {
  const event = useStoreSelector(getEvent);

  // biome-ignore lint/correctness/useExhaustiveDependencies: one view, however long it lasts
  useEffect(() => {
    const seen = { ...event, customPageUrl: url };
    trackPageView(trackingActions.customPageView, trackingTypes.event, seen);
  }, []);

  return url ? <TarvoWebView url={inApp(url)} /> : null;
}
