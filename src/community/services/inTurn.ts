let last: Promise<unknown> = Promise.resolve();

/**
 * A profile is read, changed and saved whole. Two changes at once, of a picture and of the fields
 * beside it, would undo each other: the second waits for the first.
 */
export function inTurn<Result>(change: () => Promise<Result>): Promise<Result> {
  const turn = last.then(change);
  last = turn.catch(() => {});
  return turn;
}
