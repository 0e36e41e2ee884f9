import type { DrawerNavigationState, NavigationAction, Router } from '@react-navigation/native';
import { isDeadEnd } from '@/foundation/navigation/goBack';
import type { StackRoutes } from '@/foundation/navigation/routes';

type State = DrawerNavigationState<StackRoutes>;

/** Takes stacks out of the history along which the drawer goes back. The one in front stays. */
function without(state: State, isGone: (stack: string) => boolean): State {
  const gone = state.routes.filter(({ name }, index) => index !== state.index && isGone(name));
  const history = state.history.filter(
    (step) => step.type !== 'route' || !gone.some(({ key }) => key === step.key),
  );
  return history.length === state.history.length ? state : { ...state, history };
}

/** See `returnToStack`. */
const isReturn = ({ payload }: NavigationAction) => payload && 'pop' in payload && payload.pop;

/** The drawer goes back to the stack that was in front before, but to no dead end or closed one. */
export const wayBack = <Action extends NavigationAction>(
  drawer: Router<State, Action>,
): Partial<Router<State, Action>> => ({
  getStateForAction(state, action, options) {
    const next = drawer.getStateForAction(without(state, isDeadEnd), action, options);
    if (next?.stale !== false || !isReturn(action)) return next;
    return without(next, (stack) => stack === state.routes[state.index].name);
  },
});
