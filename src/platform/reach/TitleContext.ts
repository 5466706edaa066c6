import {createContext, createRef, type RefObject} from 'react';
import type {View} from 'react-native';

/** The title of the screen, where screen readers start to read. */
export const TitleContext = createContext<RefObject<View | null>>(createRef());
