import {Image, Pressable, StyleSheet, Text, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {pressedBySpace} from '../spaceKey';
import {Navigation} from './host';
import type {Tab} from './state';
import type {TabsLook} from './types';

interface Props {
  tabs: readonly Tab[];
  selected: string;
  look: TabsLook;
}

export const TabBar = ({tabs, selected, look}: Props) => {
  const {bottom} = useSafeAreaInsets();
  return (
    <View role="tablist" style={[styles.bar, {backgroundColor: look.backgroundColor, paddingBottom: bottom}]}>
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
    </View>
  );
};

const styles = StyleSheet.create({
  bar: {flexDirection: 'row'},
  tab: {flex: 1, minHeight: 56, padding: 4, alignItems: 'center', justifyContent: 'center', gap: 2},
  icon: {width: 24, height: 24, resizeMode: 'contain'},
  dot: {position: 'absolute', top: 0, end: -2, width: 8, height: 8, borderRadius: 4},
});
