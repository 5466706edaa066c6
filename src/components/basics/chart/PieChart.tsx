import {StyleSheet, type StyleProp, type ViewStyle} from 'react-native';
import Svg, {Circle, Path} from 'react-native-svg';
import {sliceBoundaries, slicePath} from './angles';

interface PieChartProps {
  series: readonly number[];
  /** The colours of the slices, in the order of the values. */
  sliceColor: readonly string[];
  /** The side of the square that the chart fills. */
  radius: number;
  /** A disc over the middle leaves a ring. */
  doughnut?: boolean;
  /** The diameter of that disc, as a part of the chart's. */
  coverRadius?: number;
  /** The colour of what lies behind the chart. */
  coverFill?: string;
  style?: StyleProp<ViewStyle>;
}

interface WedgeProps {
  outerRadius: number;
  startAngle: number;
  endAngle: number;
  fill?: string;
}

const Wedge = ({outerRadius, startAngle, endAngle, fill}: WedgeProps) =>
  endAngle - startAngle === 360 ? (
    <Circle cx={outerRadius} cy={outerRadius} r={outerRadius} fill={fill} />
  ) : (
    <Path d={slicePath(outerRadius, startAngle, endAngle)} fill={fill} />
  );

/** Shows how values share a whole. What they are must stand beside it. */
export const PieChart = ({
  series,
  sliceColor,
  radius,
  doughnut = false,
  coverRadius = 0.6,
  coverFill = '#FFF',
  style,
}: PieChartProps) => {
  const boundaries = sliceBoundaries(series);
  const centre = radius / 2;
  return (
    // A long text beside it must not make it narrower.
    <Svg width={radius} height={radius} style={[styles.chart, style]} aria-hidden>
      {series.map((_, index) => {
        const [startAngle = 0, endAngle = 0] = boundaries.slice(index, index + 2);
        const wedge = {outerRadius: centre, startAngle, endAngle, fill: sliceColor[index]};
        return startAngle !== endAngle && <Wedge key={index} {...wedge} />;
      })}
      {doughnut && <Circle cx={centre} cy={centre} r={centre * (coverRadius || 0.85)} fill={coverFill} />}
    </Svg>
  );
};

const styles = StyleSheet.create({chart: {flexShrink: 0}});
