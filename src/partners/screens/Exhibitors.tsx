import type { OfTab } from '@/events/types';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { Partners } from '@/partners/components/list/Partners';

export const Exhibitors = ({ tab }: OfTab) => (
  <Partners
    contentType="exhibitors"
    tabTitle={tab.mobileName ?? tab.name}
    searchActive={useStoreSelector((state) => state.partners.searchExhibitorsActive)}
  />
);
