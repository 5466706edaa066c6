/*
 * Hides its children behind a row that opens and closes them, with an arrow that turns as it does.
 * The children are taken out of the tree while closed, so whatever they must remember has to live
 * in the parent.
 */
import {useState, type ReactNode} from 'react';
import {Animated, StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {glide} from '../../components/basics/motion';
import {Touchable} from '../../components/basics/Touchable';
import {i18n} from '../../i18n/i18n';
import {Constants} from '../../theme/Constants';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';

/** Fields that most customers leave empty: hidden until they ask for them. */
export const MoreFields = ({children}: {children: ReactNode}) => {
  const [isOpen, setOpen] = useState(false);
  // The initializer runs once, so every render uses the same animated value and a turn goes on
  // across renders.
  const [turn] = useState(() => new Animated.Value(0));
  const rotate = turn.interpolate({inputRange: [0, 1], outputRange: ['0deg', '180deg']});
  return (
    <>
      {isOpen && children}
      <Touchable
        aria-expanded={isOpen}
        style={styles.row}
        onPress={() => {
          setOpen(!isOpen);
          // `isOpen` still has the value of this render, even after setOpen: from closed, the
          // arrow glides to 1, which is 180 degrees.
          glide(turn, isOpen ? 0 : 1, 500).start();
        }}
      >
        <Animated.View style={{transform: [{rotate}]}}>
          <Icon icon={Icons.downSmall} size={16} />
        </Animated.View>
        <CustomText style={styles.text}>{i18n('contact.additionalInformation')}</CustomText>
      </Touchable>
    </>
  );
};

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'center', gap: Spacing.cards, minHeight: Constants.touchHeight},
  text: {...Typography.text, flexShrink: 1},
});
