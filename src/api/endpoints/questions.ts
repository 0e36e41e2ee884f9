import { goodOnesOrNone, read, recognised } from '@/api/answers';
import { Question, QuestionRules } from '@/api/records/questions';
import { ajaxRequest } from '@/api/requests';

/** Where questions are asked. */
export type QuestionPlace = { eventId: number; sessionId: number };

const Rules = recognised(QuestionRules);
const Questions = goodOnesOrNone(Question);

const pathOf = ({ eventId, sessionId }: QuestionPlace) =>
  `/api/v2/qna/events/${eventId}/sessions/${sessionId}`;

/** Fails where a session has no questions and answers. */
export const fetchQuestionRules = async (place: QuestionPlace) =>
  read(Rules, await ajaxRequest({ method: 'get', url: pathOf(place) }));

/** What everybody can read, the latest first. */
export async function fetchQuestions(place: QuestionPlace, count?: number) {
  const url = `${pathOf(place)}/questions`;
  const params = { sort: 'created', count };
  return read(Questions, await ajaxRequest({ method: 'get', url, data: { params } }));
}

/** What the person has asked, whatever the moderator says. */
export const fetchOwnQuestions = async (place: QuestionPlace) =>
  read(Questions, await ajaxRequest({ method: 'get', url: `${pathOf(place)}/questions/mine` }));

/** May be sent again: the server knows a question by the id that it got here. */
export async function postQuestion(
  place: QuestionPlace,
  data: { id: string; text: string; anonymous: boolean },
) {
  const url = `${pathOf(place)}/questions`;
  return read(Question, await ajaxRequest({ method: 'post', url, data }));
}

export async function voteForQuestion(place: QuestionPlace, id: string, isFor: boolean) {
  const url = `${pathOf(place)}/questions/${encodeURIComponent(id)}/vote`;
  return read(Question, await ajaxRequest({ method: isFor ? 'put' : 'delete', url }));
}
