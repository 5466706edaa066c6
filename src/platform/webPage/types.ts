import type {FC} from 'react';

/** An address to load, or HTML that we have already and the address to which its links are relative. */
export type PageSource = {uri: string} | {html: string; baseUrl: string};

interface WebPageProps {
  source: PageSource;
  /** Read out by screen readers. */
  title: string;
  onLoaded: () => void;
  /** The page, or one that it leads to, can't be loaded. Never called in the browser. */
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
