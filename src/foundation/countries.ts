import names from 'countries-list/minimal/countries.en.min.json';

/** English names by ISO code. The phones' engine knows none. */
export const countryNames: Readonly<Record<string, string | undefined>> = names;
