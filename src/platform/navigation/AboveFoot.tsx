import {useMemo, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';
import {createOutlet, useOutlet} from './outlet';

/** A place at the bottom edge, below all screens and overlays, for notices that stay until the customer closes them. */
export const FootOutlet = createOutlet();

/** Makes room for what is drawn in `FootOutlet`, so that it covers no part of a screen. */
export const AboveFoot = ({children}: {children: ReactNode}) => {
  const [foot, draw] = useOutlet();
  const insets = useSafeAreaInsets();
  const hasFoot = foot !== null;
  const insetsAbove = useMemo(() => (hasFoot ? {...insets, bottom: 0} : insets), [hasFoot, insets]);
  return (
    <>
      <SafeAreaInsetsContext.Provider value={insetsAbove}>
        <View style={styles.fill}>
          <FootOutlet value={draw}>{children}</FootOutlet>
        </View>
      </SafeAreaInsetsContext.Provider>
      {hasFoot && <View style={{paddingBottom: insets.bottom}}>{foot}</View>}
    </>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
