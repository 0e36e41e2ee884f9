/** One poll as the server lists it. Times are milliseconds since the epoch. */
export type Poll = {
  id: number | string;
  name?: string;
  /** Only members of the event's community vote. */
  privatePoll?: boolean;
  /** "manual" for polls that are started by hand. */
  startMethod?: string;
  startTimestamp?: number;
  endTimestamp?: number;
  showResults?: boolean;
  voted?: boolean;
};

/** What a person does with the rating of a session. */
export type RatingChange =
  { ratingIndex: number; ratingText: string } | { cancel: true } | { save: true };
