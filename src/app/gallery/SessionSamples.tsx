/*
 * Draws SessionComponentVesk once for each named state in the table below. Each entry is built by
 * demoSession from the few fields in which it differs from the default session, and its key
 * becomes the label in the gallery. The start times are fixed when this module loads, not at each
 * render.
 */
import type { ComponentProps } from 'react';
import { SessionComponentVesk } from '@/agenda/components/card/SessionComponentVesk';
import { demoSession, sessionPicture } from '@/app/gallery/demoSessions';
import { Samples } from '@/app/gallery/Samples';

const nothing = () => {};
/**
 * `as const` keeps hasActions at the type true; without it the field would widen to boolean.
 */
const actions = {
  onPress: nothing,
  onPressSpeaker: nothing,
  playVideo: nothing,
  hasActions: true,
  addToMyFavorites: nothing,
  registerForSession: nothing,
} as const;

const LONG =
  'Everything That We Learned While Moving Four Hundred Thousand Containers, Two Cranes and One Very Old Lighthouse to the Other Side of the Harbour';
/**
 * 23 letters eight times make 184, cut to 180, with no space at which a line could break.
 */
const UNBROKEN = 'Harbourmasterapprentice'.repeat(8).slice(0, 180);
const seat = { registration: true, registrationCapacityEnable: true };
const video = { enableVirtualSession: true, enableRecordingSession: true };

/**
 * Minutes count from now: -10 with the usual 30 minutes leaves 20 to go, -90 ended an hour ago,
 * and 24 * 60 reaches the next day at whatever hour it starts. An undefined startDate replaces the
 * computed one.
 */
const sessions = {
  'two speakers': demoSession(),
  'one speaker, a heart, a seat': demoSession({
    ...seat,
    speakersNumber: 1,
    isAddedToSchedule: true,
    isRegistered: true,
  }),
  'ten speakers, a long title': demoSession({ ...seat, title: LONG, speakersNumber: 10 }),
  'no blanks, nobody speaks': demoSession({ title: UNBROKEN, speakersNumber: 0 }),
  full: demoSession({ ...seat, registrationFull: true, disableType: 'registrationFull' }),
  'live, with a picture': demoSession({
    ...video,
    startsIn: -10,
    thumbnailUrl: sessionPicture,
    speakersNumber: 1,
  }),
  'live, with a track': demoSession({
    startsIn: -10,
    speakersNumber: 0,
    backgroundColor: '#2c7f71',
  }),
  'over midnight, with a track': demoSession({
    lasts: 24 * 60,
    speakersNumber: 0,
    backgroundColor: '#7f2c55',
  }),
  'not scheduled': demoSession({ startDate: undefined, speakersNumber: 0 }),
  'begins in a moment': demoSession({ ...video, startsIn: 4, speakersNumber: 0 }),
  'broadcast later': demoSession({ ...video, speakersNumber: 0 }),
  'recording on its way': demoSession({ ...video, startsIn: -90, speakersNumber: 0 }),
  'recording there': demoSession({
    ...video,
    startsIn: -90,
    speakersNumber: 0,
    recordingSession: { recordingIsReady: true, broadcastRecording: false },
  }),
} satisfies Record<string, ComponentProps<typeof SessionComponentVesk>['session']>;

export const SessionSamples = () => (
  <Samples
    width="screen"
    title="SessionComponentVesk"
    samples={Object.fromEntries(
      Object.entries(sessions).map(([state, session]) => [
        state,
        <SessionComponentVesk key={state} session={session} {...actions} />,
      ]),
    )}
  />
);
