/*
 * Draws a panel with the title, address, phone and fax number of a branch, which slides up from
 * the foot of the screen and down again. The prop isVisible sends one animated value to 1 or 0,
 * and both the opacity and the offset follow from it. The panel isn't unmounted when hidden, so
 * the last branch is still drawn on its way out; meanwhile Coverable is told that it is covered.
 */
import {useEffect, useState} from 'react';
import {Animated, StyleSheet, View} from 'react-native';
import {useSafeAreaInsets} from 'react-native-safe-area-context';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {glide} from '../../../components/basics/motion';
import {Touchable} from '../../../components/basics/Touchable';
import {i18n} from '../../../i18n/i18n';
import {Coverable} from '../../../platform/reach';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {PhoneNumber} from '../PhoneNumber';
import {phoneText} from '../phoneText';
import {titleOf} from './branchTexts';
import type {MapMarker} from './markers';

interface CallOutViewProps {
  /** The branch that was chosen last. */
  marker?: MapMarker;
  isVisible: boolean;
  onClose: () => void;
}

/**
 * How far below its place the hidden panel lies. This is a fixed distance, not the panel's
 * measured height: of a taller panel a part would remain within the screen, and there the opacity
 * of 0 hides it.
 */
const HIDDEN_OFFSET = 250;

/**
 * Each line depends on its own field, so a branch without a fax number gets no empty row. The
 * phone number can be pressed, while the fax number is plain text.
 */
const Details = ({address, phoneNumber, faxNumber}: MapMarker) => (
  <>
    {address && (
      <View style={styles.line}>
        <Icon icon={Icons.map.address} size={18} color={CustomerColors.primary} />
        <CustomText number style={styles.text}>
          {address}
        </CustomText>
      </View>
    )}
    {phoneNumber && (
      <View style={styles.line}>
        <Icon icon={Icons.map.phone} size={18} color={CustomerColors.primary} />
        <PhoneNumber>{phoneNumber}</PhoneNumber>
      </View>
    )}
    {faxNumber && (
      <View style={styles.line}>
        <Icon icon={Icons.map.fax} size={18} color={CustomerColors.primary} />
        <CustomText number style={styles.text}>
          {phoneText(faxNumber)}
        </CustomText>
      </View>
    )}
  </>
);

/** Tells about a branch at the foot of the map. */
export const CallOutView = ({marker, isVisible, onClose}: CallOutViewProps) => {
  // Goes into the panel's padding, not below the panel: the white background reaches the edge of
  // the screen while the text stays above the inset.
  const {bottom} = useSafeAreaInsets();
  // The initializer runs once, so the same value lives through all renders; a new one per render
  // would cut off the running movement.
  const [visibility] = useState(() => new Animated.Value(0));
  useEffect(() => {
    const movement = glide(visibility, isVisible ? 1 : 0, 300);
    movement.start();
    // Stops the old movement before the next one starts, so that a panel closed while it is still
    // opening isn't pulled both ways.
    return () => movement.stop();
  }, [visibility, isVisible]);
  // At 0 the panel is 250 below its place, at 1 it is in place; at 0.5 it is 125 below and half
  // opaque.
  const translateY = visibility.interpolate({inputRange: [0, 1], outputRange: [HIDDEN_OFFSET, 0]});
  return (
    <Coverable covered={!isVisible} pointerEvents="box-none" style={styles.place}>
      <Animated.View style={{opacity: visibility, transform: [{translateY}]}}>
        {marker && (
          <View
            role="group"
            accessibilityLabel={titleOf(marker)}
            style={[styles.panel, {paddingBottom: bottom + Spacing.edge}]}
          >
            <View style={styles.header}>
              <CustomText number fontWeight="bold" style={styles.title}>
                {titleOf(marker)}
              </CustomText>
              <Touchable accessibilityLabel={i18n('general.close')} style={styles.close} onPress={onClose}>
                <Icon icon={Icons.generalMedium.close} size={25} color={Colors.textDark2} />
              </Touchable>
            </View>
            <Details {...marker} />
          </View>
        )}
      </Animated.View>
    </Coverable>
  );
};

/**
 * The close button is 44 wide around an icon of 25, which leaves 9.5 on either side. The marginEnd
 * of -10 makes up for that, so the icon ends about where the lines below it do.
 */
const styles = StyleSheet.create({
  place: {position: 'absolute', bottom: 0, start: 0, end: 0, overflow: 'hidden'},
  panel: {
    paddingHorizontal: Spacing.edge,
    borderTopStartRadius: 20,
    borderTopEndRadius: 20,
    backgroundColor: Colors.white,
  },
  header: {flexDirection: 'row', alignItems: 'center', minHeight: 56},
  title: {...Typography.title, flex: 1, color: Colors.textDark},
  close: {width: 44, height: 44, alignItems: 'center', justifyContent: 'center', marginEnd: -10},
  line: {flexDirection: 'row', alignItems: 'center', gap: Spacing.cards, minHeight: 40},
  text: {...Typography.text, flex: 1, color: Colors.textDark},
});
