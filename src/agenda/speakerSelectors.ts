import { createSelector } from '@reduxjs/toolkit';
import { shallowEqual } from 'react-redux';
import { getLikedSpeakers } from '@/agenda/ownPart';
import {
  getRawSessions,
  getSpeakers,
  getSpeakersAsDictionarySelector,
} from '@/agenda/sessionSelectors';
import { likesOf } from '@/agenda/slices/likes';
import type { Speaker } from '@/api/records/agenda';
import type { RootState } from '@/foundation/store/types';
import { isIncludingText } from '@/foundation/utilities/isIncludingText';
import { concatFirstAndLastNames } from '@/foundation/utilities/names';

const getSpeakersOrder = (state: RootState) => state.speaker.speakersOrder.speakers;
const getSpeakersListSearchTerm = (state: RootState) => state.speaker.searchTerm;
const getAgendaSearchTerm = (state: RootState) => state.agendaFilter.agendaSearchTerm;

const isIn = (term: string, ...texts: string[]) =>
  texts.some((text) => isIncludingText(text, term));
const nameOf = ({ firstname, lastname }: Speaker) => concatFirstAndLastNames(firstname, lastname);

/**
 * The speakers tab: in the organiser's order, and those that the search there finds. The same list
 * for as long as it holds the same speakers.
 */
export const getSpeakersAfterSearchFilter = createSelector(
  [getSpeakersOrder, getSpeakersAsDictionarySelector, getSpeakersListSearchTerm],
  (order = [], speakers, term) =>
    order
      .flatMap((id) => speakers[id] ?? [])
      .filter((speaker) => !term || isIn(term, nameOf(speaker), speaker.title, speaker.company)),
  { memoizeOptions: { resultEqualityCheck: shallowEqual } },
);

/** The server has told who speaks, and in which order. Until then an empty list says nothing. */
export function areSpeakersKnown(state: RootState) {
  const order = getSpeakersOrder(state);
  return order !== undefined && (order.length === 0 || getSpeakers(state).length > 0);
}

/** Those that the agenda's search finds; none without a search. */
export const getSpeakersAfterSearchAgenda = createSelector(
  [getSpeakers, getAgendaSearchTerm],
  (speakers, term) =>
    term ? speakers.filter((speaker) => isIn(term, nameOf(speaker), speaker.company)) : [],
);

/** The sessions in which a speaker speaks, whatever the agenda's filter leaves out. */
export const getSpeakerSessions = createSelector(
  [getRawSessions, (_: RootState, speakerId: number) => speakerId],
  (sessions, id) =>
    sessions.filter(({ speakers }) => speakers.some(({ speakerId }) => speakerId === id)),
);

export const getSpeaker = (state: RootState, speakerId: number): Speaker | undefined =>
  getSpeakersAsDictionarySelector(state)[speakerId];

/** How many people like a speaker; 0 before anybody has asked. */
export const getSpeakerLikes = (state: RootState, speakerId: number) =>
  likesOf(state.agenda.likes, { entity: 'speakers', entityId: speakerId });

export const isSpeakerLiked = (state: RootState, speakerId: number) =>
  getLikedSpeakers(state).has(speakerId);
