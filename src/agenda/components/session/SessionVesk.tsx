/*
 * Puts together the page of one session and decides which parts it has. Video, labels and header
 * come with the first drawing; isDrawn then lets in the rest and is also handed to the hooks for
 * refreshing, questions and the visit. The session's status decides on the video, the chat and the
 * actions in the footer. hasQnA governs the latest questions, the button to ask and the toasts
 * together.
 */
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSessionStatus } from '@/agenda/components/broadcast/useSessionStatus';
import { isOpenNow } from '@/agenda/components/session/isOpenNow';
import { SessionAttachmentsVesk } from '@/agenda/components/session/SessionAttachmentsVesk';
import { SessionDescription } from '@/agenda/components/session/SessionDescription';
import { SessionFooter } from '@/agenda/components/session/SessionFooter';
import { SessionHeaderVesk } from '@/agenda/components/session/SessionHeaderVesk';
import { SessionLabels } from '@/agenda/components/session/SessionLabels';
import { SessionSpeakersVesk } from '@/agenda/components/session/SessionSpeakersVesk';
import { SessionSponsorsVesk } from '@/agenda/components/session/SessionSponsorsVesk';
import { SessionTagsVesk } from '@/agenda/components/session/SessionTagsVesk';
import { useIsDrawn } from '@/agenda/components/session/useIsDrawn';
import { useSessionQnA } from '@/agenda/components/session/useSessionQnA';
import { useSessionRefresh } from '@/agenda/components/session/useSessionRefresh';
import { useSessionVisit } from '@/agenda/components/session/useSessionVisit';
import { VideoSessionVesk } from '@/agenda/components/video/VideoSessionVesk';
import { hasVideo, sessionLifecycleStatuses } from '@/agenda/sessionTimes';
import type { DecoratedSession, Speaker } from '@/agenda/types';
import { PullToRefresh } from '@/components/lists/PullToRefresh';
import { LatestQnAQuestions } from '@/engagement/embeds/LatestQnAQuestions';
import { QnaToasts } from '@/engagement/embeds/QnaToasts';
import { SessionPollsVesk } from '@/engagement/embeds/SessionPollsVesk';
import { useAppNavigation } from '@/foundation/navigation/hooks';
import { VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { useTheme } from '@/foundation/theme/useTheme';
import { SessionChat } from '@/messaging/embeds/SessionChat';

/**
 * isFromAgenda is just passed on to the tags, which choose the way back to the agenda by it.
 */
type Props = { session: DecoratedSession; isFromAgenda: boolean };

/** Everything about one session. Its title comes first, what takes longer a moment later. */
export function SessionVesk({ session, isFromAgenda }: Props) {
  const { colors } = useTheme();
  const navigation = useAppNavigation();
  // Read once for the whole page, so that labels, video, chat and footer go by the same status.
  const status = useSessionStatus(session);
  const isDrawn = useIsDrawn();
  const refresh = useSessionRefresh(session.id, isDrawn);
  // Until the page is drawn the hook gets undefined in place of the status, so it can't act on the
  // real one too early.
  const hasQnA = useSessionQnA(session, isDrawn ? status : undefined);
  // Kept here and not in the list of questions, so the flag outlives that block when hasQnA goes
  // off and on again. It starts as true, before anything has been loaded.
  const [isLoadingLatestQuestion, setIsLoading] = useState(true);
  useSessionVisit(session, isDrawn);

  // Keeps its identity between renders; a new function each time would make the memoised speaker
  // list redraw with the page. Just the id travels to the next screen.
  const goToSpeaker = useCallback(
    ({ id: speakerId }: Speaker) => navigation.navigate('SingleSpeaker', { speakerId }),
    [navigation],
  );

  // The chat needs both its switch and an open session, and a session may have no chat at all.
  // Polls are hidden if registration is required and the person isn't registered; without
  // registration they are shown to everybody. Footer and toasts stand outside the ScrollView, so
  // they stay in place while the content moves. With 'handled', a press on a button inside works
  // at once even when the keyboard is open.
  return (
    <View style={[styles.page, { backgroundColor: colors.backgroundSkinColor }]}>
      <ScrollView
        refreshControl={<PullToRefresh onRefresh={refresh} />}
        keyboardShouldPersistTaps="handled"
        overScrollMode="never"
        contentContainerStyle={styles.content}
      >
        {hasVideo(session, status) ? (
          <VideoSessionVesk session={session} sessionLifeCycleStatus={status} />
        ) : null}
        <SessionLabels session={session} sessionLifeCycleStatus={status} />
        <SessionHeaderVesk session={session} />
        {isDrawn ? (
          <>
            <SessionDescription
              description={session.description}
              isOn={status === sessionLifecycleStatuses.ONGOING}
            />
            {hasQnA ? (
              <LatestQnAQuestions isLoading={isLoadingLatestQuestion} setIsLoading={setIsLoading} />
            ) : null}
            {session.chat?.enable && isOpenNow(session, status) ? (
              <SessionChat sessionId={session.id} channels={session.chat.channels} />
            ) : null}
            <SessionTagsVesk session={session} isFromAgenda={isFromAgenda} />
            <SessionSpeakersVesk session={session} goToSpeaker={goToSpeaker} />
            <SessionSponsorsVesk session={session} />
            {session.registration && !session.isRegistered ? null : (
              <SessionPollsVesk sessionId={session.id} />
            )}
            <SessionAttachmentsVesk session={session} />
          </>
        ) : null}
      </ScrollView>
      {isDrawn ? (
        <SessionFooter session={session} sessionLifeCycleStatus={status} canAsk={hasQnA} />
      ) : null}
      {hasQnA ? <QnaToasts /> : null}
    </View>
  );
}

/**
 * The page fills the height it is given, which leaves the ScrollView the room that the footer
 * doesn't take. The padding keeps the last section clear of the lower edge.
 */
const styles = StyleSheet.create({
  page: { flex: 1 },
  content: { paddingBottom: 2 * VERTICAL_MARGIN_CURRENT },
});
