/*
 * Runs the drawer's router without any screen: it takes navigation steps, then goes back until the
 * router has no answer, and compares the stacks passed on the way.
 */
import { CommonActions, DrawerRouter, type NavigationAction } from '@react-navigation/native';
import { storeWith } from 'tests/storeWith';
import { wayBack } from '@/app/wayBack';

const routeNames = ['LoginStack', 'MainStack', 'EventMain'];
const options = { routeNames, routeParamList: {}, routeGetIdList: {} };

const open = (stack: string) => CommonActions.navigate(stack);
const returnTo = (stack: string) => CommonActions.navigate(stack, undefined, { pop: true });

/** The stacks that one comes to by going back for as long as that works. */
function waysBack(steps: NavigationAction[]) {
  const plain = DrawerRouter({ backBehavior: 'history' }) as Parameters<typeof wayBack>[0];
  // Spread last, so that the changed `getStateForAction` replaces the plain one and the other
  // methods stay.
  const router = { ...plain, ...wayBack(plain) };
  let state = router.getInitialState(options);
  const take = (action: NavigationAction) => {
    const next = router.getStateForAction(state, action, options);
    // The router may answer with a partial state; rehydrating completes it for the next step.
    if (next) state = router.getRehydratedState(next, options);
    return next;
  };
  steps.forEach(take);
  const seen: string[] = [];
  while (take(CommonActions.goBack())) seen.push(state.routes[state.index].name);
  return seen;
}

// The second and third rows take the same steps, and only the open event differs: without one, its
// stack is passed over. In the fourth, `pop` closes `MainStack`, so nothing is left to go back to.
test.each([
  ['the list, not the login', 7, [open('MainStack'), open('EventMain')], ['MainStack']],
  ['the event', 7, [open('EventMain'), open('MainStack')], ['EventMain']],
  ['no event that is gone', null, [open('EventMain'), open('MainStack')], []],
  ['nothing that was closed', 7, [open('EventMain'), open('MainStack'), returnTo('EventMain')], []],
  ['where a second sign-in began', 7, [open('MainStack'), open('LoginStack')], ['MainStack']],
])('going back leads to %s', (_, currentEventId, steps, stacks) => {
  storeWith({ eventData: { currentEventId } });
  expect(waysBack(steps)).toEqual(stacks);
});
