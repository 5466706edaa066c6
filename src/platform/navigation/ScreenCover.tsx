import type {ReactNode} from 'react';
import {StyleSheet} from 'react-native';
import {Coverable} from '../reach';
import {createOutlet, Insert, useOutlet} from './outlet';

const ScreenOutlet = createOutlet();

/** Wherever it stands in a screen, its content lies above all of that screen and takes the rest out of reach. */
export const ScreenCover = ({children}: {children: ReactNode}) => (
  <Insert outlet={ScreenOutlet}>{children}</Insert>
);

/** All of one screen, with what covers it. */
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
