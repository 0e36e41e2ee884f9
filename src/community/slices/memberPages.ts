/** Some of those who match a text. */
export type MembersPage = { q: string; offset: number; count: number };

/** Why a list of people is being fetched. */
export type ListLoading = {
  isLoadingList: boolean;
  isRefreshing: boolean;
  /** A further page is on its way. */
  isInfinite: boolean;
};

/** What all lists of members have that come page after page. */
export type MemberPages = ListLoading & {
  /** The last page that is in the list, the text that this answers, and how many match it in all. */
  listed: MembersPage & { total: number };
};

export const LOADED: ListLoading = { isLoadingList: false, isRefreshing: false, isInfinite: false };
export const NO_PAGES: MemberPages = {
  ...LOADED,
  listed: { q: '', offset: 0, count: 0, total: 0 },
};

/** Adds people to those before. A page can hold somebody again when others came in meanwhile. */
export function joinPages<Person>(
  held: Person[],
  page: Person[],
  idOf: (person: Person) => number,
): Person[] {
  const known = new Set(held.map(idOf));
  return [...held, ...page.filter((person) => !known.has(idOf(person)))];
}

/**
 * The list with the page that has come. A first page begins it anew, unless it came by itself and
 * nobody on it is new: then somebody may be reading further down.
 */
export function takePage<Person>(
  { listed, isRefreshing }: MemberPages,
  held: Person[],
  page: Person[],
  asked: MemberPages['listed'],
  idOf: (person: Person) => number,
) {
  const isKnown = (person: Person, at: number) => at in held && idOf(person) === idOf(held[at]);
  const isSame = listed.q === asked.q && listed.total === asked.total && page.every(isKnown);
  if (asked.offset > 0) return { people: joinPages(held, page, idOf), listed: asked };
  if (isSame && !isRefreshing) return { people: joinPages(page, held, idOf), listed };
  return { people: page, listed: asked };
}
