import { createPersonalQueue } from '@/api/endWithPerson';
import type { HeldAttributes } from '@/api/records/profiles';
import type { AttributeChange } from '@/community/types';

type Save<Whole, Saved> = {
  /** What the server has. The device may hold what was true before, or for another event. */
  read: () => Promise<Whole>;
  change: (held: Whole) => Whole;
  write: (whole: Whole) => Promise<Saved>;
};

/** For whatever changes a profile: a save that has read it brings all the rest of it along. */
export const inProfileQueue = createPersonalQueue();

/** The last choice of a picture counts, though an upload takes longer than taking one away. */
export const inPictureQueue = createPersonalQueue();

/**
 * Changes a part of a profile, which the server takes whole: what a save lacks is gone. So each
 * begins with what the server has, after those before it.
 */
export const saveWhole = <Whole, Saved>({ read, change, write }: Save<Whole, Saved>) =>
  inProfileQueue(async () => write(change(await read())));

/** Of an attribute only what changed: the rest may be newer on the server than on the device. */
export const withAttributes =
  (changed: AttributeChange[]) =>
  <Held extends HeldAttributes>(held: Held): Held => {
    const byKey = new Map(held.attributes.map((one) => [one.key, one]));
    for (const { key, initial, ...change } of changed)
      byKey.set(key, { ...(byKey.get(key) ?? initial), key, ...change });
    return { ...held, attributes: [...byKey.values()] };
  };
