/*
 * Asks the server for a session's video, writes into the agenda state how it plays, and opens it
 * or says why it can't be had. Live broadcasts and recordings both go through getVideo, to which
 * they hand their own fetch function; it fetches the video and the web page token side by side.
 * lastRequest is shared by getVideo and leaveVideo: an answer whose request it no longer holds
 * stores no video. A video that plays outside the app is opened only after getVideo has returned
 * it.
 */
import { buildPlayerUrl } from '@/agenda/services/playerPage';
import { getEventAuthenticatedAccessToken } from '@/agenda/services/webPageToken';
import { getRawSessions } from '@/agenda/sessionSelectors';
import { INIT_VIRTUAL_STATE } from '@/agenda/slices/agenda';
import type { VirtualSessionData } from '@/agenda/types';
import { fetchRecording, fetchVirtualSession } from '@/api/endpoints/agenda';
import type { VirtualSession } from '@/api/records/agenda';
import { reasonOfVideoRefusal } from '@/api/refusals';
import { AppConfig } from '@/foundation/configuration/appConfig';
import { networkValidator } from '@/foundation/connection/connectivity';
import { IS_IOS, playbackTypes } from '@/foundation/constants';
import { ERROR_TYPES } from '@/foundation/errors/errorTypes';
import { onError } from '@/foundation/errors/onError';
import { eventIdSelector, getEvent } from '@/foundation/event/selectors';
import { closePopup, openPopup } from '@/foundation/popup/actions';
import * as types from '@/foundation/store/actionTypes';
import type { AsyncAction } from '@/foundation/store/types';
import { agenda, errors } from '@/foundation/texts';
import { T61 } from '@/foundation/theme/textStyles';
import { showToast } from '@/foundation/toast';
import { trackingActions, trackingTypes } from '@/foundation/tracking/tables';
import { trackEvent } from '@/foundation/tracking/tracking';
import { links } from '@/platform/links';

const { EXTERNAL, INLINE, MODAL } = playbackTypes;

/** Where each kind of video plays. Of any other, the event's website knows more. */
const playedIn: Partial<Record<string, VirtualSessionData['playbackType']>> = {
  EXTERNAL,
  NEWROW: EXTERNAL,
  WEBCASTING: INLINE,
  EMBEDDED: INLINE,
  VIDEO_PROVIDER: INLINE,
  SIMULIVE: IS_IOS ? MODAL : INLINE,
};
/**
 * Has no row in playedIn, so a live answer that carries this type counts as a kind that can't be
 * played here.
 */
const RECORDING = 'RECORDING';

/**
 * Keyed by what reasonOfVideoRefusal gives; refuse falls back to agenda.genericCastError for a
 * reason without a row.
 */
const refusals: Partial<Record<string, string>> = {
  TICKET_TYPE: agenda.ticketTypeCastError,
  SESSION_REGISTRATION: agenda.sessionRegistrationCastError,
  CONTACT_LIST: agenda.contactListCastError,
};

/**
 * Used for EXTERNAL playback, thus for the types NEWROW and EXTERNAL: the first gets an address
 * built from its token, the second brings its own.
 */
const outsideAddress = ({ type, attendeeUrl = '', token }: VirtualSession) =>
  type === 'NEWROW' ? `${AppConfig.interactiveRooms}/virtualEvent/launch/ks/${token}` : attendeeUrl;

/** Says why a video can't be had. */
const refuse =
  (sessionId: number, error: unknown): AsyncAction =>
  (dispatch, getState) => {
    // undefined means that the failure is no refusal, and it is reported as a general error
    // without a popup. A 409 ends that way, while a 400 with 'TICKET_TYPE' goes on to the popup.
    const reason = reasonOfVideoRefusal(error);
    if (reason === undefined) {
      onError({ error, errorType: ERROR_TYPES.generalErrorOnAction });
      return;
    }
    trackEvent(
      trackingActions.attendeeNotAuthorizedToVirtualSession,
      trackingTypes.session,
      getEvent(getState()),
      { id: sessionId, errorType: reason },
    );
    const close = () => dispatch(closePopup());
    dispatch(
      openPopup({
        title: agenda.noAccessToTheSession,
        message: refusals[reason] ?? agenda.genericCastError,
        messageStyle: [T61, { textAlign: 'center' }],
        acceptBtnTxt: agenda.ok,
        useDefaultColors: false,
        onAccept: close,
        onDecline: close,
      }),
    );
  };

/**
 * playbackType is undefined for a kind without a row in playedIn; getVideo turns that into
 * videoSolutionNotImplemented.
 */
type Video = { virtualData: VirtualSession; playbackType?: VirtualSessionData['playbackType'] };

/** Two requests may overlap: what was asked for last is what plays. */
let lastRequest: { sessionId: number } | undefined;

