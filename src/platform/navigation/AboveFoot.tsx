import {useMemo, type ReactNode} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';
import {createOutlet, useOutlet} from './outlet';

/** At the foot of the app. */
export const FootOutlet = createOutlet();

/** Ends where the foot begins, as long as something stands there: neither covers anything of the other. */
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
