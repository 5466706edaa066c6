import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Coverable} from '../reach';
import {createOutlet, Insert, useOutlet} from './outlet';

const ScreenOutlet = createOutlet();

/**
 * Draws its content above the whole screen, wherever in that screen it is used. The screen below can't be used
 * meanwhile.
 */
export const ScreenCover = ({children}: {children: ReactNode}) => (
  <Insert outlet={ScreenOutlet}>{children}</Insert>
);

/** One screen, with room for what `ScreenCover` draws above it. */
export const CoverableScreen = ({children}: {children: ReactNode}) => {
  const [cover, show] = useOutlet();
  return (
    <>
      <Coverable covered={cover !== null} pointerEvents="box-none" style={styles.fill}>
        <ScreenOutlet value={show}>{children}</ScreenOutlet>
      </Coverable>
      {cover}
    </>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
