/** The cookies that the system keeps for the app's requests. */
export interface Cookies {
  clear(): Promise<void>;
}
