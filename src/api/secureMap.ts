import {
  deleteCredentialItem,
  readCredentialItem,
  writeCredentialItem,
} from '@/foundation/storage/credentialItems';

/**
 * A secure item that holds records by key. It is rewritten whole at each change, so all reads and
 * changes wait for each other and none is lost.
 */
export function secureMap<Entry>(name: string) {
  let lastTurn: Promise<unknown> = Promise.resolve();

  function inTurn<Result>(step: () => Promise<Result>) {
    const turn = lastTurn.then(step);
    lastTurn = turn.catch(() => {}); // whoever asked hears of it
    return turn;
  }
  const read = async (): Promise<Record<string, Entry>> =>
    JSON.parse((await readCredentialItem(name)) ?? '{}');

  return {
    readAll: () => inTurn(read),
    set: (key: string | number, entry: Entry) =>
      inTurn(async () => {
        const changed = { ...(await read()), [key]: entry };
        await writeCredentialItem(name, JSON.stringify(changed));
      }),
    remove: () => inTurn(() => deleteCredentialItem(name)),
  };
}
