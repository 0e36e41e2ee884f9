/*
 * Draws one session as a card: a pressable part with seats, picture, time, title and place, and
 * below it the speakers, the video button and the actions. The status comes from a clock hook and
 * decides the live label and the video button, so a card can change without new props. Presses go
 * to the host through the props, while the size of a loaded picture goes to the store from here. A
 * brief card leaves out speakers, video and actions.
 */
import { weakMapMemoize } from '@reduxjs/toolkit';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { SessionVideoButtonVesk } from '@/agenda/components/broadcast/SessionVideoButtonVesk';
import { useSessionStatus } from '@/agenda/components/broadcast/useSessionStatus';
import { SessionButtonsVesk } from '@/agenda/components/card/SessionButtonsVesk';
import { SpeakersStrip } from '@/agenda/components/card/SpeakersStrip';
import { SessionRegistrationLabel } from '@/agenda/components/seats/SessionRegistrationLabel';
import { SessionLocation } from '@/agenda/components/times/SessionLocation';
import { SessionTimeVesk } from '@/agenda/components/times/SessionTimeVesk';
import { keepProportions } from '@/agenda/services/sessionPictures';
import { checkIfSessionIsOver, hasVideo, sessionLifecycleStatuses } from '@/agenda/sessionTimes';
import type { DecoratedSession, Speaker } from '@/agenda/types';
import { Picture } from '@/components/pictures/Picture';
import { BroadcastingNowVesk } from '@/components/tags/BroadcastingNowVesk';
import { useStoreDispatch } from '@/foundation/store/useStoreDispatch';
import { filledWith, inColor } from '@/foundation/theme/colorStyles';
import { CARD_BORDER_CURRENT, SESSION_CARD_IMAGE_HEIGHT } from '@/foundation/theme/sizes';
import { T50_MEDIUM } from '@/foundation/theme/textStyles';
import { useTheme } from '@/foundation/theme/useTheme';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';
import { Box, Press, Words } from '@/platform/listElements';

/** All functions must stay the same ones: the card draws again when one of its props changes. */
type Props = {
  /**
   * Compared by identity, as memo does: a change made inside the same object wouldn't show.
   */
  session: DecoratedSession;
  /** The first of its list. */
  isFirst?: boolean;
  /** With what can be read at a glance alone: the rest follows. */
  isBrief?: boolean;
  /**
   * Receives the session, so one function can serve all cards of a list; a new closure for each
   * card would undo the memo.
   */
  onPress: (session: DecoratedSession) => void;
  onPressSpeaker: (speaker: Speaker) => void;
  playVideo: (video: { session: DecoratedSession; isRecording: boolean }) => void;
} & (
  | { hasActions?: false; addToMyFavorites?: undefined; registerForSession?: undefined }
  | {
      /** With the heart and the seat. */
      hasActions: true;
      /**
       * The union ties both handlers to hasActions: with it they are required, without it they
       * can't be given.
       */
      addToMyFavorites: (session: DecoratedSession) => unknown;
      registerForSession: (session: DecoratedSession) => void;
    }
);

/** A triangle is a box that has nothing but borders: two of them in its colour. */
const cornerOf = weakMapMemoize(
  (color: string) =>
    StyleSheet.create({ look: { borderTopColor: color, borderLeftColor: color } }).look,
);

