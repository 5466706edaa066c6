import {createContext, createRef, type RefObject} from 'react';
import type {View} from 'react-native';

/** Where those who can't see a screen begin to read it. */
export const TitleContext = createContext<RefObject<View | null>>(createRef());
