/*
 * Draws one channel as a card that slides up into place and unfolds a row of actions when its
 * parent opens it. Two animated values do the work: one drives the entrance through opacity and
 * offset, the other the height of the room for the actions. The card doesn't keep track of being
 * open itself; it reports presses and the chosen mode, and follows the isOpen it is given.
 */
import {useEffect, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {glide} from '../../components/basics/motion';
import {Touchable} from '../../components/basics/Touchable';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {forText} from '../../theme/forText';
import {Icons} from '../../theme/Icons';
import {Typography} from '../../theme/Typography';
import type {Mode} from './steps';
import {textOf, type Channel} from './wizard';

/**
 * The buttons appear in this order along the row.
 */
const MODES: readonly Mode[] = ['signUp', 'forgetPassword'];
/**
 * Both the height to which the room springs and the fixed height of the actions inside. If the two
 * differed, the buttons would be cut off or leave a gap.
 */
const ACTIONS_HEIGHT = forText(40);

interface ChannelCardProps {
  channel: Channel;
  /** Duration in ms of the card's slide into its place. */
  arrival: number;
  isOpen: boolean;
  onOpen: () => void;
  onChoose: (mode: Mode) => void;
}

/** A channel of the bank. Opened, it shows what the customer can do there. */
export const ChannelCard = ({channel, arrival, isOpen, onOpen, onChoose}: ChannelCardProps) => {
  // Held in state with an initializer so that the same value survives later renders. Made directly
  // in the body, it would start from 0 again whenever the card is drawn.
  const [place] = useState(() => new Animated.Value(0));
  const [room] = useState(() => new Animated.Value(0));
  useEffect(() => {
    glide(place, 1, arrival).start();
  }, [place, arrival]);
  // Runs on mounting and whenever isOpen changes. On closing, the buttons are unmounted at once
  // while the empty room is still springing back to 0.
  useEffect(() => {
    // The native driver can't animate heights.
    Animated.spring(room, {toValue: isOpen ? ACTIONS_HEIGHT : 0, useNativeDriver: false}).start();
  }, [room, isOpen]);
  // At place 0 the card is transparent and a full screen height below its position. At 0.5 it is
  // half visible and half a screen height away, and at 1 it rests in the list.
  const translateY = place.interpolate({inputRange: [0, 1], outputRange: [Constants.screenHeight, 0]});
  return (
    <Animated.View style={[styles.card, {opacity: place, transform: [{translateY}]}]}>
      <Touchable aria-expanded={isOpen} style={styles.row} onPress={onOpen}>
        <Icon icon={glyphOf(channel)} size={25} color={Colors.titleText} />
        <CustomText style={styles.title}>{channel.title}</CustomText>
      </Touchable>
      <Animated.View style={[styles.room, {height: room}]}>
        {isOpen && (
          <View style={styles.actions}>
            {MODES.map(mode => (
              <Touchable key={mode} style={styles.action} onPress={() => onChoose(mode)}>
                <CustomText style={styles.actionText}>{textOf(mode)}</CustomText>
              </Touchable>
            ))}
          </View>
        )}
      </Animated.View>
    </Animated.View>
  );
};

/** Undefined for a channel that the app doesn't know by name. */
const glyphOf = ({name}: Channel): string | undefined =>
  name === 'INTERNET_BANK' || name === 'TELEPHONE_SERVICES' ? Icons[name] : undefined;

/**
 * The hidden overflow of room is what makes the unfolding work: the actions have their full height
 * from the start and are clipped until the room has grown.
 */
const styles = StyleSheet.create({
  card: {
    marginTop: 10,
    borderWidth: 1,
    borderStartWidth: 4,
    borderColor: Colors.borderDefaultLight,
    borderStartColor: Colors.titleText,
    borderRadius: 4,
    backgroundColor: Colors.white,
  },
  row: {flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 80, paddingHorizontal: 16},
  title: {...Typography.choice, flexShrink: 1, color: Colors.textDark},
  room: {overflow: 'hidden'},
  actions: {
    flexDirection: 'row',
    alignSelf: 'center',
    width: '90%',
    height: ACTIONS_HEIGHT,
    borderTopWidth: 0.5,
    borderColor: Colors.divider,
  },
  action: {flex: 1, alignItems: 'center', justifyContent: 'center'},
  actionText: {...Typography.caption, textAlign: 'center', color: Colors.succeedTextColor},
});
