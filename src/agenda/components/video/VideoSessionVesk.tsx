/*
 * Decides what stands in the place of a session's video, from the session's status, the person's
 * seat and the video that useVideo holds. Three layers lie over one another: the picture, the
 * player, and a dark overlay with a notice. `notice` picks the words, spinner or button for the
 * overlay, or null if nothing should cover what is below, while `isPlaying` decides on the player
 * by itself. The two conditions have to agree, or the overlay would cover a running player.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import {
  BroadcastStateVesk,
  broadcastStatuses,
  PreparingVODVesk,
} from '@/agenda/components/broadcast/BroadcastStateVesk';
import { SessionVideoButtonVesk } from '@/agenda/components/broadcast/SessionVideoButtonVesk';
import { RedirectToWebSessionButton } from '@/agenda/components/video/RedirectToWebSessionButton';
import { SessionPlayer } from '@/agenda/components/video/SessionPlayer';
import { useVideo } from '@/agenda/components/video/useVideo';
import { type SessionStatus, sessionLifecycleStatuses as statuses } from '@/agenda/sessionTimes';
import type { DecoratedSession } from '@/agenda/types';
import { Spinner } from '@/components/loaders/Spinner';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { Picture } from '@/components/pictures/Picture';
import { Text } from '@/components/text/Text';
import { playbackTypes, videoButtonTypes } from '@/foundation/constants';
import { useStoreSelector } from '@/foundation/store/useStoreSelector';
import { video as texts } from '@/foundation/texts';
import { WHITE } from '@/foundation/theme/colors';
import { ICON_SIZE_CURRENT } from '@/foundation/theme/sizes';
import { T70 } from '@/foundation/theme/textStyles';

const { BEFORE_START, STARTING, ONGOING, PREPARING_VOD, VOD_READY, FINISHED } = statuses;

const ComponentOnTopOfOverlay = ({ children }: { children: ReactNode }) => (
  <View style={styles.overlay}>{children}</View>
);

const SeatNeeded = () => (
  <>
    <CustomIcon name="error-warning-fill-vesk" size={ICON_SIZE_CURRENT} color={WHITE} />
    <Text style={[T70, styles.text]}>
      {`${texts.registrationRequiredFirst}\n${texts.registrationRequiredSecond}`}
    </Text>
  </>
);

type Props = { session: DecoratedSession; sessionLifeCycleStatus: SessionStatus };

/** The place of a session's video: what is to be seen there now, or why there is nothing. */
export const VideoSessionVesk = memo(({ session, sessionLifeCycleStatus: status }: Props) => {
  const isOneOf = (...these: SessionStatus[]) => these.includes(status);
  // Preparing counts as over too: the broadcast has ended even though its recording isn't there
  // yet.
  const liveSessionIsOver = isOneOf(PREPARING_VOD, VOD_READY, FINISHED);
  // A seat matters only until the broadcast is over. Someone unregistered is stopped while the
  // status is ONGOING, but not at VOD_READY, when the recording is open to them.
  const needsSeat = session.registration && !session.isRegistered && !liveSessionIsOver;
  const { video, isLoading, play } = useVideo(session, {
    // One that is only recorded may have nothing to show yet, which nobody has asked to hear.
    startsByItself: status === ONGOING && !needsSeat && session.enableVirtualSession,
    liveSessionIsOver,
  });
  const isModalOpen = useStoreSelector((state) => state.agenda.isVideoModalOpen);
  // A video that failed is treated like none: all four values are undefined, and `notice` can go
  // on to offer the play button for another try.
  const { virtualUrl, virtualData, playbackType, videoSolutionNotImplemented } =
    video && !('error' in video) ? video : {};
  // `||` rather than `??`, so that an empty address also gives way to the thumbnail.
  const picture = session.recordingImageUrl || session.thumbnailUrl;

  // The first case that holds wins, so the order matters: a missing seat comes before everything
  // else, and loading is looked at only for a status in which something could play.
  function notice() {
    if (needsSeat) return <SeatNeeded />;
    if (isOneOf(FINISHED, PREPARING_VOD)) {
      return (
        <>
          <BroadcastStateVesk color={WHITE} vertical status={broadcastStatuses.ENDED} />
          {status === PREPARING_VOD ? <PreparingVODVesk color={WHITE} vertical /> : null}
        </>
      );
    }
    // With a picture, nothing is laid over it before the start; the status is told only on the
    // bare background.
    if (status === BEFORE_START) {
      return picture ? null : <BroadcastStateVesk color={WHITE} vertical />;
    }
    if (videoSolutionNotImplemented && !liveSessionIsOver) {
      return <RedirectToWebSessionButton session={session} />; // a recording is of another kind
    }
    // Has to come before the play button, which would otherwise stay in place during loading and
    // invite a second press.
    if (isLoading) return <Spinner white loaderSize={{ width: 40, height: 40 }} />;
    // An address means that the video is showing, except for the modal kind, which shows only
    // while the modal is open. After it is closed, the play button comes back although the video
    // is still in the store.
    if (virtualUrl && (playbackType !== playbackTypes.MODAL || isModalOpen)) return null;
    return (
      <SessionVideoButtonVesk
        type={videoButtonTypes.PLAY_VIDEO}
        sessionLifeCycleStatus={status}
        isVirtual={session.enableVirtualSession}
        onPress={play}
        mainTitleColor={WHITE}
      />
    );
  }
  // Called as a function and not drawn as a component, because the result is tested below: an
  // element would be truthy even if it drew nothing, and the dark overlay would remain.
  const shown = notice();
  // Only the inline kind is played here. The seat and the status are tested again, since video
  // data in hand says nothing about either.
  const isPlaying =
    virtualUrl &&
    virtualData &&
    playbackType === playbackTypes.INLINE &&
    !needsSeat &&
    isOneOf(STARTING, ONGOING, VOD_READY);

  // Later children lie on top, so the picture has to come first and the overlay last.
  return (
    <View style={styles.area}>
      {picture ? <Picture source={picture} style={styles.fill} /> : null}
      {isPlaying ? (
        <SessionPlayer session={session} virtualUrl={virtualUrl} virtualData={virtualData} />
      ) : null}
      {shown ? <ComponentOnTopOfOverlay>{shown}</ComponentOnTopOfOverlay> : null}
    </View>
  );
});

const styles = StyleSheet.create({
  area: { width: '100%', aspectRatio: 1.78, backgroundColor: '#32333C' },
  fill: { position: 'absolute', width: '100%', height: '100%' },
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 8,
    padding: 16,
    backgroundColor: '#00000099', // words stand out upon any picture
  },
  text: { color: WHITE, textAlign: 'center' },
});
