/*
 * Draws one account as a row with its number, kind, nickname, balance, status and a logo, leaving
 * out the details that the account lacks. What is particular to the account comes from the account
 * itself and describeAccount; what its whole kind shares comes from the look. The row keeps no
 * state: its parent says whether it is chosen and what a press does.
 */
import {Image, StyleSheet, View, type ImageSourcePropType} from 'react-native';
import {textOfCode} from '../../../i18n/i18n';
import type {SectionKey} from '../../../i18n/keys';
import {Colors} from '../../../theme/Colors';
import {hasLargeText} from '../../../theme/forText';
import {listRow} from '../../../theme/listRow';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {isEmpty} from '../../../util/texts';
import {describeAccount} from '../../accounts/describeAccount';
import type {Account} from '../../accounts/SearchUtils';
import {CustomText} from '../../basics/CustomText';
import {Icon} from '../../basics/Icon';
import {Touchable} from '../../basics/Touchable';
import {BalanceLine} from '../BalanceLine';

/** What the rows of one kind of account have in common. */
export interface AccountLook<Item extends Account> {
  icon: string;
  /**
   * Drawn faintly across the entire row, behind its texts.
   */
  background?: ImageSourcePropType;
  /** Shown instead of the logo of the account's bank. */
  logo?: ImageSourcePropType;
  /**
   * The section of translations in which the status code is looked up.
   */
  statusTexts: SectionKey;
  /** The status of an account that can be used. */
  goodStatus: Item['status'];
}

interface AccountChoiceProps<Item extends Account> {
  account: Item;
  look: AccountLook<Item>;
  isChosen: boolean;
  onPress: () => void;
}

/** A card or deposit with all that it is recognised by. The one that is chosen already can't be pressed. */
export const AccountChoice = <Item extends Account>({
  account,
  look,
  isChosen,
  onPress,
}: AccountChoiceProps<Item>) => {
  // This logo is used only when the look brings none. The look of DepositPicker has one, so its
  // rows all show the same logo.
  const {number, kind, logo} = describeAccount(account);
  // An empty status gets no line, and an empty nickname none either. With 'OPEN' as the good
  // status, an account that is OPEN is written in the colour for success, and one with another
  // status in the colour for failure.
  const {nickname, status} = account;
  return (
    <Touchable style={styles.row} disabled={isChosen} onPress={onPress}>
      {look.background && <Image source={look.background} style={styles.background} resizeMode="cover" />}
      {/* Its room is the number's when that is large. */}
      {!hasLargeText && <Icon icon={look.icon} size={30} color={Colors.textDark2} />}
      <View style={styles.texts}>
        <CustomText fontWeight="bold" maxFontSizeMultiplier={1.4} style={styles.number}>
          {number}
        </CustomText>
        {kind && <CustomText style={styles.text}>{kind.text}</CustomText>}
        {!isEmpty(nickname) && <CustomText style={styles.text}>{nickname}</CustomText>}
        {!isEmpty(account.balance) && (
          <BalanceLine balance={account.balance} balanceCurrency={account.balanceCurrency} />
        )}
        {!isEmpty(status) && (
          <CustomText
            fontWeight="bold"
            style={[styles.status, status === look.goodStatus ? styles.good : styles.bad]}
          >
            {textOfCode(look.statusTexts, status)}
          </CustomText>
        )}
      </View>
      <Image source={look.logo ?? logo} style={styles.logo} resizeMode="contain" />
      {isChosen && <View style={styles.veil} />}
    </Touchable>
  );
};

/**
 * Background and veil are lifted out of the row's layout, so they take no room and the order of
 * drawing decides what covers what: the background comes first and lies behind, the veil comes
 * last and darkens the whole row. The minWidth of 0 lets the texts become narrower than their
 * content, so a long nickname doesn't push the logo out.
 */
const styles = StyleSheet.create({
  row: {...listRow, minHeight: 120, paddingVertical: Spacing.cards},
  background: {...StyleSheet.absoluteFill, width: 'auto', height: 'auto', opacity: 0.4},
  texts: {flex: 1, minWidth: 0},
  number: {...Typography.title, color: Colors.textDark},
  text: {...Typography.row, color: Colors.textDark2},
  status: Typography.caption,
  good: {color: Colors.succeedTextColor},
  bad: {color: Colors.failedTextColor},
  logo: {alignSelf: 'flex-end', width: 40, height: 40},
  veil: {...StyleSheet.absoluteFill, backgroundColor: 'rgba(0, 0, 0, 0.2)'},
});
