import { onError } from '@/foundation/errors/onError';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useIsConnected } from '@/foundation/hooks/useIsConnected';
import { useOnFailure } from '@/foundation/hooks/useOnFailure';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { partnerSelectors } from '@/partners/selectors';
import {
  useGetAssociatedTagsQuery,
  useGetExhibitorsQuery,
  useGetSponsorsQuery,
} from '@/partners/services/partnersApi';
import type { PartnerType } from '@/partners/types';

const queries = { sponsors: useGetSponsorsQuery, exhibitors: useGetExhibitorsQuery };

/** Seconds for which nothing is asked anew: each new line is like another visit. */
const FRESH = 60;

/** Keeps the list and its tags up to date while it is shown. Offline, what is held stays. */
export function usePartnersUpdates(type: PartnerType) {
  const eventId = useStoreSelector(eventIdSelector);
  const { sortField } = useStoreSelector(partnerSelectors[type].getList);
  const { isConnected } = useIsConnected();
  const skip = !eventId || !isConnected;
  const options = { refetchOnMountOrArgChange: FRESH, skip };
  const useList = queries[type];
  const partners = useList({ eventId, sortField }, options);
  const tags = useGetAssociatedTagsQuery(eventId, options);
  useOnFailure(partners.error, () => onError({ error: partners.error }));
  useOnFailure(tags.error, () => onError({ error: tags.error }));

  return {
    isRefreshing: partners.isFetching && !partners.error,
    async refresh() {
      if (skip) return; // nothing was asked that could be asked again
      await Promise.all([partners.refetch(), tags.refetch()]);
    },
  };
}
