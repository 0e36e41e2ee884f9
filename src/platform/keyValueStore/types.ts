/** Texts by name, kept on the device in the clear, without a limit on their size. */
export type KeyValueStore = {
  getItem(key: string): Promise<string | null>;
  setItem(key: string, value: string): Promise<void>;
  removeItem(key: string): Promise<void>;
  /** Every item whose name begins so, as they stood at one moment. */
  getItems(prefix: string): Promise<Record<string, string>>;
  /** All of them or none, even when the app is killed meanwhile. */
  setItems(items: Record<string, string>): Promise<void>;
  clear(): Promise<void>;
};
