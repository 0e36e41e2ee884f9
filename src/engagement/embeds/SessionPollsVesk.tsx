/*
 * Fetches a session's polls into the store at intervals while its screen has the focus, and shows
 * them in a row that scrolls sideways. The fetch doesn't hand its result to the component: the
 * polls come back through the selector. The store notes which session its polls belong to, and
 * those of another are passed over.
 */
import { useIsFocused } from '@react-navigation/native';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components/text/Text';
import { getPollsOnSession } from '@/engagement/actions';
import { isHidden, PollListItem } from '@/engagement/components/polls/PollListItem';
import { usePollActions } from '@/engagement/components/polls/usePollActions';
import { getSessionPollsSelector } from '@/engagement/selectors';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useRecursiveTimeout } from '@/foundation/hooks/useRecursiveTimeout';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { polls as texts } from '@/foundation/texts';
import {
  HORIZONTAL_SCREEN_MARGIN_CURRENT,
  VERTICAL_MARGIN_CURRENT,
} from '@/foundation/theme/sizes';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { getSponsorsById } from '@/partners/selectors';

/** Milliseconds. */
const POLL = 15_000;

/** The polls of a session, on its page. */
export function SessionPollsVesk({ sessionId }: { sessionId: number }) {
  const { mainTitleColor } = useTheme().colors;
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  const sponsorsObj = useStoreSelector(getSponsorsById);
  // Until this session's own polls arrive the list is NONE, so the page doesn't show those of a
  // session opened before.
  const polls = useStoreSelector((state) =>
    state.polls.sessionPollsOf === sessionId ? getSessionPollsSelector(state) : NONE,
  );
  const actions = usePollActions({ isFromSession: true });
  // An unfocused screen gives null in place of the 15 seconds. The hook stands above the early
  // return, so it runs also while there is nothing to show, and polls that come later can still
  // appear.
  useRecursiveTimeout(
    () => dispatch(getPollsOnSession({ eventId, sessionId })),
    useIsFocused() ? POLL : null,
    true,
  );

  // True for an empty list as well, so the heading doesn't stand there alone. One visible poll is
  // enough to hand on the whole list, hidden ones included.
  if (polls.every(isHidden)) return null;
  return (
    <View style={styles.section}>
      <Text role="heading" style={[T60, styles.title, { color: mainTitleColor }]}>
        {texts.pollsMainTitle}
      </Text>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.row}
      >
        {polls.map((poll) => (
          <PollListItem key={poll.id} poll={poll} sponsorsObj={sponsorsObj} {...actions} />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * One shared array: a new [] from the selector at each call would look like a change and cause
 * needless renders.
 */
const NONE: ReturnType<typeof getSessionPollsSelector> = [];

const styles = StyleSheet.create({
  section: { gap: VERTICAL_MARGIN_CURRENT / 2, marginTop: 1.5 * VERTICAL_MARGIN_CURRENT },
  title: { marginHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
  row: { gap: 8, paddingHorizontal: HORIZONTAL_SCREEN_MARGIN_CURRENT },
});
