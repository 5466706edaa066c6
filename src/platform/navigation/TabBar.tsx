import {Image, Pressable, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {Resting} from '../reach';
import {pressedBySpace} from '../spaceKey';
import {useSettled} from '../useSettled';
import {Navigation} from './host';
import type {Tab} from './state';
import type {TabsLook} from './types';

interface Props {
  tabs: readonly Tab[];
  selected: string;
  look: TabsLook;
  /** A screen above the tabs comes or goes. */
  isMoving: boolean;
}

/** In milliseconds, after the screen above has gone: by then the bar has been in view for half a second. */
const REST = 200;

export const TabBar = ({tabs, selected, look, isMoving}: Props) => {
  const {bottom} = useSafeAreaInsets();
  // The second tap on "Close" isn't meant for the tab below it.
  const rests = !useSettled(isMoving ? undefined : 'still', REST);
  return (
    <Resting
      rests={rests}
      role="tablist"
      style={[styles.bar, {backgroundColor: look.backgroundColor, paddingBottom: bottom}]}
    >
      {tabs.map(({tab, label, icon, activeIcon, hasDot}) => {
        const isSelected = tab === selected;
        const color = isSelected ? look.selectedColor : look.color;
        const textColor = isSelected ? look.selectedColor : look.textColor;
        const fontSize = isSelected ? look.selectedFontSize : look.fontSize;
        return (
          <Pressable
            {...pressedBySpace}
            key={tab}
            role="tab"
            aria-selected={isSelected}
            aria-label={label}
            onPress={() => Navigation.selectTab(tab)}
            style={styles.tab}
          >
            <View>
              <Image source={isSelected ? activeIcon : icon} tintColor={color} style={styles.icon} />
              {hasDot && <View style={[styles.dot, {backgroundColor: look.dotColor}]} />}
            </View>
            <Text
              // Makes a label smaller if it doesn't fit the tab at the text size that the customer has set.
              adjustsFontSizeToFit
              numberOfLines={1}
              style={{color: textColor, fontSize, fontFamily: look.fontFamily}}
            >
              {label}
            </Text>
          </Pressable>
        );
      })}
    </Resting>
  );
};

const styles = StyleSheet.create({
  bar: {flexDirection: 'row'},
  tab: {flex: 1, minHeight: 56, padding: 4, alignItems: 'center', justifyContent: 'center', gap: 2},
  icon: {width: 24, height: 24, resizeMode: 'contain'},
  dot: {position: 'absolute', top: 0, end: -2, width: 8, height: 8, borderRadius: 4},
});
