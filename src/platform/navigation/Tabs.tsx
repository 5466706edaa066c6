import {useMemo} from 'react';
import {StyleSheet, View} from 'react-native';
import {SafeAreaInsetsContext, useSafeAreaInsets} from 'react-native-safe-area-context';
import {Resting} from '../reach';
import {useSettled} from '../useSettled';
import {Hosted} from './Hosted';
import {Layer} from './Layer';
import type {Base} from './state';
import {TabBar} from './TabBar';

/** In milliseconds, after the screen above has gone: by then the bar has been in view for half a second. */
const REST = 200;

/** The screens of all tabs are there from the start; the bar below them chooses the one in sight. */
export const Tabs = ({tabs, selected, look, isMoving}: Base & {kind: 'tabs'; isMoving: boolean}) => {
  const hasSettled = useSettled(String(isMoving), REST);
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
      {/* The second tap on "Close" isn't meant for the tab that comes into view below it. */}
      <Resting rests={!hasSettled}>
        <TabBar tabs={tabs} selected={selected} look={look} />
      </Resting>
    </>
  );
};

const styles = StyleSheet.create({fill: {flex: 1}});
