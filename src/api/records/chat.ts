import { anyId, token } from '@/api/answers';
import * as v from '@/api/valibot';

const idText = v.pipe(anyId, v.transform(String));

/** The person as the hosted chat of one event knows them. `token` lets them in. */
export const StreamUser = v.looseObject({ providerUserId: idText, token });
export type StreamUser = v.InferOutput<typeof StreamUser>;

export const NewChannel = v.looseObject({ id: idText });
