// One package whose types bring in a newer library would let all of this through again.

export const refused = [
  // @ts-expect-error
  [2, 1].toSorted,
  // @ts-expect-error
  Object.groupBy,
  // @ts-expect-error
  Map.groupBy,
  // @ts-expect-error
  Array.fromAsync,
  // @ts-expect-error
  new Set().values().map,
  // @ts-expect-error
  FinalizationRegistry,
  // @ts-expect-error
  crypto,
  // @ts-expect-error
  Intl.PluralRules,
  // @ts-expect-error
  Intl.RelativeTimeFormat,
  // @ts-expect-error
  Intl.ListFormat,
  // @ts-expect-error
  Intl.Segmenter,
];
