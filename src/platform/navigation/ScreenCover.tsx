import {createContext, use, useLayoutEffect, type ReactNode} from 'react';

/** Shows something above all of the screen, which is out of reach until the result is called. */
export type CoverScreen = (cover: ReactNode) => () => void;

export const CoverContext = createContext<CoverScreen>(() => () => undefined);

/** Wherever it stands in a screen, its content lies above all of that screen and takes the rest out of reach. */
export const ScreenCover = ({children}: {children: ReactNode}) => {
  const coverScreen = use(CoverContext);
  useLayoutEffect(() => coverScreen(children), [coverScreen, children]);
  return null;
};
