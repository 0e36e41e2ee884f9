/** Chance that falls the same way every time: the same seed always gives the same world. */
export type Dice = ReturnType<typeof dice>;

export function dice(seed: string | number) {
  let state = hash(String(seed));

  /** From 0 up to, not including, 1. */
  const next = () => {
    state = (state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(state ^ (state >>> 15), 1 | state);
    mixed = (mixed + Math.imul(mixed ^ (mixed >>> 7), 61 | mixed)) ^ mixed;
    return ((mixed ^ (mixed >>> 14)) >>> 0) / 4294967296;
  };
  const between = (from: number, to: number) => from + next() * (to - from);
  /** Both ends included. */
  const whole = (from: number, to: number) => Math.floor(between(from, to + 1));
  const pick = <T>(list: readonly T[]): T => list[whole(0, list.length - 1)];
  const chance = (share: number) => next() < share;
  const shuffle = <T>(list: readonly T[]): T[] => {
    const cards = [...list];
    for (let last = cards.length - 1; last > 0; last--) {
      const other = whole(0, last);
      [cards[last], cards[other]] = [cards[other], cards[last]];
    }
    return cards;
  };
  const some = <T>(list: readonly T[], count: number) => shuffle(list).slice(0, count);

  return { next, between, whole, pick, chance, shuffle, some };
}

function hash(text: string): number {
  let value = 2166136261;
  for (let at = 0; at < text.length; at++) {
    value = Math.imul(value ^ text.charCodeAt(at), 16777619);
  }
  // Neighbouring seeds (`1`, `2`, `3`) would otherwise begin alike.
  value = Math.imul(value ^ (value >>> 16), 0x45d9f3b);
  return value ^ (value >>> 16);
}
