/*
 * Shows a switch for having the bank send the receipt, the contact it goes to, and a button for
 * changing that contact. The parent owns the choice: contact decides whether the switch is on, and
 * changes go back through onChange. The contact stored on the device is separate from it, read
 * afresh at each use and written by the modal, so turning the switch off leaves the stored one as
 * it was.
 */
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {Icon} from '../../../components/basics/Icon';
import {Touchable} from '../../../components/basics/Touchable';
import {OnOffSwitch} from '../../../components/inputs/OnOffSwitch';
import {i18n} from '../../../i18n/i18n';
import {Colors} from '../../../theme/Colors';
import {CustomerColors} from '../../../theme/CustomerColors';
import {Icons} from '../../../theme/Icons';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {localizeNumbers} from '../../../util/digits';
import {showEmailAndPhoneModal} from './EmailAndPhoneModal';
import {leadsAnywhere, loadReceiptContact, type ReceiptContact} from './receiptContact';

interface EmailAndPhoneSwitchProps {
  /** Where the receipt goes; nowhere when absent. */
  contact: ReceiptContact | undefined;
  /**
   * Gets undefined for no receipt; a contact passed here has an email, a phone or both.
   */
  onChange: (contact: ReceiptContact | undefined) => void;
}

/** Whether the bank sends the receipt, too, and where to. */
export const EmailAndPhoneSwitch = ({contact, onChange}: EmailAndPhoneSwitchProps) => {
  // Starts from the stored contact and not from the one shown, which may be older than what the
  // device holds.
  const edit = (stored: ReceiptContact) =>
    showEmailAndPhoneModal(stored, saved => {
      if (contact) onChange(leadsAnywhere(saved) ? saved : undefined);
    });
  // Turning on needs somewhere to send to. A stored {email: '', phone: '123'} is enough and is
  // chosen at once, while two empty parts open the form. A failed read of the storage also gives
  // two empty parts, so it ends in the form as well.
  const turn = async (isOn: boolean) => {
    if (!isOn) return onChange(undefined);
    const stored = await loadReceiptContact();
    if (leadsAnywhere(stored)) onChange(stored);
    else edit(stored);
  };
  return (
    <View style={styles.row}>
      <OnOffSwitch
        value={contact !== undefined}
        onValueChange={turn}
        accessibilityLabel={i18n('billPaymentScreen.sendReceiptText')}
      />
      <View style={styles.texts}>
        <CustomText style={styles.text}>{i18n('billPaymentScreen.sendReceiptText')}</CustomText>
        {/* It may still be that of somebody for whom another bill was paid. */}
        {contact?.email && <CustomText style={styles.receiver}>{contact.email}</CustomText>}
        {contact?.phone && <CustomText style={styles.receiver}>{localizeNumbers(contact.phone)}</CustomText>}
      </View>
      <Touchable
        accessibilityLabel={i18n('billPaymentScreen.contactInfo')}
        style={styles.button}
        onPress={async () => edit(await loadReceiptContact())}
      >
        <Icon icon={Icons.settingUsed} size={20} color={CustomerColors.primary} />
      </Touchable>
    </View>
  );
};

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacing.cards,
    paddingStart: Spacing.edge,
    borderTopWidth: 1,
    borderTopColor: Colors.lightDivider,
  },
  texts: {flex: 1, paddingVertical: Spacing.tight},
  text: {...Typography.row, color: Colors.textDark},
  receiver: {...Typography.row, color: Colors.textDark2},
  button: {width: 50, height: 50, alignItems: 'center', justifyContent: 'center'},
});