/** One session in a list. Lists are flung through on old phones: each element here counts. */
export const SessionComponentVesk = memo(function SessionComponentVesk(props: Props) {
  // props stays whole because the check of props.hasActions further down is what tells the
  // compiler that both handlers are there.
  const { session, isBrief = false, onPress, playVideo } = props;
  const { colors } = useTheme();
  // memo doesn't hold this back: when the hook reports another status, the card draws again with
  // the same props.
  const status = useSessionStatus(session);
  // STARTING doesn't count as live, though the video button can be pressed by then.
  const isLive = status === sessionLifecycleStatuses.ONGOING;
  const { thumbnailUrl, pictureRatio, enableVirtualSession: isVirtual, absoluteEndTime } = session;
  const dispatch = useStoreDispatch();

  // The button only says whether it is the recording; the session is added here. The tracked
  // action is the same for both kinds.
  function play(isRecording: boolean) {
    playVideo({ session, isRecording });
    const action = trackingActions.startVirtualSessionFromSessionsList;
    trackEvent(action, trackingTypes.session, {}, { id: session.id });
  }

  const { mainTitleColor, mainTextColor, backgroundCardsColor } = colors;
  // Used twice, and both must agree: it draws the video button and tells SessionButtonsVesk to
  // pull a lone heart up by 40 onto that button's line. Without the button, the heart would slide
  // over whatever stands above.
  const showsVideo = !isBrief && hasVideo(session, status);
  // Made once for two possible places: in a row with the live label when a live session has no
  // picture, otherwise alone. With a picture, SessionTimeVesk shows the live state instead.
  const seats = session.registration ? <SessionRegistrationLabel session={session} /> : null;
  // Speakers, video and actions stand beside the Press and not in it, so their buttons aren't
  // nested in another one. The picture's ratio is its height over its width, hence the inversion:
  // 0.5 gives an aspectRatio of 2, twice as wide as high. Until it is known, a fixed height holds
  // the place, and onLoad hands over the measured size.
  return (
    <Box
      look={[
        styles.card,
        filledWith(backgroundCardsColor),
        props.isFirst && styles.first,
        isBrief && styles.brief,
      ]}
    >
      {session.backgroundColor ? (
        <Box look={[styles.corner, cornerOf(session.backgroundColor)]} />
      ) : null}
      <Press onPress={() => onPress(session)}>
        {isLive && !thumbnailUrl ? (
          <Box look={styles.labels}>
            {seats}
            <BroadcastingNowVesk style={styles.live} />
          </Box>
        ) : (
          seats
        )}
        {thumbnailUrl ? (
          <Picture
            source={thumbnailUrl}
            style={[
              styles.picture,
              pictureRatio ? { aspectRatio: 1 / pictureRatio } : styles.early,
            ]}
            onLoad={(size) => dispatch(keepProportions(session, size))}
          />
        ) : null}
        <SessionTimeVesk
          session={session}
          showLive={isLive && Boolean(thumbnailUrl)}
          mainTextColor={mainTextColor}
        />
        {session.title ? (
          <Words look={[T50_MEDIUM, inColor(mainTitleColor), styles.title]}>{session.title}</Words>
        ) : null}
        {session.location.location ? (
          <SessionLocation
            location={session.location}
            iconColor={mainTextColor}
            textColor={mainTextColor}
          />
        ) : null}
      </Press>
      {session.speakersList.length > 0 && !isBrief ? (
        <SpeakersStrip speakers={session.speakersList} onPressSpeaker={props.onPressSpeaker} />
      ) : null}
      {showsVideo ? (
        <SessionVideoButtonVesk
          sessionLifeCycleStatus={status}
          isVirtual={isVirtual}
          onPress={play}
          mainTitleColor={mainTitleColor}
        />
      ) : null}
      {props.hasActions && !isBrief ? (
        <SessionButtonsVesk
          session={session}
          isBesideVideo={showsVideo}
          isSessionOver={checkIfSessionIsOver({ absoluteEndTime, isVirtual })}
          addToMyFavorites={props.addToMyFavorites}
          registerForSession={props.registerForSession}
        />
      ) : null}
    </Box>
  );
});

/** Nothing in a card changes what stands outside: browsers needn't look there, nor paint it anew. */
const alone: object = { contain: 'content' };

/**
 * The corner is a box without content, so its borders of 16 make a square of 32, and colouring the
 * top and left ones fills the half above its diagonal. That diagonal passes through the point 16
 * from the top and 16 from the left, just where the card's padding of 16 ends. Changing one of the
 * two numbers alone would break this. The card's relative position keeps the corner inside it.
 */
const styles = StyleSheet.create({
  card: {
    ...CARD_BORDER_CURRENT,
    ...alone,
    position: 'relative',
    marginVertical: 6,
    marginHorizontal: 16,
    padding: 16,
  },
  first: { marginTop: 0 },
  /** Fills the room that its row will need. */
  brief: { flexGrow: 1 },
  /** It ends where the texts begin. */
  corner: {
    position: 'absolute',
    top: 0,
    left: 0,
    borderWidth: 16,
    borderRightColor: 'transparent',
    borderBottomColor: 'transparent',
    borderTopLeftRadius: 16,
  },
  picture: {
    width: '100%',
    marginBottom: 12,
    borderRadius: 4,
  },
  /** Until its proportions are known. */
  early: { height: SESSION_CARD_IMAGE_HEIGHT },
  labels: { flexDirection: 'row' },
  live: { marginLeft: 'auto', marginBottom: 12 },
  title: { marginVertical: 8, userSelect: 'text' },
});