/** Puts into the store how a session's video plays, and gives it unless it couldn't be had. */
const getVideo =
  (
    sessionId: number,
    fetchVideo: (eventId: number) => Promise<Video>,
  ): AsyncAction<Promise<Video | undefined>> =>
  async (dispatch, getState) => {
    // A new object for each call, compared by identity: two requests for the same session could
    // not be told apart by its id.
    const request = { sessionId };
    lastRequest = request;
    const event = getEvent(getState());
    // Turns false when a newer request starts, when leaveVideo clears lastRequest, or when the
    // current event changes.
    const isWanted = () => request === lastRequest && eventIdSelector(getState()) === event.id;

    // Raised before the first await, so isVideoPlaying already counts a video that is about to
    // play.
    dispatch({ type: types.SET_VIRTUAL_SESSION_LOADING, payload: true });
    try {
      // Only an explicit false stops the request. The return still runs the finally block, which
      // lowers the loading flag.
      if ((await networkValidator()) === false) {
        showToast(errors.noConnection);
        return undefined;
      }
      // The token thunk catches a failed request itself and gives undefined, so a missing token
      // doesn't keep the video from playing.
      const [video, magicLinkToken] = await Promise.all([
        fetchVideo(event.id),
        dispatch(getEventAuthenticatedAccessToken()),
      ]);
      // Has to follow the wait and precede the tracking and the dispatches: the older of two
      // overlapping requests ends here.
      if (!isWanted()) return undefined;
      const { virtualData, playbackType } = video;
      const subject = { id: sessionId, type: virtualData.type };
      trackEvent(trackingActions.startVirtualSession, trackingTypes.session, event, subject);

      // Read again after the wait, in which the token or the sessions may have changed. session is
      // undefined if the list doesn't hold the id.
      const state = getState();
      const session = getRawSessions(state).find(({ id }) => id === sessionId);
      // An EXTERNAL video and an unknown kind have no player page, and so a null virtualUrl.
      const hasPage = playbackType === INLINE || playbackType === MODAL;
      dispatch({
        type: types.SET_VIRTUAL_SESSION_DATA,
        payload: {
          sessionId,
          virtualData,
          virtualUrl: hasPage
            ? buildPlayerUrl({ state, sessionId, session, virtualData, magicLinkToken })
            : null,
          videoSolutionNotImplemented: playbackType === undefined,
          playbackType: playbackType ?? INIT_VIRTUAL_STATE.playbackType,
        },
      });
      // Comes after the data, so that the modal opens with its address already in the state.
      if (playbackType === MODAL) dispatch({ type: types.OPEN_VIDEO_MODAL });
      return video;
    } catch (error) {
      // A late failure is dropped as well, or its popup would appear over what was asked for
      // afterwards.
      if (!isWanted()) return undefined;
      // The store gets the error as text, since Redux state should be serializable; refuse gets
      // the original, to find the reason in it.
      const payload = { sessionId, error: String(error) };
      dispatch({ type: types.SET_VIRTUAL_SESSION_DATA, payload });
      dispatch(refuse(sessionId, error));
      return undefined;
    } finally {
      // Once a newer request has taken over, the flag is that one's to lower; doing it here would
      // end its loading too early.
      if (isWanted()) dispatch({ type: types.SET_VIRTUAL_SESSION_LOADING, payload: false });
    }
  };

type Broadcast = {
  sessionId: number;
  /** Nobody has pressed anything: a video that plays outside the app is not opened. */
  playOnlyInline?: boolean;
};

/** Plays a session's live broadcast. */
export const getVirtualSessionEndPoint =
  ({ sessionId, playOnlyInline = false }: Broadcast): AsyncAction<Promise<void>> =>
  async (dispatch) => {
    const fetchVideo = async (eventId: number) => {
      const virtualData = await fetchVirtualSession(eventId, sessionId);
      return { virtualData, playbackType: playedIn[virtualData.type ?? ''] };
    };
    const video = await dispatch(getVideo(sessionId, fetchVideo));
    // video is undefined after a failure or when the request was overtaken, and then nothing
    // opens. With playOnlyInline the data is stored all the same and just the opening is left out.
    if (video?.playbackType !== EXTERNAL || playOnlyInline) return;
    try {
      // getVideo's catch is already behind, so a failed opening is reported here and leaves the
      // stored video data as it is.
      await links.open(outsideAddress(video.virtualData));
    } catch (error) {
      onError({ error, errorType: ERROR_TYPES.generalErrorOnAction });
    }
  };

/** Plays a session's recording. */
export const getVideoRecordingEndPoint = (sessionId: number): AsyncAction<Promise<unknown>> => {
  // type stands after the spread, so RECORDING wins over a type that the answer may bring.
  const fetchVideo = async (eventId: number) => ({
    virtualData: { ...(await fetchRecording(eventId, sessionId)), type: RECORDING },
    playbackType: INLINE,
  });
  return (dispatch) => dispatch(getVideo(sessionId, fetchVideo));
};

/** The person has turned away from the page on which a session's video plays, or soon would. */
export const leaveVideo =
  (sessionId: number): AsyncAction =>
  (dispatch, getState) => {
    const { virtualSessionData: video, isVirtualSessionLoading } = getState().agenda;
    // A request for another session goes on. Clearing lastRequest makes isWanted false, so
    // getVideo will no longer lower the flag and it has to be done here.
    if (isVirtualSessionLoading && lastRequest?.sessionId === sessionId) {
      lastRequest = undefined; // its answer could lay a video over another page
      dispatch({ type: types.SET_VIRTUAL_SESSION_LOADING, payload: false });
    }
    if (video.sessionId !== sessionId || 'error' in video) return;
    // The organiser may put right a kind that can't be played here.
    if (!video.virtualUrl && !video.videoSolutionNotImplemented) return;
    // Reached by a video with a page and by an unknown kind. An EXTERNAL one has returned above:
    // its virtualUrl is null, yet its kind is known.
    dispatch({ type: types.SET_VIRTUAL_SESSION_DATA, payload: INIT_VIRTUAL_STATE });
  };
