/** Files that the app keeps among the person's documents. In a browser they last as long as the page. */
export type Files = {
  /**
   * Saves what an address answers, in place of a file of the same name. Resolves with where it is.
   * Fails, and leaves no file, unless the whole answer came with a status of 200 to 299.
   */
  download(address: string, name: string): Promise<string>;
  /** Deletes all whose names begin so, and passes over what can't be deleted. */
  deleteAll(beginning: string): void;
  /** Lets the person send a file on, or save it elsewhere. */
  share(file: string): Promise<void>;
  /**
   * Shows a file in the device's own viewer. Fails where there is none for its kind. A browser saves
   * what it can't show, and what could run scripts.
   */
  open(file: string): Promise<void>;
};
