import {useDeferredValue, type ReactNode} from 'react';

/** Draws its content in a pause, so that the first picture doesn't wait for what it doesn't show. */
export const Later = ({children}: {children: ReactNode}) => useDeferredValue(true, false) && children;
