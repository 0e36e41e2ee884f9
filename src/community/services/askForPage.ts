import type { MembersPage } from '@/community/slices/memberPages';
import { networkValidator } from '@/foundation/connection/connectivity';
import { forOpenEvent } from '@/foundation/event/forOpenEvent';
import type { AsyncAction, RootState, SignalType, StoreAction } from '@/foundation/store/types';

type Question = {
  eventId: number;
  page: MembersPage;
  ask: () => Promise<StoreAction>;
  failed: SignalType;
};

/** Fetches a page of one of the lists of members, each of which has a slice of its own. */
export const askForPage =
  (list: 'community' | 'people', { page, ...question }: Question): AsyncAction<Promise<void>> =>
  (dispatch) => {
    networkValidator(() => {}); // tells who is offline
    /** A list that has gone on is not begun anew while somebody reads it. */
    const repeatWhile = ({ [list]: { listed } }: RootState) =>
      listed.q !== page.q || listed.offset <= page.offset;
    return dispatch(forOpenEvent({ name: list, about: page, repeatWhile, ...question }));
  };
