export interface Device {
  /** Stays the same for as long as the app is installed. */
  getUniqueId(): Promise<string>;
  /** The name of the model, or the maker's identifier for it. */
  model: string;
  osVersion: string;
  manufacturer: string;
  platformName: 'android' | 'ios';
}
