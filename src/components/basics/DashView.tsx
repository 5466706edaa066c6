import {StyleSheet, View} from 'react-native';
import {Colors} from '../../theme/Colors';

interface DashViewProps {
  color?: string;
  /** Left free at both ends. */
  margin?: number;
  borderStyle?: 'dashed' | 'solid';
}

/** A thin line that fills the rest of its row. */
export const DashView = ({color = Colors.divider, margin = 5, borderStyle = 'dashed'}: DashViewProps) => (
  <View style={[styles.box, {marginHorizontal: margin}]}>
    <View style={[styles.line, {borderColor: color, borderStyle}]} />
  </View>
);

const styles = StyleSheet.create({
  // A single dashed edge is drawn as a solid line on phones: this shows one edge of a dashed frame.
  box: {flex: 1, height: 1, overflow: 'hidden'},
  line: {height: 1, borderWidth: 2, borderRadius: 1},
});
