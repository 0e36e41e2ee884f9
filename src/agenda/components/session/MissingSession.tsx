import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { getAgendaSessions } from '@/agenda/services/sessions';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { Spinner } from '@/components/loaders/Spinner';
import { Text } from '@/components/text/Text';
import { networkValidator } from '@/foundation/connection/connectivity';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { agenda, errors } from '@/foundation/texts';
import { T60 } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';

/**
 * In place of a session that the app doesn't hold. A push may tell of one that is newer than the
 * list, or open the page before there is a list: so it looks before it says that there is none.
 */
export function MissingSession() {
  const dispatch = useStoreDispatch();
  const { colors } = useTheme();
  const eventId = useStoreSelector(eventIdSelector);
  const isListOnItsWay = useStoreSelector((state) => state.agenda.isFirstLoad === true);
  const [result, setResult] = useState<string>();

  const look = useCallback(async () => {
    setResult(undefined);
    const isOnline = await networkValidator();
    if (isOnline) await dispatch(getAgendaSessions({ eventId }));
    setResult(isOnline ? agenda.sessionIsGone : errors.noConnection);
  }, [dispatch, eventId]);
  useFocusEffect(
    useCallback(() => {
      if (!isListOnItsWay) look();
    }, [isListOnItsWay, look]),
  );

  return (
    <ScrollView
      contentContainerStyle={styles.page}
      refreshControl={<PullToRefresh onRefresh={look} />}
    >
      {result ? (
        <Text style={[T60, styles.text, { color: colors.mainTitleColor }]}>{result}</Text>
      ) : (
        <Spinner loaderSize={{ width: 40, height: 40 }} />
      )}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, alignItems: 'center', justifyContent: 'center', padding: 32 },
  text: { textAlign: 'center' },
});
