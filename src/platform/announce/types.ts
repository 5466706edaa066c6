/** Has a phone's screen reader say a text. A browser reads out by itself what appears as an alert or a status. */
export type Announce = (text: string) => void;
