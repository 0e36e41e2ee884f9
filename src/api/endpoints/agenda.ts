import { goodOnes, goodOnesOrNone, id, read } from '@/api/answers';
import { AgendaSettings, Session } from '@/api/records/agenda';
import { agendaRequest, ajaxRequest } from '@/api/requests';
import * as v from '@/api/valibot';

const Sessions = v.object({ sessions: goodOnes(Session) });
const Ids = goodOnesOrNone(id);

/** All sessions of the event, in agenda order. */
export async function fetchSessions(eventId: number) {
  const answer = await agendaRequest(`/api/v2/agenda/events/${eventId}/userSessions`);
  return read(Sessions, answer).sessions;
}

export async function fetchAgendaSettings(eventId: number) {
  const url = `/api/v2/agenda/events/${eventId}/settings`;
  return read(AgendaSettings, await ajaxRequest({ method: 'get', url }));
}

/** The ids of the event's speakers, as the organiser wants them listed. */
export async function fetchSpeakersOrder(eventId: number) {
  const url = `/api/v2/agenda/events/${eventId}/speakersInDefaultOrder?platform=app`;
  return read(Ids, await ajaxRequest({ method: 'get', url }));
}
