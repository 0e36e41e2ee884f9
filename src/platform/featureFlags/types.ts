/** For whom flags are evaluated. All texts; "0" stands for none. */
export type FlagContext = {
  kind: 'user';
  key: string;
  namespace: string;
  groupId: string;
  accountId: string;
  eventId: string;
};

export type FlagSettings = {
  /** Without it a phone has no flag service. */
  mobileKey: string;
  evaluationReasons: boolean;
  debugMode: boolean;
  useReport: boolean;
  /** Changes arrive at once; otherwise the service is asked every few minutes. */
  stream: boolean;
  /** Address of the local platform, which plays the service for the browser; else empty. */
  localPlatform: string;
};

/** The kinds of value that a flag can have. */
export type FlagKind = 'Boolean' | 'Number' | 'String' | 'Object';

/** One client of LaunchDarkly. */
export type FlagClient = {
  /** Fails where there is no service. */
  configure(settings: FlagSettings, context: FlagContext): Promise<void>;
  identify(context: FlagContext): Promise<void>;
  /** Until the service has answered, every flag evaluates to its fallback. */
  hasAnswer(): boolean;
  /** The flag's value, or `fallback` where the service has none of this kind. */
  evaluate(kind: FlagKind, key: string, fallback: unknown): unknown;
  /** Tells of the first answer and of each change. Returns the way to stop. */
  watch(onChange: () => void): () => void;
  close(): Promise<void>;
};
