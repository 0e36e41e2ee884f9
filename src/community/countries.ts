import names from 'countries-list/minimal/countries.en.min.json';

const byName = ([, one]: [string, string], [, other]: [string, string]) => (one < other ? -1 : 1);

/** English names by ISO code, in their alphabetical order. The phones' engine knows none. */
export const COUNTRY_CODE: Readonly<Record<string, string>> = Object.fromEntries(
  Object.entries(names).sort(byName),
);

const known = new Set(Object.values(COUNTRY_CODE));

/** Profiles hold a code. Some editors have stored the name itself. Nothing for any other text. */
export function countryNameOf(stored: string): string | undefined {
  if (known.has(stored)) return stored;
  return Object.hasOwn(COUNTRY_CODE, stored) ? COUNTRY_CODE[stored] : undefined;
}
