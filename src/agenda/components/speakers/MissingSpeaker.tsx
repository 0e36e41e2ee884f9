/*
 * Stands in for a speaker's page when there is no speaker to show: the page's buttons, without
 * editing, above a notice that is given the means to fetch the speakers' list and the words for a
 * speaker who is gone.
 */
import { useCallback } from 'react';
import { StyleSheet, View } from 'react-native';
import { MissingRecord } from '@/agenda/components/MissingRecord';
import { getSpeakersData } from '@/agenda/services/speakers';
import { PersonPageButtons } from '@/community/embeds/person/PersonPageButtons';
import { eventIdSelector } from '@/foundation/event/selectors';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { speakers } from '@/foundation/texts';

export function MissingSpeaker({ goBack }: { goBack: () => void }) {
  const dispatch = useStoreDispatch();
  const eventId = useStoreSelector(eventIdSelector);
  // Stays the same function until the event changes, so an effect that depends on it doesn't run
  // again on each render.
  const fetchList = useCallback(() => dispatch(getSpeakersData({ eventId })), [dispatch, eventId]);
  return (
    <View style={styles.page}>
      <PersonPageButtons goBack={goBack} canEdit={false} />
      <MissingRecord fetchList={fetchList} isGone={speakers.speakerIsGone} />
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1 } });
