import type {FC} from 'react';

/** An address to load, or a page that has come already and the address that its links start from. */
export type PageSource = {uri: string} | {html: string; baseUrl: string};

interface WebPageProps {
  source: PageSource;
  /** What it is, for those who can't see it. */
  title: string;
  onLoaded: () => void;
  /** It can't be loaded, or what it leads to can't. A browser doesn't tell. */
  onFailed: () => void;
  /** The page has called `ReactNativeWebView.postMessage`; the answer comes to its `ReactNativeWebView.onMessage`. */
  onMessage: (answer: (text: string) => void) => void;
}

/**
 * Shows a page of another company and runs its scripts. It may lead to other pages and ask the app for something, and
 * that is all: it gets neither the camera nor the customer's place, what it keeps goes with it, and the pages inside it
 * aren't heard.
 */
export type WebPageComponent = FC<WebPageProps>;
