import { type AxiosInstance, CanceledError, type InternalAxiosRequestConfig } from 'axios';
import { getStore } from '@/foundation/store/storeHandle';
import { createQueue } from '@/platform/queue';

declare module 'axios' {
  interface InternalAxiosRequestConfig {
    /** Who was signed in when the call went out; empty for nobody. */
    askedBy?: string;
  }
}

/** The address of whoever signed in last. */
export const getPerson = () => getStore()?.getState().typed?.author ?? '';

function check(askedBy?: string, config?: InternalAxiosRequestConfig) {
  if (askedBy && askedBy !== getPerson())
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
      check(answer.config.askedBy, answer.config);
      return answer;
    },
    (failure) => {
      check(failure.config?.askedBy, failure.config);
      throw failure;
    },
  );
}

/** A queue whose changes end with whoever asked for them, also while they wait for those before. */
export function createPersonalQueue() {
  const inQueue = createQueue();
  return <Result>(change: () => Promise<Result>) => {
    const askedBy = getPerson();
    return inQueue(() => {
      check(askedBy);
      return change();
    });
  };
}

/** Such a queue for each thing, by its id: a call that hangs holds up no change of another one. */
export function createPersonalQueues() {
  const queues = new Map<string | number, ReturnType<typeof createPersonalQueue>>();
  return (id: string | number) => {
    const queue = queues.get(id) ?? createPersonalQueue();
    queues.set(id, queue);
    return queue;
  };
}
