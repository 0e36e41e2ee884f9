/**
 * Whether it is time to ask once more for what didn't come, at the turn with this number. A server
 * that refuses for longer is asked less often: each sixth time.
 */
export const isDue = (turn: number) => turn <= 6 || turn % 6 === 0;
