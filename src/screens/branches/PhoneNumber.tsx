/*
 * Draws a phone number as a link that opens a tel: address. The same string is used in two forms:
 * phoneText gives the one to read, toDial the one to dial.
 */
import {StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Touchable} from '../../components/basics/Touchable';
import {carryOut} from '../../core/carryOut';
import {openLink} from '../../platform/links';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Typography} from '../../theme/Typography';
import {phoneText} from './phoneText';
import {toDial} from './toDial';

/** A press calls it. */
export const PhoneNumber = ({children: phoneNumber}: {children: string}) => (
  <Touchable
    accessibilityRole="link"
    style={styles.place}
    onPress={() => carryOut(() => openLink(`tel:${toDial(phoneNumber)}`))}
  >
    <CustomText fontWeight="bold" style={styles.number}>
      {phoneText(phoneNumber)}
    </CustomText>
  </Touchable>
);

/**
 * A minimum instead of a fixed height: the place to press keeps the theme's touch height and still
 * grows with larger text.
 */
const styles = StyleSheet.create({
  place: {justifyContent: 'center', minHeight: Constants.touchHeight},
  number: {...Typography.choice, color: CustomerColors.primary},
});
