import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Coverable} from '../reach';
import {hidden} from './sight';

/**
 * "open": can be seen and used; "inSight": can only be seen, because something lies upon it; "returning": the same, but
 * what lies upon it is on its way out; "hidden": neither.
 */
export type Reach = 'open' | 'inSight' | 'returning' | 'hidden';

interface Props {
  reach: Reach;
  /** Touches beside its content go to the layer below. */
  letsTouchesThrough?: boolean;
  children: ReactNode;
}

/** Fills its parent, above the layers before it. */
export const Layer = ({reach, letsTouchesThrough = false, children}: Props) => (
  <Coverable
    covered={reach !== 'open'}
    returns={reach === 'returning'}
    pointerEvents={letsTouchesThrough ? 'box-none' : 'auto'}
    style={[StyleSheet.absoluteFill, reach === 'hidden' && hidden]}
  >
    {children}
  </Coverable>
);
