import {useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';
import {Hosted} from './Hosted';
import {Layer} from './Layer';
import type {Base} from './state';
import {TabBar} from './TabBar';

/** The screens of all tabs are there from the start; the bar below them chooses the one in sight. */
export const Tabs = ({tabs, selected, look, isMoving}: Base & {kind: 'tabs'; isMoving: boolean}) => {
  const insets = useSafeAreaInsets();
  const insetsAboveBar = useMemo(() => ({...insets, bottom: 0}), [insets]);
  return (
    <>
      <View style={styles.fill}>
        <SafeAreaInsetsContext.Provider value={insetsAboveBar}>
          {tabs.map(({tab, scene}) => (
            <Layer key={tab} reach={tab === selected ? 'open' : 'hidden'}>
              <Hosted scene={scene} still />
            </Layer>
          ))}
        </SafeAreaInsetsContext.Provider>
      </View>
      <TabBar tabs={tabs} selected={selected} look={look} isMoving={isMoving} />
    </>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
