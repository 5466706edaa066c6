/*
 * Draws one account as a row with the icon of its kind, its number, its title and the bank's logo
 * if one is found. The stored number is first made plain; from there one path leads to the bank
 * lookup and the other through localized digits to the screen. Whether `onCopy` is given decides
 * if the row is a button and shows the copy icon.
 */
import {Image, StyleSheet, View} from 'react-native';
import {bankLook} from '../../components/accounts/describeAccount';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {Touchable} from '../../components/basics/Touchable';
import {plainNumber} from '../../domain/contacts/contactBook';
import type {ContactInfo} from '../../server/services/contacts';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {CustomerColors} from '../../theme/CustomerColors';
import {Icons} from '../../theme/Icons';
import {listRow} from '../../theme/listRow';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {localizeNumbers} from '../../util/digits';
import {format} from '../../util/masks';

/**
 * Looked up by kind without a fallback, so a new kind of account needs an entry here.
 */
const ICONS = {
  CARD: Icons.homeButtons.card,
  DEPOSIT: Icons.homeButtons.deposit,
  IBAN: Icons.homeButtons.calculateIban,
  LOAN: Icons.homeButtons.loan,
} as const;

interface BankInfoRowProps {
  info: ContactInfo;
  /** A press on the row copies its number. */
  onCopy?: (info: ContactInfo) => unknown;
}

/** A card, deposit, IBAN or loan of a contact. */
export const BankInfoRow = ({info, onCopy}: BankInfoRowProps) => {
  const {contactInfoType: kind, title} = info;
  // A stored card number may contain spaces, as in "6037 9912 3456 7893". They have to go before
  // the mask below puts in its own separators, which gives "6037 - 9912 - 3456 - 7893".
  const value = plainNumber(info.value, kind);
  const number = localizeNumbers(value);
  // The lookup gets `value` and not `number`, whose digits are already localized for display. A
  // loan is not looked up, and an unknown bank leaves the logo undefined, so no image is drawn.
  const logo = kind === 'LOAN' ? undefined : bankLook(value, kind)?.logo;
  // `LTR_CHAR` is put in front after the mask has been applied, so it takes up none of the mask's
  // places.
  return (
    <Touchable
      style={styles.row}
      disabled={!onCopy}
      accessibilityRole={onCopy ? 'button' : 'none'}
      onPress={onCopy && (() => onCopy(info))}
    >
      <Icon icon={ICONS[kind]} size={20} color={CustomerColors.primary} />
      <View style={styles.texts}>
        <View style={styles.numberLine}>
          <CustomText fontWeight="bold" style={styles.number}>
            {Constants.LTR_CHAR + (kind === 'CARD' ? format(number, '#### - #### - #### - ####') : number)}
          </CustomText>
          {onCopy && <Icon icon={Icons.generalMedium.copy} size={16} color={Colors.textDark2} />}
        </View>
        <CustomText style={styles.title}>{localizeNumbers(title)}</CustomText>
      </View>
      {logo !== undefined && <Image source={logo} style={styles.logo} />}
    </Touchable>
  );
};

/**
 * `texts` takes the width between icon and logo, and `minWidth: 0` allows it to become narrower
 * than its content, so a long number doesn't push the logo out.
 */
const styles = StyleSheet.create({
  row: listRow,
  texts: {flex: 1, minWidth: 0},
  numberLine: {flexDirection: 'row', alignItems: 'center', gap: Spacing.tight},
  // An IBAN fits on one line of a narrow phone.
  number: {...Typography.text, flexShrink: 1, minWidth: 0},
  title: {...Typography.row, color: Colors.textDark2},
  logo: {width: 26, height: 26, resizeMode: 'contain'},
});
