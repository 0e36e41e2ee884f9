import { errors } from '@/foundation/texts';

/** A call that timed out or found no connection. */
export function isConnectionFailure(failure: unknown) {
  if (typeof failure !== 'object' || failure === null) return false;
  const { code, message } = failure as { code?: string; message?: string };
  return code === 'ECONNABORTED' || message === errors.networkError;
}

/** The same call may do better in a while: nobody has refused it. */
export function mayComeLater(failure: unknown) {
  const { response, status = response?.status } = Object(failure) as {
    status?: number;
    response?: { status?: number };
  };
  return status === undefined || status >= 500 || status === 408 || status === 429;
}
