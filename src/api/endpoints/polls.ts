/*
 * Reads the polls of an event or a session, sends votes and reads results, all through
 * `ajaxRequest`. Each answer goes through `withStatus` with 200; what the reads give then has to
 * fit a schema. The event's poll list and a vote name the voter by the same keyed hash of event id
 * and email, so both have to get the email in the same spelling.
 */
import { goodOnesOrNone, list, read, recognisedOrNone, withStatus } from '@/api/answers';
import { Poll, PollQuestionResult, type PollVote } from '@/api/records/polls';
import { ajaxRequest } from '@/api/requests';
import * as v from '@/api/valibot';
import { bytesToHex, hmac, sha256, utf8ToBytes } from '@/platform/cryptography';

const POLLS = '/api/v2/polls';

const Polls = goodOnesOrNone(Poll);
const Results = recognisedOrNone(v.object({ questions: list(PollQuestionResult) }));

/** By which the poll service knows a voter. Another one at each event. */
export const voteToken = (eventId: number, email: string) =>
  bytesToHex(hmac(sha256, utf8ToBytes(String(eventId)), utf8ToBytes(email)));

export async function fetchEventPolls(eventId: number, email: string): Promise<Poll[]> {
  const params = { voteToken: voteToken(eventId, email) };
  const url = `${POLLS}/event/${eventId}/polls`;
  return read(Polls, withStatus(200, await ajaxRequest({ method: 'get', url, data: { params } })));
}

/**
 * Takes no email, since no voter token goes along, unlike with the event's polls.
 */
export async function fetchSessionPolls(eventId: number, sessionId: number): Promise<Poll[]> {
  const url = `${POLLS}/event/${eventId}/polls/${sessionId}`;
  return read(Polls, withStatus(200, await ajaxRequest({ method: 'get', url })));
}

type Vote = { eventId: number; pollId: Poll['id']; email: string; votes: PollVote[] };

export async function sendVote({ eventId, pollId, email, votes }: Vote): Promise<void> {
  // The token travels in the body here, not in the query.
  const data = { votes, 'x-qz-vote-id': voteToken(eventId, email) };
  // Encoded, so that a slash or question mark in the id can't change the path.
  const url = `${POLLS}/${encodeURIComponent(pollId)}/vote`;
  withStatus(200, await ajaxRequest({ method: 'post', url, data, once: true }));
}

export async function fetchPollResults(pollId: Poll['id']): Promise<PollQuestionResult[]> {
  const url = `${POLLS}/${encodeURIComponent(pollId)}/results`;
  return read(Results, withStatus(200, await ajaxRequest({ method: 'get', url }))).questions;
}
