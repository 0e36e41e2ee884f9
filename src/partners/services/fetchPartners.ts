import type { AsyncAction } from '@/foundation/store/types';
import { getExhibitorsSortingField, getSponsorsSortingField } from '@/partners/selectors';
import { partnersApi } from '@/partners/services/partnersApi';

const anew = { forceRefetch: true, subscribe: false };

/** Brings the event's sponsors and exhibitors up to date, in their chosen order. Waits for neither. */
export const fetchPartners =
  ({ eventId }: { eventId: number }): AsyncAction =>
  (dispatch, getState) => {
    const { getSponsors, getExhibitors } = partnersApi.endpoints;
    const state = getState();
    dispatch(getSponsors.initiate({ eventId, sortField: getSponsorsSortingField(state) }, anew));
    dispatch(
      getExhibitors.initiate({ eventId, sortField: getExhibitorsSortingField(state) }, anew),
    );
  };
