import {useEffect, useEffectEvent, useState} from 'react';
import {Easing, type StyleProp, type TextStyle} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Constants} from '../../theme/Constants';
import {separateNumberWithCommas} from '../../util/amounts';

interface CounterBalanceProps {
  start?: number;
  /** The number to count to; shows "-" while it is unknown. Once the count is over, a new number shows at once. */
  end: number | undefined;
  /** In milliseconds. */
  time?: number;
  easing?: 'linear' | 'quad' | 'cubic';
  /** Called when the count is over. */
  onComplete?: () => void;
  style?: StyleProp<TextStyle>;
}

/** Rounds halves away from zero. */
const round = (value: number): number => Math.sign(value) * Math.round(Math.abs(value));

/** Counts from one number to another as soon as it is shown; with another `key` it counts again. */
export const CounterBalance = ({
  start = 0,
  end,
  time = 1000,
  easing = 'linear',
  onComplete,
  style,
}: CounterBalanceProps) => {
  const [progress, setProgress] = useState(0);
  const complete = useEffectEvent(() => onComplete?.());
  const isKnown = useEffectEvent(() => end !== undefined);
  useEffect(() => {
    const began = performance.now();
    let frame = requestAnimationFrame(function step() {
      const passed = isKnown() ? Math.min((performance.now() - began) / time, 1) : 1;
      setProgress(passed);
      frame = requestAnimationFrame(passed < 1 ? step : complete);
    });
    return () => cancelAnimationFrame(frame);
  }, [time]);
  const value = (to: number) => (progress < 1 ? round(start + (to - start) * Easing[easing](progress)) : to);
  return (
    <CustomText number fontWeight="bold" style={style}>
      {end === undefined ? '-' : Constants.LTR_CHAR + separateNumberWithCommas(value(end))}
    </CustomText>
  );
};
