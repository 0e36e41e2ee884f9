import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fetchAgenda } from '@/agenda/actions';
import { type ListType, listTypes } from '@/agenda/daySelectors';
import { getHasActiveFilters } from '@/agenda/filterSelectors';
import type { AgendaDay } from '@/agenda/types';
import { FirstLoad } from '@/components/lists/FirstLoad';
import { RetryNotice } from '@/components/lists/RetryNotice';
import { Spinner } from '@/components/loaders/Spinner';
import { Text } from '@/components/text/Text';
import { networkValidator } from '@/foundation/connection/connectivity';
import type { RootState } from '@/foundation/store/types';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda, errors } from '@/foundation/texts';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

type Props = { listType: ListType; day?: AgendaDay };

/** Offline, the server isn't asked: no answer has to be waited for. */
function useIsOffline() {
  const [isOffline, setIsOffline] = useState(false);
  useEffect(() => {
    networkValidator().then((isConnected) => setIsOffline(!isConnected));
  }, []);
  return isOffline;
}

const isUnknownAgenda = ({ agenda: { agendaSessions, agendaFilteredSessions } }: RootState) =>
  [agendaSessions, agendaFilteredSessions].every(({ sessions }) => sessions === null);

function useReason({ listType, day }: Props) {
  const isFiltered = useStoreSelector(getHasActiveFilters);
  if (isFiltered) return `${agenda.noSessions} ${agenda.found}`;
  if (listType === listTypes.all) return `${agenda.noSessions} ${agenda.yet}`;
  const none = listType === listTypes.favourites ? agenda.noMySessions : agenda.noRegSessions;
  const isOneDay = day && day.dateTextfull !== agenda.allDays;
  return isOneDay ? `${none} on ${day.dateTextfull}` : none;
}

/** Why the list is empty. */
export function NoSessions(props: Props) {
  const dispatch = useStoreDispatch();
  const { colors } = useTheme();
  const isOffline = useIsOffline();
  const reason = useReason(props);
  const isUnknown = useStoreSelector(isUnknownAgenda);
  const isAsking = useStoreSelector(({ agenda: { isFiltering, isFirstLoad } }) => {
    return isFiltering || (!isOffline && isFirstLoad !== 'loaded' && isUnknown);
  });
  if (isUnknown && isAsking) return <FirstLoad />;
  if (isUnknown) {
    const title = isOffline ? errors.noConnection : errors.generalError;
    return <RetryNotice title={title} onRetry={() => dispatch(fetchAgenda({ isFilter: true }))} />;
  }
  return (
    <View style={styles.place}>
      {isAsking ? (
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      ) : (
        <Text style={[T60, styles.text, { color: colors.mainTextColor }]}>{reason}</Text>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  place: { alignItems: 'center', paddingTop: 96, paddingHorizontal: 32 },
  text: { textAlign: 'center' },
});
