/*
 * Runs the partner queries against a local platform and reads the results from the query answer or
 * through the selectors. A test that needs a special answer first sets a rule for a path on the
 * platform, then dispatches the query. The cases cover the sort orders, the clean-up of odd
 * answers, the gathering of tags and the repeat after a failure.
 */
import { localPlatform } from 'tests/localPlatform';
import { signedIn } from 'tests/signedIn';
import { storeWith } from 'tests/storeWith';
import type { SortField } from '@/api/endpoints/partners';
import { fetchPartners } from '@/partners/actions';
import { getExhibitors, getSponsors, partnerSelectors } from '@/partners/selectors';
import { partnersApi } from '@/partners/services/partnersApi';

const platform = localPlatform();
signedIn(platform);
// Rules live on the platform, which all these tests share, so they are cleared lest one test's
// answer reach the next.
beforeEach(() => platform.lever('DELETE /_test/rules'));

const eventId = 77;
const ordered = (sortField: SortField) => ({
  sortField,
  selectedTags: { ids: [], filters: [] },
  numberOfResults: 0,
});
const { endpoints } = partnersApi;
/**
 * The query runs without leaving a subscription to its cache entry behind.
 */
const once = { subscribe: false };
/**
 * A store is made for each call, so that the answer comes from the platform and not from an
 * earlier test's cache.
 */
const askForSponsors = () =>
  storeWith().dispatch(endpoints.getSponsors.initiate({ eventId }, once));

test('both lists come in their chosen orders', async () => {
  const store = storeWith({
    partnersSortingAndFiltering: { sponsors: ordered('name'), exhibitors: ordered('position') },
  });
  await store.dispatch(fetchPartners({ eventId }));

  // The cache is keyed by the arguments, so a list is found only under the same event and order
  // with which it was asked for.
  const namesOf = (select: typeof getSponsors, sortField: SortField) => {
    const { ids = [], items = {} } = select({ eventId, sortField })(store.getState()).data ?? {};
    return ids.map((id) => items[id]['company-name'] ?? '');
  };
  const sponsors = namesOf(getSponsors, 'name');
  expect(sponsors.length).toBeGreaterThan(3);
  expect(sponsors).toEqual([...sponsors].sort((a, b) => a.localeCompare(b)));
  // Sponsors were asked for by name alone, so nothing is held under the other order.
  expect(namesOf(getSponsors, 'position')).toEqual([]);
  expect(namesOf(getExhibitors, 'position')).not.toEqual(sponsors);
});

test('without a connection, the list can still be put in alphabetical order', async () => {
  // The selectors take the event's id from the store, so the event must be open there for the list
  // to be found.
  const store = storeWith({
    eventData: { event: { id: eventId, name: 'Longwave' } },
    partnersSortingAndFiltering: { sponsors: ordered('name') },
  });
  // Only the order by position is loaded while the order by name is chosen, which makes the
  // selector sort the names itself.
  await store.dispatch(endpoints.getSponsors.initiate({ eventId, sortField: 'position' }, once));
  const names = partnerSelectors.sponsors
    .getAll(store.getState())
    .map((sponsor) => sponsor['company-name'] ?? '');
  expect(names.length).toBeGreaterThan(3);
  expect(names).toEqual([...names].sort((a, b) => a.localeCompare(b)));
});

// A record without an id is dropped, a single object counts as a list of one, and a missing or
// null answer gives an empty list.
test.each<[string, unknown, number[]]>([
  ['a list', { sponsors: [{ id: 8 }, { id: 3 }, { 'company-name': 'No id' }] }, [8, 3]],
  ['one alone', { sponsors: { id: 8 } }, [8]],
  ['none', {}, []],
  ['nothing', null, []],
])('%s of sponsors', async (_, partners, ids) => {
  const body = { 'event-partners': partners };
  await platform.lever('POST /_test/rules', { path: '/partners', body });
  const { data } = await askForSponsors();
  expect(data?.ids).toEqual(ids);
  // Whole-number keys come out ascending, so [8, 3] is held under the keys 3, 8; both sides are
  // sorted before they are compared.
  expect(Object.keys(data?.items ?? {}).sort()).toEqual(ids.map(String).sort());
});

test('numbers are read as texts, and a colour that is none is left out', async () => {
  const partner = { id: 8, 'location-at-event': 12, 'tier-color': 'gold', description: '' };
  const body = { 'event-partners': { sponsors: [partner] } };
  await platform.lever('POST /_test/rules', { path: '/partners', body });
  const { data } = await askForSponsors();
  // The number 12 has become '12', while 'gold' and the empty description are gone.
  expect(data?.items[8]).toEqual({ id: 8, 'location-at-event': '12' });
});

test('the tags of a partner are gathered from all its groups', async () => {
  // The second group has no tags at all and must add nothing, leaving 4 and 9 from the first and 5
  // from the third.
  const groups = [
    { id: 1, name: 'What', tags: [{ id: 4 }, { id: 9 }] },
    { id: 2 },
    { id: 3, tags: [{ id: 5 }] },
  ];
  // This only prepares the query; the call is made when it is dispatched below, after the rule is
  // in place.
  const ask = endpoints.getAssociatedTags.initiate(eventId, once);
  await platform.lever('POST /_test/rules', {
    path: '/PARTNER',
    body: { entityFilters: { 8: groups } },
  });
  expect((await storeWith().dispatch(ask)).data?.entitiesTagsIds).toEqual({ 8: [4, 9, 5] });
});

test('a call that fails is made again', async () => {
  // The rule holds for one call, so the first repeat already gets the usual list.
  await platform.lever('POST /_test/rules', { path: '/partners', status: 503, times: 1 });
  const { data } = await askForSponsors();
  expect(data?.ids.length).toBeGreaterThan(3);
});
