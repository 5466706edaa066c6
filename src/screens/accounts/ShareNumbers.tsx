/*
 * Lists the numbers by which an account can be paid, each as a row that shares that number when
 * pressed. The rows come from numbersOf, which leaves out unknown numbers and gives at most one of
 * each kind, so the kind can serve as key. Grouping of card digits and LTR_CHAR are for display
 * only: toSharedText gets the plain value.
 */
import {Image, StyleSheet, View} from 'react-native';
import type {Account} from '../../components/accounts/SearchUtils';
import {CustomText} from '../../components/basics/CustomText';
import {Touchable} from '../../components/basics/Touchable';
import {showError} from '../../core/overlays/show';
import {i18n} from '../../i18n/i18n';
import {sharing} from '../../platform/share';
import {Colors} from '../../theme/Colors';
import {Constants} from '../../theme/Constants';
import {Images} from '../../theme/Images';
import {Typography} from '../../theme/Typography';
import {formatCardNumber} from '../../util/cards';
import {numbersOf, toSharedText, type AccountNumber} from './accountNumbers';

/**
 * A failed share ends in a general error message instead of a rejected promise, so the press
 * handler has nothing to catch.
 */
const share = (number: AccountNumber): Promise<void> =>
  sharing
    .shareText(toSharedText(number), i18n('share.shareWith'))
    .catch(() => showError('', i18n('exceptions.general_error')));

/** Each number of an account can be handed to another app. */
export const ShareNumbers = ({account}: {account: Account}) => (
  <View style={styles.list}>
    <Image source={Images.modalImages.sendReceipt} style={styles.picture} resizeMode="contain" />
    {numbersOf(account).map(number => (
      <Touchable key={number.kind} style={styles.row} onPress={() => share(number)}>
        <CustomText style={[styles.text, styles.label]}>{i18n(`transfer.${number.kind}`)}</CustomText>
        <CustomText fontWeight="bold" style={styles.text}>
          {Constants.LTR_CHAR + (number.kind === 'card' ? formatCardNumber(number.value) : number.value)}
        </CustomText>
      </Touchable>
    ))}
  </View>
);

/**
 * Rows wrap: where label and number don't fit side by side, the number moves to a second line, and
 * maxWidth keeps either within the row.
 */
const styles = StyleSheet.create({
  list: {paddingHorizontal: 15, paddingBottom: 15},
  picture: {alignSelf: 'center', width: 100, height: 100, marginBottom: 15},
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    alignContent: 'center',
    justifyContent: 'space-between',
    minHeight: 50,
    borderTopWidth: 1,
    borderColor: Colors.lightDivider,
  },
  text: {...Typography.row, maxWidth: '100%'},
  label: {color: Colors.textDark2},
});
