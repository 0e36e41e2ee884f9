/** Calls at once, then takes no notice until the calls have paused for `wait` ms. */
export function leadingOnly<Args extends unknown[]>(call: (...args: Args) => void, wait: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    const isFirst = timer === undefined;
    clearTimeout(timer);
    timer = setTimeout(() => {
      timer = undefined;
    }, wait);
    if (isFirst) call(...args);
  };
}
