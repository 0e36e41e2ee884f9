const REMEMBERED = 20;
/** Milliseconds until the last page is gone, and between two looks at one that still loads. */
const PAUSE = 100;
const LOOKS = 50;

/** What the keyboard was on, the latest last. */
let places: HTMLElement[] = [];

document.addEventListener('focusin', ({ target }) => {
  if (!(target instanceof HTMLElement)) return;
  places = [...places.filter((place) => place !== target), target].slice(-REMEMBERED);
});

const isWithinReach = (place: HTMLElement) =>
  place.getClientRects().length > 0 &&
  getComputedStyle(place).visibility === 'visible' &&
  !place.closest('[inert]');

/** Neither in a text field, which would bring up a phone's keyboard, nor on the bar below the tabs. */
const isLeft = (place: HTMLElement) =>
  !place.matches('input, textarea, [role=tab]') && isWithinReach(place);

const hasFocus = () =>
  document.activeElement instanceof HTMLElement &&
  document.activeElement !== document.body &&
  isWithinReach(document.activeElement);

let nextLook: ReturnType<typeof setTimeout> | undefined;
let isStart = true;

/**
 * Another page is in front. The browser names it by its title or, once that is there, its first
 * heading. That takes the focus, too, so that a screen reader tells of the page. Whoever came back
 * goes on from what they pressed there, not from the top. A start leaves the focus to the browser.
 */
export function followPage(appName: string, getTitle: () => string | undefined) {
  const takesFocus = !isStart;
  isStart = false;
  function look(looksLeft: number) {
    if (takesFocus && !hasFocus()) places.findLast(isLeft)?.focus({ preventScroll: true });
    const title = getTitle();
    const wantsFocus = takesFocus && !hasFocus();
    const heading =
      !title || wantsFocus ? [...document.querySelectorAll('h1')].find(isWithinReach) : undefined;
    const name = title || heading?.textContent;
    document.title = name ? `${name} – ${appName}` : appName;
    if (heading && wantsFocus) {
      heading.tabIndex = -1; // within reach of scripts, not of the Tab key
      heading.style.outline = 'none'; // there is nothing to press
      heading.focus({ preventScroll: true });
    }
    const isDone = name && (heading || !wantsFocus);
    if (!isDone && looksLeft > 0) nextLook = setTimeout(look, PAUSE, looksLeft - 1);
  }
  clearTimeout(nextLook);
  nextLook = setTimeout(look, PAUSE, LOOKS);
}
