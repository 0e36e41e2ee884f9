/** App links that come in, and addresses that the device opens. */
export type Links = {
  /** The link that started this run, the same at every call. */
  getInitialLink(): Promise<string | null>;
  /** Once it was followed: a reload then restores the last screen in place of following it again. */
  launchLinkHandled(): void;
  /** Links that reach the running app. Returns the way to stop. */
  onLink(listener: (link: string) => void): () => void;
  canOpen(address: string): Promise<boolean>;
  /** Fails where nothing on the device opens such an address. */
  open(address: string): Promise<void>;
};
