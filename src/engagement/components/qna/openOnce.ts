/** Milliseconds. */
const BURST = 200;

let timer: ReturnType<typeof setTimeout>;

/** Opens a screen of the questions: of a burst of presses, the one that was pressed last. */
export function openOnce(open: () => void) {
  clearTimeout(timer);
  timer = setTimeout(open, BURST);
}
