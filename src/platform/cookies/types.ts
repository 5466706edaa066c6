/** Those that the system keeps. On Android, the cookies of web pages are among them. */
export interface Cookies {
  clear(): Promise<void>;
}
