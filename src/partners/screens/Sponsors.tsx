/*
 * Renders the shared partners list for sponsors, titled by the tab's mobile name or, failing that,
 * its name.
 */
import type { OfTab } from '@/events/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { Partners } from '@/partners/components/list/Partners';

export const Sponsors = ({ tab }: OfTab) => (
  <Partners
    contentType="sponsors"
    tabTitle={tab.mobileName ?? tab.name}
    searchActive={useStoreSelector((state) => state.partners.searchSponsorsActive)}
  />
);
