/*
 * Reads from the store which channels and menus the bank offers and draws one entry for each way
 * that applies. The ways themselves come from the caller, so this component knows nothing of the
 * screens they open; it only closes the sheet it is shown in before following one.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Touchable} from '../../../components/basics/Touchable';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {i18n} from '../../../i18n/i18n';
import {GLOBAL_STORE_KEYS as KEYS} from '../../../store/constants/globalStoreKeys';
import {MOBILE_BANK_CHANNEL} from '../../../store/constants/login';
import {GlobalStore} from '../../../store/GlobalStore';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Typography} from '../../../theme/Typography';
import {textWithBank} from '../../../util/textWithBank';

/** The other channels that the app knows. The next page shows only those to which the bank has given a title. */
const OTHER_CHANNELS = ['INTERNET_BANK', 'TELEPHONE_SERVICES'];

export interface SignUpWays {
  toBank: () => void;
  toMobileBank: () => void;
  toOtherChannels: () => void;
}

const Way = ({title, description, onPress}: {title: string; description: string; onPress: () => void}) => (
  <Touchable style={styles.way} onPress={onPress}>
    <CustomText fontWeight="bold" style={styles.title}>
      {title}
    </CustomText>
    <CustomText style={styles.description}>{description}</CustomText>
  </Touchable>
);

/** Lists what somebody without a login can sign up for. */
export const SignUpChoice = ({ways, sheet}: {ways: SignUpWays; sheet: OpenModal}) => {
  // Wraps a way into a press handler. The sheet is told to close before the way runs, so that it
  // doesn't stay open over the screen that follows.
  const go = (way: () => void) => () => {
    sheet.close();
    way();
  };
  // A list missing from the store counts as empty and merely hides its entries; without the
  // fallback, some would throw.
  const channels = GlobalStore.get(KEYS.SIGN_UP_AVAILABLE_CHANNELS) ?? [];
  const menus = GlobalStore.get(KEYS.LOGIN_MENU_LIST) ?? [];
  // The three conditions are independent, so anything from no entry to all three can appear.
  // TELEPHONE_SERVICES with an empty title doesn't bring up the third entry, but with a title it
  // does, even if INTERNET_BANK is absent.
  return (
    <View>
      {menus.some(({name}) => name === 'DigitalSigningEnrollment') && (
        <Way
          title={textWithBank('login.bankSignUp')}
          description={textWithBank('login.bankSignUpDescription')}
          onPress={go(ways.toBank)}
        />
      )}
      {channels.some(({name}) => name === MOBILE_BANK_CHANNEL) && (
        <Way
          title={i18n('login.mobileBankSignUp')}
          description={i18n('login.mobileBankSignUpDescription')}
          onPress={go(ways.toMobileBank)}
        />
      )}
      {channels.some(({name, title}) => OTHER_CHANNELS.includes(name) && title !== '') && (
        <Way
          title={i18n('login.otherChannelsTitle')}
          description={i18n('login.otherChannelsDescription')}
          onPress={go(ways.toOtherChannels)}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  way: {paddingVertical: 14, borderBottomWidth: StyleSheet.hairlineWidth, borderColor: Colors.divider},
  title: {...Typography.choice, color: CustomerColors.primary},
  description: {...Typography.row, color: Colors.textDark2},
});
