/** Calls at once. Of the calls that follow within `wait` ms of each other, only the last is made. */
export function firstAndLast<Args extends unknown[]>(call: (...args: Args) => void, wait: number) {
  let timer: ReturnType<typeof setTimeout> | undefined;
  return (...args: Args) => {
    const isFirst = timer === undefined;
    if (isFirst) call(...args);
    clearTimeout(timer);
    timer = setTimeout(() => {
      timer = undefined;
      if (!isFirst) call(...args);
    }, wait);
  };
}
