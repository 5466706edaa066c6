import type {FC} from 'react';

export interface ForeignPageProps {
  /** The content of the page's body. */
  markup: string;
  /** Its style sheet, which is the app's own. */
  css: string;
  /** The family of the app's font that the style sheet names. */
  font: string;
  /** Read out by screen readers. */
  title: string;
  backgroundColor: string;
  onDrawn: () => void;
}

/** Shows markup that somebody else has written. It runs no scripts, loads nothing and leads nowhere. */
export type ForeignPageComponent = FC<ForeignPageProps>;
