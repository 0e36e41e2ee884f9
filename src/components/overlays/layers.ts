import { createContext, useContext, useLayoutEffect, useState, useSyncExternalStore } from 'react';
import { IS_IOS } from '@/foundation/constants';
import { whenSystemViewIsGone } from '@/platform/systemView';

/** The higher takes the place of the lower. Of two equals, the second waits for the first. */
const RANKS = { splash: 0, dialog: 1, loader: 2, update: 3 };
export type Importance = keyof typeof RANKS;

export type Wish = {
  importance: Importance;
  /** Milliseconds that it takes to come. */
  entry?: number;
  /** Milliseconds that it takes to go. */
  exit?: number;
};

/** Nothing takes longer. */
const ENTRY = IS_IOS ? 500 : 300;
const EXIT = 300;

/** Of all that want to lie over the app, in the order in which they came. */
let wishes: Wish[] = [];
let shown: Wish | undefined;
let change: ReturnType<typeof setTimeout> | undefined;
let changeEnd = 0;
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
    shown = undefined;
  };
};

/** Nothing else comes or goes meanwhile, and no tap counts that would press what does. */
export function startChange(duration = EXIT) {
  const now = Date.now();
  changeEnd = Math.max(change ? changeEnd : 0, now + duration); // one that is under way takes its time
  clearTimeout(change);
  change = setTimeout(() => {
    change = undefined;
    settle();
    tell();
  }, changeEnd - now);
  tell();
}

/**
 * An iPhone drops what opens before the last has gone, and keeps for ever what closes before it has
 * come, or while a view of the system lies over it.
 */
function settle() {
  if (change) return;
  const rankOf = (wish?: Wish) => (wish ? RANKS[wish.importance] : -1);
  const first = wishes.reduce<Wish | undefined>(
    (best, wish) => (rankOf(wish) > rankOf(best) ? wish : best),
    wishes.find((wish) => wish === shown),
  );
  if (first === shown) return;
  const systemViewIsGone = whenSystemViewIsGone();
  if (systemViewIsGone) {
    systemViewIsGone.then(settle).then(tell);
    return;
  }
  const last = shown;
  shown = last ? undefined : first;
  if (last) startChange(last.exit);
  else startChange(first?.entry ?? ENTRY);
}

function ask(wish: Wish) {
  wishes = [...wishes, wish];
  settle();
  tell();
  return () => {
    wishes = wishes.filter((other) => other !== wish);
    settle();
    tell();
  };
}

/** For what lies over another dialog, from within which it was opened: it need not wait. */
function comeAndGo({ entry = ENTRY, exit }: Wish) {
  startChange(entry);
  return () => startChange(exit);
}

/**
 * Ends when nothing lies over the app. For what an iPhone opens without telling when it goes: opened
 * over a layer, it would be closed in that one's place, which then stays and takes every touch.
 */
export async function whenUncovered() {
  while (IS_IOS && (shown || change)) await new Promise((resolve) => setTimeout(resolve, 100));
}

export const InLayer = createContext(false);

/** Whether it is this one's turn to lie over the app. */
export function useIsInFront(isWanted: boolean, asWished: Wish) {
  const isInside = useContext(InLayer);
  const [wish] = useState(asWished);
  useLayoutEffect(() => {
    if (isWanted) return isInside ? comeAndGo(wish) : ask(wish);
  }, [isWanted, isInside, wish]);
  const isInFront = useSyncExternalStore(subscribe, () => shown === wish);
  return isInside ? isWanted : isInFront;
}

/**
 * What a second tap would press: all of what is coming or about to go, and whatever lies under the
 * finger once something has gone.
 */
export const useUntouchable = () =>
  useSyncExternalStore(subscribe, () => {
    if (!change) return 'nothing';
    return shown ? 'all' : 'underFinger';
  });

/** Whether a dialog is open, or waits for its turn. */
export const useHasDialog = () =>
  useSyncExternalStore(subscribe, () => wishes.some(({ importance }) => importance === 'dialog'));
