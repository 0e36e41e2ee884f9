import { read } from '@/api/answers';
import { ajaxRequest } from '@/api/requests';
import * as v from '@/api/valibot';

const chatOf = (eventId: number) => `/api/v2/chat/events/${eventId}/chat`;

const ChatLogin = v.object({ providerUserId: v.string(), token: v.string() });
/** The person's way into the chat service, for one event. */
export type ChatLogin = v.InferOutput<typeof ChatLogin>;

export async function fetchChatLogin(eventId: number): Promise<ChatLogin> {
  const url = `${chatOf(eventId)}/users/GET_STREAM`;
  return read(ChatLogin, await ajaxRequest({ method: 'post', url }));
}

const NewChannel = v.object({ id: v.string() });

/** The channel between the person and another one. The same one each time. */
export async function openPrivateChannel(eventId: number, personId: string): Promise<string> {
  const data = { contextType: 'private', contextId: '', name: '', participants: [personId] };
  const answer = await ajaxRequest({ method: 'post', url: `${chatOf(eventId)}/channels/`, data });
  return read(NewChannel, answer).id;
}
