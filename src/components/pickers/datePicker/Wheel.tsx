import {memo, useLayoutEffect, useRef, useState} from 'react';
import {ScrollView, StyleSheet, View, type NativeScrollEvent, type NativeSyntheticEvent} from 'react-native';
import {adjustable} from '../../../platform/adjustable';
import {snapScrolling} from '../../../platform/snapScrolling';
import {Colors} from '../../../theme/Colors';
import {Typography} from '../../../theme/Typography';
import {CustomText} from '../../basics/CustomText';
import {Touchable} from '../../basics/Touchable';

interface WheelProps {
  /** For a screen reader. */
  label: string;
  rows: readonly string[];
  /** The position of the row in the middle. */
  chosen: number;
  /** Called for each row that passes the middle, so that the row in the middle is always the chosen one. */
  onChoose: (position: number) => void;
}

const ROW_HEIGHT = 44;
const ROWS_IN_VIEW = 5;
const MARGIN = (ROW_HEIGHT * (ROWS_IN_VIEW - 1)) / 2;

interface RowProps {
  text: string;
  isChosen: boolean;
  position: number;
  onPress: (position: number) => void;
}

const Row = memo(({text, isChosen, position, onPress}: RowProps) => (
  <Touchable
    accessible={false}
    accessibilityRole={undefined}
    focusable={false}
    style={[styles.row, snapScrolling.wheelRowStyle]}
    onPress={() => onPress(position)}
  >
    <CustomText
      number
      resizable={false}
      numberOfLines={1}
      fontWeight={isChosen ? 'bold' : 'normal'}
      style={[styles.text, isChosen && styles.chosenText]}
    >
      {text}
    </CustomText>
  </Touchable>
));

/** Rows that turn past a fixed middle, where one of them is chosen. */
export const Wheel = ({label, rows, chosen, onChoose}: WheelProps) => {
  const list = useRef<ScrollView>(null);
  /** The row in the middle, which a finger or the mouse may have brought there. */
  const middle = useRef<number>(undefined);
  /** Only the first place: a phone scrolls to it whenever it changes, also under a finger. */
  const [start] = useState({x: 0, y: chosen * ROW_HEIGHT});
  const last = rows.length - 1;

  useLayoutEffect(() => {
    if (middle.current === chosen) return;
    middle.current = chosen;
    list.current?.scrollTo({y: chosen * ROW_HEIGHT, animated: false});
  }, [chosen]);

  const follow = ({nativeEvent}: NativeSyntheticEvent<NativeScrollEvent>) => {
    const position = Math.min(Math.max(Math.round(nativeEvent.contentOffset.y / ROW_HEIGHT), 0), last);
    if (position === middle.current) return;
    middle.current = position;
    onChoose(position);
  };

  return (
    <View
      style={styles.wheel}
      {...adjustable({
        label,
        text: rows[chosen] ?? '',
        value: chosen + 1,
        least: 1,
        most: rows.length,
        onStep: step => onChoose(Math.min(Math.max(chosen + step, 0), last)),
      })}
    >
      <View style={styles.middle} pointerEvents="none" />
      <ScrollView
        ref={list}
        aria-hidden
        importantForAccessibility="no-hide-descendants"
        tabIndex={-1}
        showsVerticalScrollIndicator={false}
        contentOffset={start}
        contentContainerStyle={styles.rows}
        scrollEventThrottle={16}
        onScroll={follow}
        {...snapScrolling.wheelProps(ROW_HEIGHT, rows.length)}
      >
        {rows.map((text, position) => (
          <Row key={text} {...{text, position}} isChosen={position === chosen} onPress={onChoose} />
        ))}
      </ScrollView>
    </View>
  );
};

const styles = StyleSheet.create({
  wheel: {flex: 1, height: ROW_HEIGHT * ROWS_IN_VIEW},
  middle: {
    position: 'absolute',
    top: MARGIN,
    width: '100%',
    height: ROW_HEIGHT,
    borderRadius: 10,
    backgroundColor: Colors.grayBackGround,
  },
  rows: {paddingVertical: MARGIN},
  row: {height: ROW_HEIGHT, alignItems: 'center', justifyContent: 'center'},
  text: {...Typography.choice, color: Colors.textDark2},
  chosenText: {color: Colors.textDark},
});
