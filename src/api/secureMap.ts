import { sendLog } from '@/foundation/logging/clientLog';
import {
  deleteCredentialItem,
  readCredentialItem,
  writeCredentialItem,
} from '@/foundation/storage/credentialItems';
import { createQueue } from '@/platform/queue';

/**
 * A secure item that holds records by key. It is rewritten whole at each change, so all reads and
 * changes wait for each other and none is lost.
 */
export function secureMap<Entry>(name: string) {
  const inQueue = createQueue();
  let isDamageTold = false;

  /** A damaged one counts as empty: what it held can be asked for again, and then replaces it. */
  async function read(): Promise<Record<string, Entry>> {
    try {
      return { ...JSON.parse((await readCredentialItem(name)) ?? '{}') };
    } catch {
      if (!isDamageTold) sendLog(`The secure item ${name} can't be read`); // the failure may quote it
      isDamageTold = true;
      return {};
    }
  }

  return {
    readAll: () => inQueue(read),
    get: async (key: string | number): Promise<Entry | undefined> => (await inQueue(read))[key],
    set: (key: string | number, entry: Entry) =>
      inQueue(async () => {
        const changed = { ...(await read()), [key]: entry };
        await writeCredentialItem(name, JSON.stringify(changed));
      }),
    remove: () => inQueue(() => deleteCredentialItem(name)),
  };
}
