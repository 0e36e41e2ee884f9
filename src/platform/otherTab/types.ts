/** What is stored has one owner: of a browser's tabs, the one that was opened last. */
export type OtherTab = {
  /** Ends when another tab has the app. From then on nothing is read or written here. */
  tookOver: Promise<void>;
  /** Starts the app here again, on what the other tab has stored. */
  takeBack(): void;
};
