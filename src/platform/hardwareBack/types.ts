export type ExitQuestion = { title: string; text: string; cancel: string; ok: string };

/** Android's back button, and the browser's. An open modal gets each press before anybody else. */
export type HardwareBack = {
  /** Takes over the button until it is told to stop. Only the latest listener is called. */
  listen(listener: () => void): () => void;
  /** For presses that nobody has taken over. On a phone the navigation kit sees to them. */
  byDefault(listener: () => void): () => void;
  leaveApp(): void;
  askToLeave(question: ExitQuestion): void;
};
