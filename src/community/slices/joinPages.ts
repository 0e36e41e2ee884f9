/** Adds a page to those before. It can hold somebody again when others came in meanwhile. */
export function joinPages<Person>(
  held: Person[],
  page: Person[],
  idOf: (person: Person) => number,
): Person[] {
  const known = new Set(held.map(idOf));
  return [...held, ...page.filter((person) => !known.has(idOf(person)))];
}
