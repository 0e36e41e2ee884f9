import { createContext, useContext, useLayoutEffect, useState, useSyncExternalStore } from 'react';

/** The higher takes the place of the lower. Of two equals, the second waits for the first. */
const RANKS = { splash: 0, dialog: 1, loader: 2, update: 3 };
export type Importance = keyof typeof RANKS;

type Wish = { importance: Importance };

/** Milliseconds. Nothing takes longer to come or to go. */
const CHANGE = 300;

/** Of all that want to lie over the app, in the order in which they came. */
let wishes: Wish[] = [];
let shown: Wish | undefined;
let change: ReturnType<typeof setTimeout> | undefined;
const listeners = new Set<() => void>();

const tell = () => {
  for (const listener of listeners) listener();
};
const subscribe = (listener: () => void) => {
  listeners.add(listener);
  settle();
  return () => {
    listeners.delete(listener);
    if (listeners.size > 0) return;
    clearTimeout(change); // the app is gone
    change = undefined;
  };
};

function startChange(duration = CHANGE) {
  clearTimeout(change);
  change = setTimeout(() => {
    change = undefined;
    settle();
    tell();
  }, duration);
}

/** One comes only once the last has gone: an iPhone would drop it. */
function settle() {
  if (change) return;
  const rankOf = (wish?: Wish) => (wish ? RANKS[wish.importance] : -1);
  const first = wishes.reduce((best, wish) => (rankOf(wish) > rankOf(best) ? wish : best), shown);
  if (first === shown) return;
  shown = shown ? undefined : first;
  startChange();
}

function ask(wish: Wish, exit?: number) {
  wishes = [...wishes, wish];
  settle();
  tell();
  return () => {
    wishes = wishes.filter((other) => other !== wish);
    if (shown === wish) {
      shown = undefined;
      startChange(exit);
    }
    tell();
  };
}

/** For what lies over another dialog, from within which it was opened: it need not wait. */
function comeAndGo(exit?: number) {
  startChange();
  tell();
  return () => {
    startChange(exit);
    tell();
  };
}

export const InLayer = createContext(false);

/** Whether it is this one's turn to lie over the app. `exit`: milliseconds that it takes to go. */
export function useTurn(isWanted: boolean, importance: Importance, exit?: number) {
  const isInside = useContext(InLayer);
  const [wish] = useState<Wish>({ importance });
  useLayoutEffect(() => {
    if (isWanted) return isInside ? comeAndGo(exit) : ask(wish, exit);
  }, [isWanted, isInside, wish, exit]);
  const hasTurn = useSyncExternalStore(subscribe, () => shown === wish);
  return isWanted && (isInside || hasTurn);
}

/** While something comes or goes, a second tap would press what the first one brought or uncovered. */
export const useIsChanging = () => useSyncExternalStore(subscribe, () => change !== undefined);

/** Whether a dialog is open, or waits for its turn. */
export const useHasDialog = () =>
  useSyncExternalStore(subscribe, () => wishes.some(({ importance }) => importance === 'dialog'));
