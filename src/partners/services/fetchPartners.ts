/*
 * Asks for both partner lists of an event at once, each in the order chosen in the store, with the
 * whole run handed to forOpenEvent. The answers land in the cache of partnersApi, from which the
 * selectors read them.
 */
import { causeOf } from '@/api/failures';
import { ANEW } from '@/api/queryService';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import type { AsyncAction } from '@/foundation/store/types';
import { getExhibitorsSortingField, getSponsorsSortingField } from '@/partners/selectors';
import { partnersApi } from '@/partners/services/partnersApi';

/** Brings the event's sponsors and exhibitors up to date, in their chosen order. */
export const fetchPartners =
  ({ eventId }: { eventId: number }): AsyncAction<Promise<void>> =>
  (dispatch, getState) => {
    const { getSponsors, getExhibitors } = partnersApi.endpoints;
    const ask = async (): Promise<AsyncAction> => {
      const state = getState();
      const answers = await Promise.all([
        dispatch(
          getSponsors.initiate({ eventId, sortField: getSponsorsSortingField(state) }, ANEW),
        ),
        dispatch(
          getExhibitors.initiate({ eventId, sortField: getExhibitorsSortingField(state) }, ANEW),
        ),
      ]);
      // A dispatched query resolves even when its call has failed, so without this check a failure
      // would pass as success. If both fail, the sponsors' error is thrown, as it stands first.
      const failed = answers.find(({ isError }) => isError);
      if (failed) throw causeOf(failed.error);
      return () => {}; // the service has put them into its cache
    };
    return dispatch(forOpenEvent({ name: 'partners', eventId, ask }));
  };
