/** Texts by name, which no one but this app on this device can read. Names hold letters, digits, ".", "-", "_". */
export interface SecureStore {
  get(name: string): Promise<string | null>;
  set(name: string, value: string): Promise<void>;
  remove(name: string): Promise<void>;
}
