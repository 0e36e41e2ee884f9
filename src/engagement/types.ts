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
