import * as types from '@/foundation/store/actionTypes';
import { eventScoped } from '@/foundation/store/eventScoped';
import type { RootState } from '@/foundation/store/types';

/** All that is asked about the open event. */
export type QuestionName =
  | 'account'
  | 'agendaSettings'
  | 'cardsOrder'
  | 'chats'
  | 'classicMembers'
  | 'classicMembership'
  | 'event'
  | 'eventTabs'
  | 'eventUpdates'
  | 'filteredSessions'
  | 'groupSettings'
  | 'markers'
  | 'membership'
  | 'networkingProfile'
  | 'partners'
  | 'people'
  | 'polls'
  | 'profileSettings'
  | 'profileViewers'
  | 'rating'
  | 'registrationLabels'
  | 'registrationStatus'
  | 'session'
  | 'sessionPolls'
  | 'sessions'
  | 'speakers'
  | 'speakersOrder'
  | 'tickets'
  | 'venue'
  | 'venueProfile'
  | `lead ${number}`
  | `seats ${string}`
  | `seatRules ${string}`;

/** Questions whose names differ only in what they are about, such as the seats of other tickets. */
export type QuestionKind = QuestionName extends infer Name
  ? Name extends `${infer Kind} ${string}`
    ? Kind
    : Name
  : never;

/** What has become of a question. Its numbers count up with each time that anything is asked. */
export type Answer = {
  /** What it belongs to beside the event and the person: another text, and it is another question. */
  about: string;
  /** The numbers of the first question whose answer still counts, and of the last. */
  first: number;
  asked: number;
  /** The number of the answer that is in the store; 0 before the first. */
  came: number;
  /** The last time brought nothing. */
  isMissing: boolean;
  /** Nor will it be asked again by itself. */
  isRefused?: boolean;
};

type AnswersState = { to: { [Name in QuestionName]?: Answer } };

/** What the store waits for, by the names of the questions. A change of event, group or person ends it. */
export const answersReducer = eventScoped<AnswersState>({ to: {} }, (state, { type, payload }) => {
  switch (type) {
    case types.ANSWER_AWAITED: {
      const { name, about, number, isAnew } = payload;
      const { [name]: last } = state.to;
      const same = last?.about === about ? last : undefined;
      const first = (!isAnew && same?.first) || number;
      const answer = { came: 0, isMissing: false, ...same, about, first, asked: number };
      return { to: { ...state.to, [name]: answer } };
    }
    case types.ANSWER_CAME: {
      const { name, number } = payload;
      const answer = { ...state.to[name], came: number, isMissing: false, isRefused: false };
      return { to: { ...state.to, [name]: answer } };
    }
    case types.ANSWER_MISSED: {
      const { name, number, isRefused } = payload;
      const held = state.to[name];
      if (held?.asked !== number || (held.isMissing && held.isRefused === isRefused)) return state;
      return { to: { ...state.to, [name]: { ...held, isMissing: true, isRefused } } };
    }
    default:
      return state;
  }
});

/**
 * Whether the answer to the last question of this name is here. It counts as missing until it is,
 * also while it is asked for again; it stays here while it is refreshed.
 */
export function getAnswerState({ answers }: RootState, name: QuestionName) {
  const answer = answers.to[name];
  if (answer?.came) return 'here';
  return answer?.isMissing ? 'missing' : 'coming';
}

/** Whether nobody need wait for it any longer: the server has said no. */
export const isRefused = ({ answers }: RootState, name: QuestionName) =>
  Boolean(answers.to[name]?.isRefused);
