/*
 * Fills the place of an empty session list with one of three things: the reason why it is empty, a
 * notice with a retry, or a loading state. A reason is given only once there is an answer, so
 * nobody is told that there are no sessions while they are still being fetched.
 */
import { StyleSheet } from 'react-native';
import { fetchAgenda } from '@/agenda/actions';
import { type ListType, listTypes } from '@/agenda/daySelectors';
import { getHasActiveFilters } from '@/agenda/filterSelectors';
import { getAnswer } from '@/agenda/sessionSelectors';
import type { AgendaDay } from '@/agenda/types';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { Text } from '@/components/text/Text';
import { getAnswerState } from '@/foundation/event/answersSlice';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda } from '@/foundation/texts';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { listType: ListType; day?: AgendaDay };

function useReason({ listType, day }: Props) {
  const isFiltered = useStoreSelector(getHasActiveFilters);
  // Filters come first, whatever the list type: they explain the emptiness better than the kind of
  // list does.
  if (isFiltered) return `${agenda.noSessions} ${agenda.found}`;
  if (listType === listTypes.all) return `${agenda.noSessions} ${agenda.yet}`;
  const none = listType === listTypes.favourites ? agenda.noMySessions : agenda.noRegSessions;
  // The entry for all days is a day in this list too, and "on" before its text would make no
  // sense.
  const isOneDay = day && day.dateTextfull !== agenda.allDays;
  return isOneDay ? `${none} on ${day.dateTextfull}` : none;
}

/** Why the list is empty: the answer to what it is narrowed to may not be here yet. */
export function NoSessions(props: Props) {
  const dispatch = useStoreDispatch();
  const { colors } = useTheme();
  const reason = useReason(props);
  // Only null means that there is no answer. One that holds no sessions is still an answer, and
  // shows the reason.
  const isKnown = useStoreSelector((state) => getAnswer(state) !== null);
  const answerState = useStoreSelector((state) => getAnswerState(state, 'filteredSessions'));
  if (isKnown) {
    return <Text style={[T60, styles.text, { color: colors.mainTextColor }]}>{reason}</Text>;
  }
  const retry = () => dispatch(fetchAgenda({ isFilter: true }));
  // Every state but 'missing' shows as loading, also before a request has begun.
  return answerState === 'missing' ? (
    <RetryNotice title={agenda.cannotLoad} onRetry={retry} />
  ) : (
    <FirstLoad />
  );
}

const styles = StyleSheet.create({
  text: { textAlign: 'center', paddingTop: 96, paddingHorizontal: 32 },
});
