// A browser's Back can't be stopped, only noticed. So the app stands on an entry of its own, a
// guard, above the one that opened it. Back steps off the guard, and the app steps on again.
//
// Browsers pass over entries that a page adds unasked. That is why a guard is added only when the
// person has done something, and why the app returns to it instead of adding the next.

/** `depth`: entries from the one that opened the app up to here. `length`: of the history then. */
type Guard = { depth: number; length: number };

const guardHere = (): Guard | undefined => window.history.state?.guard;
const depthHere = () => guardHere()?.depth ?? 0;

let depth = depthHere();
let isReturning = false;
let isLeaving = false;
/** Where a frame is being led: -1, 1, or 0. */
let frameStep = 0;

/** The pages that a frame goes to are entries too. A new guard keeps Back from walking them. */
function addGuard() {
  const { history, location } = window;
  const below = guardHere();
  // While a frame loads, the browser may tell a length from before the guard.
  if (frameStep || isLeaving || (below && below.length >= history.length)) return;
  const { href, pathname } = location;
  history.replaceState(history.state, '', pathname); // a launch link is cleared from the top only
  history.pushState(null, '', href);
  depth = below ? below.depth + history.length - below.length : 1;
  history.replaceState({ guard: { depth, length: history.length } }, '');
  isReturning = false;
}

/** Goes to the page before the app. Without one the app stays, and the next Back is the browser's. */
export function leaveApp() {
  isLeaving = isReturning || depth > 0;
  if (!isReturning) window.history.go(-depth || -1);
}

/** Leads a frame to the page before or after, past the guards in between. */
export function travelInFrame(step: -1 | 1) {
  frameStep = step;
  window.history.go(step);
}

export function frameHasLoaded() {
  if (!frameStep && depth > 0 && !isReturning) addGuard();
  frameStep = 0;
}

/** Calls at each press of the browser's Back, which then does nothing else. */
export function followBrowserBack(onBack: () => void) {
  function afterAction() {
    frameStep = 0;
    isLeaving = false;
    setTimeout(addGuard); // once it is known whether this press leads a frame
  }

  function moved() {
    const step = Math.sign(depthHere() - depth);
    if (step === 0) return;
    depth = depthHere();
    isReturning = false;
    if (isLeaving) leaveApp();
    else if (step === frameStep && depth > 0) window.history.go(step);
    else if (step < 0) {
      frameStep = 0;
      isReturning = true;
      window.history.forward();
      onBack();
    }
  }

  const end = new AbortController();
  const options = { capture: true, signal: end.signal };
  window.addEventListener('click', afterAction, options);
  window.addEventListener('keydown', () => depth === 0 && !isReturning && afterAction(), options);
  window.addEventListener('popstate', moved, options);
  return () => end.abort();
}
