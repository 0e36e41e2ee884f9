/** The signed-in person, as the app shows them. */
export type DisplayedPerson = {
  id: number;
  firstname?: string;
  lastname?: string;
  title?: string;
  company?: string;
  photoUrl?: string;
};

/** What the matchmaking community is searched for. */
export type QueryArgs = {
  query: string;
  /** Interests. */
  filters: string[];
  sortBy: 'COMMON_INTERESTS' | 'ALPHABETICAL_NAME';
  sortOrder: 'ASC' | 'DESC';
};
