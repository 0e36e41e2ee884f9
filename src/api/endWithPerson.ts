import { type AxiosInstance, CanceledError, type InternalAxiosRequestConfig } from 'axios';
import { getStore } from '@/foundation/store/storeHandle';

declare module 'axios' {
  interface InternalAxiosRequestConfig {
    /** Who was signed in when the call went out; empty for nobody. */
    askedBy?: string;
  }
}

/** The address of whoever signed in last. */
export const getPerson = () => getStore()?.getState().typed?.author ?? '';

function check(config?: InternalAxiosRequestConfig) {
  if (config?.askedBy && config.askedBy !== getPerson())
    throw new CanceledError('Somebody else has signed in', undefined, config);
}

/**
 * Ends what somebody has begun once another person is in. An answer would show them the last one's
 * data, and the next step, such as the save of a profile that was read first, go out in their name.
 */
export function endWithPerson({ interceptors }: AxiosInstance) {
  interceptors.request.use((config) => Object.assign(config, { askedBy: getPerson() }));
  interceptors.response.use(
    (answer) => {
      check(answer.config);
      return answer;
    },
    (failure) => {
      check(failure.config);
      throw failure;
    },
  );
}
