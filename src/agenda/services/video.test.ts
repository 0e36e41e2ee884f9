/*
 * Runs the video thunks against a store, with ajaxRequest replaced by a mock. A request is
 * answered by the last segment of its URL, from the table answers that beforeEach rebuilds, so a
 * test can change one reply and keep the others. open() builds a store with one session and
 * returns short ways to play its video and read the state. The tests then look at the stored video
 * data, the loading flag, the addresses opened outside, the popup and the toasts.
 */
import { toasts } from 'tests/onScreen';
import { installAppsFor, openedAddresses } from 'tests/platform/links';
import { aSession } from 'tests/records';
import { storeWith } from 'tests/storeWith';
import { getVideoRecordingEndPoint, getVirtualSessionEndPoint } from '@/agenda/actions';
import { setCurrentEmail } from '@/api/credentials';
import { ajaxRequest } from '@/api/requests';
import { AppConfig } from '@/foundation/configuration/appConfig';

jest.mock('@/api/requests', () => ({ ajaxRequest: jest.fn() }));

const SESSION = 3;
let tokens: string[];
/** What the server says of the video, by the end of the path. */
let answers: Record<string, () => Promise<unknown>>;

beforeEach(() => {
  // A queue: a request for a token takes the next one, so a needless second request would show up
  // as 'of-ben'.
  tokens = ['of-anna', 'of-ben'];
  answers = {
    emailAuthToken: async () => ({ data: tokens.shift() }),
    recording: async () => ({ data: { recordingUrl: 'https://cdn.example/talk.mp4' } }),
  };
  // The part after the last slash picks the reply. virtualSession has no default, so a test that
  // plays the live video must set it first.
  jest
    .mocked(ajaxRequest)
    .mockImplementation((({ url }: { url: string }) =>
      answers[url.split('/').at(-1) ?? '']()) as never);
});

function open() {
  const store = storeWith({
    eventData: { currentEventId: 12, event: { id: 12, name: 'Longwave' } },
    agenda: {
      agendaSessions: { sessions: [aSession({ id: SESSION, title: 'Tides & "Moons"' })] },
      currentSessionId: SESSION,
    },
  });
  // Functions, not values: a test sees the state as it is when it asks.
  return {
    video: () => store.getState().agenda.virtualSessionData,
    play: (playOnlyInline = false) =>
      store.dispatch(getVirtualSessionEndPoint({ sessionId: SESSION, playOnlyInline })),
    playRecording: () => store.dispatch(getVideoRecordingEndPoint(SESSION)),
    state: store.getState,
  };
}

const OUTSIDE = 'https://meet.example/1';
test.each([
  { type: 'WEBCASTING', playbackType: 'INLINE', hasPage: true },
  { type: 'VIDEO_PROVIDER', playbackType: 'INLINE', hasPage: true },
  { type: 'SIMULIVE', playbackType: 'MODAL', hasPage: true }, // tests run as on an iPhone
  { type: 'EXTERNAL', playbackType: 'EXTERNAL', hasPage: false, opens: [OUTSIDE] },
  { type: 'EXTERNAL', playbackType: 'EXTERNAL', hasPage: false, itself: true, opens: [] },
  { type: 'RECORDING', playbackType: 'INLINE', hasPage: false, isUnknown: true },
  { type: undefined, playbackType: 'INLINE', hasPage: false, isUnknown: true },
])('$type plays $playbackType, with a page: $hasPage', async (row) => {
  answers.virtualSession = async () => ({ data: { type: row.type, attendeeUrl: OUTSIDE } });
  installAppsFor();
  const { play, video, state } = open();
  await play(row.itself);

  // An unknown kind also reads INLINE, as a fallback, so videoSolutionNotImplemented and the null
  // virtualUrl are what tell it from a playable one.
  expect(video()).toMatchObject({
    sessionId: SESSION,
    playbackType: row.playbackType,
    videoSolutionNotImplemented: Boolean(row.isUnknown),
    virtualUrl: row.hasPage ? expect.any(String) : null,
  });
  expect(openedAddresses).toEqual(row.opens ?? []);
  expect(state().agenda).toMatchObject({
    isVirtualSessionLoading: false,
    isVideoModalOpen: row.playbackType === 'MODAL',
  });
});

test("the player's page knows the person, stands on the platform's host, and not for the next one", async () => {
  const { playRecording, video } = open();
  const page = () => new URL((video() as { virtualUrl: string }).virtualUrl);
  await playRecording();
  expect(page().origin).toBe(new URL(AppConfig.eventsUrl).origin);
  expect(page().pathname).toBe(`/mobile_app/video_play/session/${SESSION}`);
  // Compared in order, so a parameter that is added, dropped or moved fails here.
  expect([...page().searchParams.keys()]).toEqual([
    'IS_IOS',
    'magicLinkToken',
    'session',
    'userData',
    'virtualData',
  ]);
  // The title holds an ampersand and quotes: put into the address unencoded, the & would cut the
  // parameter short and JSON.parse would throw.
  expect(JSON.parse(page().searchParams.get('session') ?? '')).toMatchObject({
    id: SESSION,
    title: 'Tides & "Moons"',
  });

  await playRecording();
  expect(page().searchParams.get('magicLinkToken')).toBe('of-anna'); // asked for once
  // The stored token has to go with the old email, or getEventAuthenticatedAccessToken would find
  // it and give 'of-anna' again.
  await setCurrentEmail('ben@example.com');
  await playRecording();
  expect(page().searchParams.get('magicLinkToken')).toBe('of-ben');
});

test.each([
  { data: 'TICKET_TYPE', says: 'specific tickets only' },
  { data: 'SESSION_REGISTRATION', says: 'session’s registrants only' },
  { data: { reason: 'none of your business' }, says: 'specific users only' },
  { status: 409, toast: 'Ummmm.... just try again' },
])('a refusal with $data$status says why', async ({ status = 400, data, says, toast }) => {
  answers.virtualSession = () => Promise.reject({ response: { status, data } });
  const { play, video, state } = open();
  await play();
  expect(video()).toEqual({ sessionId: SESSION, error: expect.anything() });
  // For a row with a text, says && true is true. For the 409 row it is undefined, and so is the
  // left side when the popup has no message.
  expect(state().popup.message?.endsWith(says ?? '')).toBe(says && true);
  expect(toasts).toEqual(toast ? [toast] : []);
  expect(state().eventSplash.isSplashBlocked).toBe(false);
});

test('what was asked for last plays, whichever answer comes first', async () => {
  let answerLate = (_: unknown) => {};
  answers.virtualSession = () => new Promise((resolve) => (answerLate = resolve));
  const { play, playRecording, video, state } = open();
  // Not awaited: this request stays open until answerLate is called, after the recording has been
  // stored.
  const live = play();
  await playRecording();
  answerLate({ data: { type: 'WEBCASTING' } });
  await live;
  // The mocked recording has no type; getVideoRecordingEndPoint adds RECORDING, so the type tells
  // which of the two was kept.
  expect(video()).toMatchObject({ virtualData: { type: 'RECORDING' } });
  expect(state().agenda.isVirtualSessionLoading).toBe(false);
});
