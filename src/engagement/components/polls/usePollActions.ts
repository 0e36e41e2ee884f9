/*
 * Supplies the two handlers that a poll's card needs: one opens the poll, the other leads to the
 * community. Both are memoised, which lets the memo of PollListItem take effect.
 */
import { useCallback } from 'react';
import { navigateToCommunity } from '@/community/actions';
import { setCurrentPoll } from '@/engagement/actions';
import type { DecoratedPoll } from '@/engagement/types';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import type { RootState } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';

/** What the buttons of a poll's card do. */
export function usePollActions({ isFromSession = false } = {}) {
  const dispatch = useStoreDispatch();
  const navigation = useAppNavigation();

  const onPollAction = useCallback(
    (poll: DecoratedPoll) => {
      // Goes first, since the route carries no poll and the page's poll has to come from the
      // store.
      dispatch(setCurrentPoll(poll));
      navigation.navigate('SinglePoll', isFromSession ? { isFromSession } : undefined);
    },
    [dispatch, navigation, isFromSession],
  );
  const goToCommunity = useCallback(() => {
    // A thunk used only for reading. The state is fetched at the press, so the component doesn't
    // render again whenever eventData changes.
    const getPlace = (_: unknown, getState: () => RootState) => getState().eventData;
    const { communityPageData, currentMoreTabRoute } = dispatch(getPlace);
    navigateToCommunity(navigation, communityPageData, currentMoreTabRoute);
  }, [dispatch, navigation]);

  return { onPollAction, goToCommunity };
}
