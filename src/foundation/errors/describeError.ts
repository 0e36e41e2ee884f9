import { maskAddress } from '@/foundation/logging/masks';

type Failure = {
  name?: string;
  message?: string;
  stack?: string;
  status?: number;
  config?: { method?: string; url?: string };
  response?: { status?: number; config?: { method?: string; url?: string } };
};

/** An exception, or an answer of the server that somebody threw. */
const isFailure = (value: unknown): value is Failure =>
  value instanceof Error ||
  (typeof value === 'object' && value !== null && ('config' in value || 'response' in value));

/**
 * What may be told of a failure. The rest of it can hold tokens, passwords and what a person
 * typed: headers, bodies, queries.
 */
export function describeError(error: Failure) {
  const request = error.config ?? error.response?.config;
  return {
    name: error.name,
    message: error.message,
    stack: error.stack,
    status: error.status ?? error.response?.status,
    method: request?.method,
    path: request?.url && maskAddress(request.url).split('?')[0],
  };
}

/** JSON text in which every failure, however deep, is described as above. */
export function toLoggableJson(record: Record<string, unknown>) {
  return JSON.stringify(record, function describe(this: Record<string, unknown>, key, value) {
    const original = this[key]; // before its own toJSON, which tells all
    return isFailure(original) ? describeError(original) : value;
  });
}
