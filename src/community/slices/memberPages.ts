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
  /** The last page that is in the list, and so the text that this answers. */
  listed: MembersPage;
};

export const LOADED: ListLoading = { isLoadingList: false, isRefreshing: false, isInfinite: false };
export const NO_PAGES: MemberPages = { ...LOADED, listed: { q: '', offset: 0, count: 0 } };

/** Adds people to those before. A page can hold somebody again when others came in meanwhile. */
export function joinPages<Person>(
  held: Person[],
  page: Person[],
  idOf: (person: Person) => number,
): Person[] {
  const known = new Set(held.map(idOf));
  return [...held, ...page.filter((person) => !known.has(idOf(person)))];
}
