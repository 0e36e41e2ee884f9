/*
 * Turns a session's status into the control that starts its video, in one of two forms: a labelled
 * button with notes, or a bare play glyph. The status decides the text, whether a press is
 * possible and which notes appear, while the host does the actual starting through onPress.
 * Nothing here watches the time, so the host must pass a new status when it changes.
 */
import { StyleSheet } from 'react-native';
import {
  BroadcastStateVesk,
  broadcastStatuses,
  PreparingVODVesk,
  VideoSessionBeginningSoonVesk,
} from '@/agenda/components/broadcast/BroadcastStateVesk';
import { type SessionStatus, sessionLifecycleStatuses as statuses } from '@/agenda/sessionTimes';
import { PressArea } from '@/components/buttons/PressArea';
import { PrimaryAccessibilityButton } from '@/components/buttons/PrimaryAccessibilityButton';
import { CustomIcon } from '@/components/pictures/CustomIcon';
import { videoButtonTypes } from '@/foundation/constants';
import { agenda } from '@/foundation/texts';
import { GREY_500, WHITE } from '@/foundation/theme/colors';
import { BUTTON_TOUCH_AREA_CURRENT, VERTICAL_MARGIN_CURRENT } from '@/foundation/theme/sizes';
import { Box } from '@/platform/listElements';

/**
 * There is no default case: a status added without one here would give undefined as the button's
 * text.
 */
export function extractButtonText(status: SessionStatus, isVirtual: boolean) {
  switch (status) {
    case statuses.BEFORE_START:
    case statuses.FINISHED:
      return agenda.broadcast;
    case statuses.STARTING:
    case statuses.ONGOING:
      return isVirtual ? agenda.joinBroadcast : agenda.joinNow;
    // The component below draws no button for this status or for FINISHED, but a note that the
    // broadcast is over.
    case statuses.PREPARING_VOD:
      return agenda.recording;
    case statuses.VOD_READY:
      return agenda.watchRecording;
  }
}

type Props = {
  sessionLifeCycleStatus: SessionStatus;
  isVirtual: boolean;
  isVirtualSessionLoading?: boolean;
  /** Told whether the recording is asked for. */
  onPress: (isRecording: boolean) => void;
  /** A labelled button with the state under it, or a large glyph upon the video's place. */
  type?: keyof typeof videoButtonTypes;
  mainTitleColor: string;
};

/** Starts a session's broadcast or its recording, once there is one. */
export function SessionVideoButtonVesk({
  sessionLifeCycleStatus: status,
  isVirtual,
  isVirtualSessionLoading = false,
  onPress,
  type = videoButtonTypes.JOIN_BROADCAST,
  mainTitleColor,
}: Props) {
  // VOD_READY is the one status in which a press means the recording; it doesn't count as ended
  // below, or its button would give way to the note.
  const isRecording = status === statuses.VOD_READY;
  const hasEnded = status === statuses.FINISHED || status === statuses.PREPARING_VOD;
  // A session that is still loading can't be pressed, so a second press doesn't start it again.
  const disabled = isVirtualSessionLoading || status === statuses.BEFORE_START;
  const text = extractButtonText(status, isVirtual);
  // Wrapped so that onPress receives the flag and not the press event.
  const press = () => onPress(isRecording);

  if (type === videoButtonTypes.PLAY_VIDEO) {
    // The glyph has no disabled look: where a press could do nothing, it isn't drawn.
    if (hasEnded || disabled) return null;
    return (
      <PressArea
        aria-label={text}
        onPress={press}
        hitSlop={BUTTON_TOUCH_AREA_CURRENT}
        style={styles.play}
      >
        <CustomIcon name="play-circle-line-vesk" size={90} color={WHITE} />
      </PressArea>
    );
  }

  // Notes can stand under a working button: at STARTING one can join already and still reads that
  // it begins soon. PREPARING_VOD shows two notes and no button.
  return (
    <Box look={styles.column}>
      {hasEnded ? (
        <BroadcastStateVesk color={mainTitleColor} status={broadcastStatuses.ENDED} />
      ) : (
        <PrimaryAccessibilityButton
          text={text}
          icon={isRecording ? 'play-circle-line-vesk' : 'tv-line-vesk'}
          disabled={disabled}
          onPress={press}
        />
      )}
      {status === statuses.BEFORE_START || status === statuses.STARTING ? (
        <VideoSessionBeginningSoonVesk color={GREY_500} />
      ) : null}
      {status === statuses.PREPARING_VOD ? <PreparingVODVesk color={GREY_500} /> : null}
    </Box>
  );
}

const styles = StyleSheet.create({
  column: {
    alignItems: 'flex-start',
    gap: VERTICAL_MARGIN_CURRENT / 2,
    paddingVertical: VERTICAL_MARGIN_CURRENT / 2,
    paddingRight: 48, // a card's heart stands there
  },
  play: { alignSelf: 'center', width: 90, height: 90 },
});
