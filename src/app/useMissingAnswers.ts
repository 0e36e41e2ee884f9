/*
 * Asks again on two occasions, a repeating pause and a regained connection, with the same two
 * dispatches. Only the second passes `isNewLine`.
 */
import { useEffect } from 'react';
import { askQueriesAgain } from '@/app/store/queryServices';
import { networkValidator } from '@/foundation/connection/connectivity';
import { askAgain } from '@/foundation/event/forOpenEvent';
import { useRecursiveTimeout } from '@/foundation/hooks/useRecursiveTimeout';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { network } from '@/platform/network';

/** Milliseconds. */
const PAUSE = 10_000;

/** Asks again for what didn't come: when the connection or the person is back, and while they are there. */
export function useMissingAnswers() {
  const dispatch = useStoreDispatch();

  useRecursiveTimeout(async () => {
    if (!(await networkValidator())) return;
    dispatch(askAgain());
    dispatch(askQueriesAgain());
  }, PAUSE);

  useEffect(() => {
    // Starting from `true` keeps a first report of a working connection from counting as a new
    // line. After `false` or `null`, the next `true` does count.
    let wasConnected: boolean | null = true;
    return network.watch(({ isConnected }) => {
      if (isConnected && !wasConnected) {
        dispatch(askAgain({ isNewLine: true }));
        dispatch(askQueriesAgain({ isNewLine: true }));
      }
      wasConnected = isConnected;
    });
  }, [dispatch]);
}
