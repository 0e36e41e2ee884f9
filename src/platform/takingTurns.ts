/** Each change begins when the ones before it have ended, however they ended. */
export function takingTurns() {
  let last: Promise<unknown> = Promise.resolve();
  return <Result>(change: () => Promise<Result>): Promise<Result> => {
    const turn = last.then(change);
    last = turn.catch(() => {});
    return turn;
  };
}
