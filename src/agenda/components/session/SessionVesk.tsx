import { useCallback, useDeferredValue, useEffect } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSessionStatus } from '@/agenda/components/broadcast/useSessionStatus';
import { PlainHeader } from '@/agenda/components/session/PlainHeader';
import { SessionAttachmentsVesk } from '@/agenda/components/session/SessionAttachmentsVesk';
import { SessionFooter } from '@/agenda/components/session/SessionFooter';
import { SessionSpeakersVesk } from '@/agenda/components/session/SessionSpeakersVesk';
import { SessionSponsorsVesk } from '@/agenda/components/session/SessionSponsorsVesk';
import { SessionTagsVesk } from '@/agenda/components/session/SessionTagsVesk';
import { useSessionRefresh } from '@/agenda/components/session/useSessionRefresh';
import { VideoSessionVesk } from '@/agenda/components/video/VideoSessionVesk';
import type { DecoratedSession, Speaker } from '@/agenda/types';
import { sendActivityReport } from '@/api/activityReport';
import { clearDownloadsDirectory } from '@/components/browser/attachments';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { getEvent } from '@/foundation/event/selectors';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackPageView } from '@/foundation/tracking/tracking';

function useVisit(session: DecoratedSession) {
  const dispatch = useStoreDispatch();
  const event = useStoreSelector(getEvent);
  // biome-ignore lint/correctness/useExhaustiveDependencies: one visit, whatever changes meanwhile
  useEffect(() => {
    const viewed = { eventId: event.id, entityId: session.id } as const;
    trackPageView(trackingActions.viewSession, trackingTypes.session, event, session);
    dispatch(sendActivityReport({ ...viewed, entityType: 'session', activity: 'view' }));
    clearDownloadsDirectory();
  }, []);
}

type Props = { session: DecoratedSession; isFromAgenda: boolean };

/** Everything about one session. */
export function SessionVesk({ session, isFromAgenda }: Props) {
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  const status = useSessionStatus(session);
  const refresh = useSessionRefresh(session.id);
  /** The title comes first, what stands below it a moment later. */
  const isWhole = useDeferredValue(true, false);
  useVisit(session);

  const goToSpeaker = useCallback(
    ({ id: speakerId }: Speaker) => navigation.navigate('SingleSpeaker', { speakerId }),
    [navigation],
  );

  return (
    <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
      <ScrollView
        refreshControl={<PullToRefresh {...refresh} />}
        keyboardShouldPersistTaps="handled"
        overScrollMode="never"
        contentContainerStyle={styles.content}
      >
        {session.enableVirtualSession || session.enableRecordingSession ? (
          <VideoSessionVesk session={session} sessionLifeCycleStatus={status} />
        ) : null}
        <View style={styles.gap} />
        <PlainHeader session={session} />
        {isWhole ? (
          <>
            <SessionTagsVesk session={session} isFromAgenda={isFromAgenda} />
            <SessionSpeakersVesk session={session} goToSpeaker={goToSpeaker} />
            <SessionSponsorsVesk session={session} />
            <SessionAttachmentsVesk session={session} />
          </>
        ) : null}
      </ScrollView>
      <SessionFooter session={session} sessionLifeCycleStatus={status} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 2 * VERTICAL_MARGIN_CURRENT },
  gap: { height: VERTICAL_MARGIN_CURRENT },
});
