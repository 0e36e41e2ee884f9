const REMEMBERED = 20;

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

/**
 * Another page is in front. Whoever came back to it goes on from what they pressed there, not from
 * its top. Not in a text field: that would bring up a phone's keyboard.
 */
export function followPage() {
  setTimeout(() => {
    if (document.activeElement !== document.body) return;
    const place = places.findLast(
      (last) => !last.matches('input, textarea') && isWithinReach(last),
    );
    place?.focus({ preventScroll: true });
  }, 100); // once the last page is gone
}
