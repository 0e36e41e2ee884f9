export type NetworkState = {
  /** Undetermined until the system has looked. */
  isConnected: boolean | null;
  /** What the reachability probe found; nothing acts on it but crash records. */
  isInternetReachable: boolean | null;
  type: string;
  isWifiEnabled?: boolean;
  /** Particulars of the link, where the system gives them: strength, speeds, generation. */
  details: Record<string, string | number | boolean | null | undefined>;
};

export type Probe = { address: string };

export type Network = {
  /** Once, before the first question: how reachability is judged. */
  configure(probe: Probe): void;
  getState(): Promise<NetworkState>;
  /** Reports the state soon after the call and then at every change. Returns the way to stop. */
  watch(onChange: (state: NetworkState) => void): () => void;
};
