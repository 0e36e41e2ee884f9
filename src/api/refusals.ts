import { filledText, tidied } from '@/api/answers';
import * as v from '@/api/valibot';
import {
  TICKET_ID_FAIL_CONFIRMATION,
  TICKET_ID_NOT_EXIST_CONFIRMATION,
} from '@/foundation/constants';
import { isUnpublishedEvent } from '@/foundation/errors/onError';

const refusedWith = <S extends v.GenericSchema>(data: S) =>
  v.object({ response: v.object({ data }) });

const mismatch = v.picklist([TICKET_ID_FAIL_CONFIRMATION, TICKET_ID_NOT_EXIST_CONFIRMATION]);
/** The server says it in a field, or in as many words. */
const Mismatch = refusedWith(v.union([mismatch, v.object({ message: mismatch })]));

/** Whether a sign-in was refused because address and ticket don't belong together. */
export const isTicketMismatch = (failure: unknown) => v.is(Mismatch, failure);

const WithReason = refusedWith(
  v.object({ error: v.object({ 'error-code': v.literal(4003), message: filledText }) }),
);

/** Why a heart or a like was refused, where the server says it in words for the person. */
export const reasonOfRefusal = (failure: unknown) =>
  tidied(WithReason, failure)?.response.data.error.message;

/** The one refusal of a seat that people are told about. */
const Full = v.object({
  response: v.object({ status: v.literal(400), data: v.literal('capacity reached') }),
});
export const isFullSession = (failure: unknown) => v.is(Full, failure);

const VideoRefusal = v.object({
  response: v.object({ status: v.literal(400), data: v.fallback(v.string(), '') }),
});
/** The server's word for why a person can't watch a video. Empty for a refusal without one. */
export const reasonOfVideoRefusal = (failure: unknown) =>
  isUnpublishedEvent(failure) ? undefined : tidied(VideoRefusal, failure)?.response.data;
