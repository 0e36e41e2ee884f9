import { bytesToHex, sha256, utf8ToBytes } from '@/platform/cryptography';

const IDS = 'device-id';

/** One that belongs to nobody yet is taken by whoever signs in first. */
type Id = { id: string; ownerHash?: string; wasIn?: boolean };

/** A browser that keeps nothing is a new device at each start. */
let unstored: Id[] | undefined;

/** Not remembered here: another tab may have wiped them since this page was opened. */
function read(): Id[] {
  if (unstored) return unstored;
  try {
    return JSON.parse(localStorage.getItem(IDS) ?? '[]');
  } catch {
    return [];
  }
}

function write(ids: Id[]) {
  try {
    localStorage.setItem(IDS, JSON.stringify(ids));
  } catch {
    unstored = ids;
  }
}

const hashOf = (id: string, person: string) => bytesToHex(sha256(utf8ToBytes(id + person)));

export function getUniqueId(person?: string) {
  const all = read();
  const known = all.find(
    ({ id, ownerHash }) => !person || !ownerHash || ownerHash === hashOf(id, person),
  );
  const { id, ...rest } = known ?? { id: bytesToHex(crypto.getRandomValues(new Uint8Array(16))) };
  const own = { id, ...rest, ...(person && { ownerHash: hashOf(id, person) }) };
  write([own, ...all.filter((one) => one !== known)]);
  return id;
}

/** Whoever is still on their way in keeps theirs: the link in their mail is made for it. */
export function belongsTo(person?: string) {
  const own = person && getUniqueId(person);
  const kept = read().filter(({ id, wasIn }) => !wasIn || id === own);
  write(kept.map((one) => (one.id === own ? { ...one, wasIn: true } : one)));
}

export function forgetUniqueIds() {
  const wereStored = !unstored;
  unstored = undefined;
  try {
    localStorage.removeItem(IDS);
  } catch (failure) {
    if (wereStored) throw failure;
  }
}
