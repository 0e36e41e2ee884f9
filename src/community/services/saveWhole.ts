import { getPerson } from '@/api/endWithPerson';
import type { HeldAttributes, ProfileAttribute } from '@/api/records/profiles';
import { isSame } from '@/community/profileFields';
import { createQueue } from '@/platform/queue';

type Save<Whole, Saved> = {
  /** What the server has. The device may hold what was true before, or for another event. */
  read: () => Promise<Whole>;
  change: (held: Whole) => Whole;
  write: (whole: Whole) => Promise<Saved>;
};

const inQueue = createQueue();

/**
 * Changes a part of a profile, which the server takes whole: what a save lacks is gone. So each
 * begins with what the server has, after those before it.
 *
 * Another device that has read the profile at the same moment undoes the change with its own save.
 * So each looks once more when such a save must have come, and changes again what was undone.
 * Nobody waits for that.
 */
export function saveWhole<Whole, Saved>({ read, change, write }: Save<Whole, Saved>) {
  const person = getPerson();
  let start = 0;
  const saving = inQueue(async () => {
    start = Date.now();
    return write(change(await read()));
  });
  inQueue(async () => {
    await saving;
    await new Promise((resolve) => setTimeout(resolve, Date.now() - start));
    if (getPerson() !== person) return;
    const held = await read();
    const changed = change(held);
    if (!isSame(changed, held)) await write(changed);
  }).catch(() => {});
  return saving;
}

/** A change of attributes. Editors add fields of their own to one, which stay here. */
export const withAttributes =
  (changed: ProfileAttribute[]) =>
  <Held extends HeldAttributes>(held: Held): Held => {
    const byKey = new Map(held.attributes.map((one) => [one.key, one]));
    for (const { key, value, visibility } of changed)
      byKey.set(key, { ...byKey.get(key), key, value, visibility });
    return { ...held, attributes: [...byKey.values()] };
  };
