import {useEffect, useState} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {FadingView} from '../../../components/basics/FadingView';
import {Icon} from '../../../components/basics/Icon';
import {glide} from '../../../components/basics/motion';
import {Colors} from '../../../theme/Colors';
import {Icons} from '../../../theme/Icons';

const HIDDEN = -110;

/** Appears while a favourite is dragged; dropping it here removes it. */
export const RemoveTarget = ({visible, isOver}: {visible: boolean; isOver: boolean}) => {
  const [offset] = useState(() => new Animated.Value(HIDDEN));
  const [scale] = useState(() => new Animated.Value(1));
  useEffect(() => glide(offset, visible ? 0 : HIDDEN, 300).start(), [offset, visible]);
  useEffect(() => glide(scale, isOver ? 1.2 : 1, isOver ? 250 : 150).start(), [scale, isOver]);
  return (
    <Animated.View style={[styles.target, {transform: [{translateY: offset}, {scale}]}]}>
      <FadingView visible={visible} duration={300} style={[styles.circle, styles.rest]} />
      <FadingView
        visible={visible && isOver}
        duration={isOver ? 250 : 150}
        style={[styles.circle, styles.over]}
      />
      <Icon icon={Icons.generalMedium.trash} size={25} color={Colors.white} />
    </Animated.View>
  );
};

const styles = StyleSheet.create({
  target: {
    position: 'absolute',
    top: 15,
    alignSelf: 'center',
    zIndex: 100,
    width: 60,
    height: 60,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  circle: {...StyleSheet.absoluteFill, borderRadius: 30},
  rest: {backgroundColor: Colors.darkGray},
  over: {backgroundColor: Colors.delete},
});
