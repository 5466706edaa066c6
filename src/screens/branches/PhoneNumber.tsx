import {StyleSheet} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {Touchable} from '../../components/basics/Touchable';
import {carryOut} from '../../core/carryOut';
import {openLink} from '../../platform/links';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Typography} from '../../theme/Typography';
import {convertNumbersToEnglish, localizeNumbers} from '../../util/digits';

/** What a phone dials of it: of several numbers the first. */
const toDial = (phoneNumber: string): string =>
  /\+?\d[\d ()-]*/.exec(convertNumbersToEnglish(phoneNumber))?.[0].replace(/[ ()-]/g, '') ?? '';

/** A press calls it. */
export const PhoneNumber = ({children: phoneNumber}: {children: string}) => (
  <Touchable
    accessibilityRole="link"
    style={styles.place}
    onPress={() => carryOut(() => openLink(`tel:${toDial(phoneNumber)}`))}
  >
    <CustomText fontWeight="bold" style={styles.number}>
      {Constants.LTR_CHAR + localizeNumbers(phoneNumber)}
    </CustomText>
  </Touchable>
);

const styles = StyleSheet.create({
  place: {justifyContent: 'center', minHeight: Constants.touchHeight},
  number: {...Typography.choice, color: CustomerColors.primary},
});
