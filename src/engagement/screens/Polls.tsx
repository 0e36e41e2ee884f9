import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useState } from 'react';
import { FlatList, StyleSheet } from 'react-native';
import { getEventTabsData } from '@/api/eventTabs';
import { EmptyList } from '@/components/lists/EmptyList';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { getEventPolls } from '@/engagement/actions';
import { PollListItem, types } from '@/engagement/components/polls/PollListItem';
import { usePollActions } from '@/engagement/components/polls/usePollActions';
import { getPollsSelector } from '@/engagement/selectors';
import { networkValidator } from '@/foundation/connection/connectivity';
import { getEvent } from '@/foundation/event/selectors';
import { useRecursiveTimeout } from '@/foundation/hooks/useRecursiveTimeout';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { polls as texts } from '@/foundation/texts';
import { VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';
import { getSponsorsById } from '@/partners/selectors';

/** Milliseconds. */
const POLL = 10_000;

const nothingYet = {
  title: texts.noPollsTitle,
  text: [texts.noPolls1, texts.noPolls2, texts.noPolls3].join('\n'),
};

/** The event's polls, which open and close while somebody looks. */
export function Polls() {
  const dispatch = useStoreDispatch();
  const event = useStoreSelector(getEvent);
  const isRefresh = useStoreSelector((state) => state.polls.isRefresh);
  const isKnown = useStoreSelector((state) => state.polls.polls !== null);
  const sponsorsObj = useStoreSelector(getSponsorsById);
  // Asked anew at each drawing: what can be done about a poll changes with the time, too.
  const polls = useStoreSelector((state) => getPollsSelector(state));
  const [isAsking, setIsAsking] = useState(true);
  const [, setLastRun] = useState(0);
  const { onPollAction, goToCommunity } = usePollActions();

  // biome-ignore lint/correctness/useExhaustiveDependencies: a refreshed event is the same one
  useEffect(() => {
    if (event.id) trackPageView(trackingActions.viewPollsPage, trackingTypes.event, event);
  }, [event.id]);

  const getPolls = async (refresh = false) => {
    setLastRun(Date.now());
    if (await networkValidator()) {
      await dispatch(getEventPolls({ eventId: event.id, isRefresh: refresh }));
    }
    setIsAsking(false);
  };
  // Not waited for: what can be done about a poll changes with the time also on a slow line.
  useRecursiveTimeout(() => void getPolls(), useIsFocused() ? POLL : null, true);

  const renderItem = useCallback(
    ({ item }: { item: (typeof polls)[number] }) => (
      <PollListItem
        poll={item}
        type={types.TAB_POLL}
        sponsorsObj={sponsorsObj}
        onPollAction={onPollAction}
        goToCommunity={goToCommunity}
      />
    ),
    [sponsorsObj, onPollAction, goToCommunity],
  );
  return (
    <FlatList
      data={polls}
      renderItem={renderItem}
      keyExtractor={({ id }) => String(id)}
      refreshControl={
        <PullToRefresh
          refreshing={isRefresh}
          onRefresh={() => {
            getPolls(true);
            dispatch(getEventTabsData());
          }}
        />
      }
      ListEmptyComponent={
        isKnown || isAsking ? (
          <EmptyList isLoading={!isKnown} {...nothingYet} />
        ) : (
          <RetryNotice title={texts.cannotLoad} onRetry={() => getPolls()} />
        )
      }
      style={{ backgroundColor: useTheme().colors.backgroundSkinColor }}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  list: {
    flexGrow: 1,
    alignItems: 'center',
    gap: VERTICAL_MARGIN_CURRENT,
    paddingTop: VERTICAL_MARGIN_CURRENT,
    paddingBottom: 72,
  },
});
