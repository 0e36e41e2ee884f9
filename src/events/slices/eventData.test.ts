/*
 * Checks how the event reducer turns the tabs from the server into those shown, with the places of
 * the agenda and the community, and what it keeps while tabs load or come again. Each test starts
 * from the state that the reducer gives for no state at all.
 */
import type { EventTab } from '@/api/records/events';
import { eventDataReducer } from '@/events/slices/eventData';
import { GET_EVENT_TABS_ONLINE, GET_EVENT_TABS_START } from '@/foundation/store/actionTypes';

const start = eventDataReducer(undefined, { type: 'CLEAN_STORE' });
const tab = (type: string, mobileName?: string, name?: string): EventTab => ({
  type,
  mobileName,
  name,
});
const load = (data: EventTab[], state = start) =>
  eventDataReducer(state, {
    type: GET_EVENT_TABS_ONLINE,
    payload: { data, event: { id: 5, name: 'Longwave' } },
  });

// Places count after the home tab is put first, so an agenda sent at 0 is found at 1. In the last
// row two tabs share the label People, and the id 9 sets the screen name of the second apart.
test.each([
  { data: [tab('agenda', 'Talks')], shown: ['Home', 'Talks'], agenda: 1 },
  {
    data: [tab('agenda', 'Talks'), tab('home', 'Start'), tab('community', 'People')],
    shown: ['Start', 'Talks', 'People'],
    agenda: 1,
    community: 2,
  },
  {
    data: [tab('home'), tab('community', undefined, 'People')],
    shown: ['Home', 'People'],
    community: 1,
  },
  {
    data: [tab('custom', 'People'), { ...tab('community', 'People'), id: 9 }],
    shown: ['Home', 'People', 'People'],
    community: 2,
    screen: 'People-9',
  },
])(
  'the home tab comes first in $shown',
  ({ data, shown, agenda, community, screen = 'People' }) => {
    const state = load(data);
    expect(state.tabs.map(({ mobileName, name }) => mobileName ?? name)).toEqual(shown);
    expect(state.agendaPageData.index).toBe(agenda);
    expect(state.communityPageData).toEqual(community ? { name: screen, index: community } : {});
    expect(state.isCommunityEnabled).toBe(Boolean(community));
  },
);

test.each([
  { id: 5, tabs: 2 },
  { id: 6, tabs: 0 },
])('while the tabs of event $id load, $tabs of event 5 show', ({ id, tabs }) => {
  const open = load([tab('agenda', 'Talks')]);
  const action = { type: GET_EVENT_TABS_START, payload: { event: { id, name: '' } } } as const;
  // The two tabs are Home and Talks.
  expect(eventDataReducer(open, action).tabs).toHaveLength(tabs);
});

test('an event that comes again as it was changes nothing', () => {
  const tabs = () => [tab('agenda', 'Talks'), tab('community', 'People')];
  const open = load(tabs());
  // Each call of tabs() builds new records, so toBe proves that the old state itself came back.
  expect(load(tabs(), open)).toBe(open);
  const renamed = load([tab('agenda', 'Programme'), tab('community', 'People')], open);
  expect(renamed.event).toBe(open.event);
  // Index 2 is the community tab, untouched while its neighbour was renamed.
  expect(renamed.tabs[2]).toBe(open.tabs[2]);
});
