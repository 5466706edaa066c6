import type {FC} from 'react';

export interface PageSource {
  uri: string;
  /** Posts these fields to the address, written as in a query: "a=1&b=2". */
  form?: string;
}

interface WebPageProps {
  source: PageSource;
  /** Read out by screen readers. */
  title: string;
  onLoaded: () => void;
  /** The first page is refused, or no page can be loaded any more. Never called in the browser. */
  onFailed: () => void;
  /** The page has called `ReactNativeWebView.postMessage`; the answer comes to its `ReactNativeWebView.onMessage`. */
  onMessage: (answer: (text: string) => void) => void;
}

/**
 * Shows a page of another company and runs its scripts. The page may open other pages and send messages to the app. It
 * gets neither the camera nor the customer's position, what it stores is deleted when it closes, and messages from
 * frames inside it are ignored.
 */
export type WebPageComponent = FC<WebPageProps>;
