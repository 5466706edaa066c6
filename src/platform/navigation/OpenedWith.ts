import {createContext} from 'react';

/** For everything inside a screen: the properties that it was opened with. */
export const OpenedWith = createContext<object>({});
