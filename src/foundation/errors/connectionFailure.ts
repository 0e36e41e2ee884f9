import { errors } from '@/foundation/texts';

/** A call that timed out or found no connection. */
export function isConnectionFailure(failure: unknown) {
  if (typeof failure !== 'object' || failure === null) return false;
  const { code, message } = failure as { code?: string; message?: string };
  return code === 'ECONNABORTED' || message === errors.networkError;
}
