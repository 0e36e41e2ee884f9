/*
 * Follows one offer request through the store, from its start to the mark on the sponsor, and
 * checks that records it doesn't concern keep their identity.
 */
import { storeWith } from 'tests/storeWith';
import { onFollowOrOffer } from '@/partners/actions';
import { getSponsorsById } from '@/partners/selectors';
import { partnersApi } from '@/partners/services/partnersApi';

// The request ends on a timer, which fake timers let the test move forward by hand.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a sponsor that was asked for its offer is marked, after a moment', async () => {
  const store = storeWith({ eventData: { event: { id: 77, name: 'Longwave' } } });
  // Event and order must match the open event and the default order, or the selector would not
  // find this list.
  const list = { eventId: 77, sortField: 'position' as const };
  const held = { ids: [8, 9], items: { 8: { id: 8 }, 9: { id: 9 } } };
  await store.dispatch(partnersApi.util.upsertQueryData('getSponsors', list, held));
  const before = getSponsorsById(store.getState());

  store.dispatch(onFollowOrOffer(8, 'specialOfferRequest', 'sponsors'));
  const { isLoadingFollowOrOffer, loadingFollowOrOfferType } = store.getState().partners;
  expect([isLoadingFollowOrOffer, loadingFollowOrOfferType]).toEqual([8, 'specialOfferRequest']);
  // A request under way touches no marks, so the memoized selector returns the very same object.
  expect(getSponsorsById(store.getState())).toBe(before);

  jest.advanceTimersByTime(1000);
  const { specialOfferSponsors, ...others } = store.getState().partners;
  expect(specialOfferSponsors).toEqual({ 8: 8 });
  expect(others).toMatchObject({ isLoadingFollowOrOffer: false, followedSponsors: {} });
  const after = getSponsorsById(store.getState());
  expect(after[8].specialOfferRequest).toBe(8);
  // Partner 9 has no marks and stays the same record, though the list around it was rebuilt.
  expect(after[9]).toBe(before[9]);
});
