/**
 * Deletes from Node's built-ins the names that the LACKING table lists, once becomePhoneEngine is
 * called, so that code leaning on them fails here too.
 */
const INTL_OF_PHONES = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales'];

const iterators = Object.getPrototypeOf(Object.getPrototypeOf([].values()));
/**
 * Symbols are not among these names, so Symbol.iterator stays and loops over iterators still work.
 */
const namesBut = (owner: object, kept: string[]) =>
  Object.getOwnPropertyNames(owner).filter((name) => !kept.includes(name));

const LACKING: [owner: object, names: string[]][] = [
  [Array.prototype, ['toSorted']],
  [Array, ['fromAsync']],
  [Object, ['groupBy']],
  [Map, ['groupBy']],
  [iterators, namesBut(iterators, ['constructor'])],
  [Intl, namesBut(Intl, INTL_OF_PHONES)],
  [globalThis, ['FinalizationRegistry', 'crypto']],
];

/** Takes away what Node has and the phones' engine lacks. */
export function becomePhoneEngine() {
  for (const [owner, names] of LACKING) {
    for (const name of names) Reflect.deleteProperty(owner, name);
  }
}
