import {useEffect, useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {settle} from '../basics/motion';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Icon} from '../basics/Icon';

const DELAY = 500;

/** A tick that appears once the customer has taken in the picture around it. */
export const SuccessMark = () => {
  const [size] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const grow = Animated.sequence([Animated.delay(DELAY), settle(size, 1)]);
    grow.start();
    return () => grow.stop();
  }, [size]);
  return (
    <Animated.View style={[styles.mark, {transform: [{scale: size}]}]}>
      <Icon icon={Icons.tick} size={18} color={Colors.white} resizable={false} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  mark: {
    position: 'absolute',
    bottom: 22,
    width: 36,
    height: 36,
    borderRadius: 18,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.notificationAndDialog.success,
  },
});
