import {StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';
import {colorOfTime} from './timeLeft';

/** A bar that shrinks from the top while an order runs out. */
export const TimeLeftAnimationBar = ({share, maxHeight}: {share: number; maxHeight: number}) => (
  <View style={[styles.track, {height: maxHeight}]} aria-hidden>
    <View style={{height: `${share}%`, backgroundColor: colorOfTime(share)}} />
  </View>
);

const styles = StyleSheet.create({
  track: {
    width: 5,
    borderRadius: 3,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    backgroundColor: Colors.lightGray,
  },
});
