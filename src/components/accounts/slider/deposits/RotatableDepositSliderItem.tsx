/*
 * Draws a deposit with a front and a back and hands both to TurningFace. The front carries the
 * name line, the copy button and the hint; the back is a column of labelled rows with a status
 * badge in its corner. Fields that a record may lack end as NOTHING or as a row left out.
 */
import {StyleSheet, View} from 'react-native';
import type {DepositItem} from '../../../../domain/accounts/DepositItem';
import {i18n, textOfCode} from '../../../../i18n/i18n';
import {Colors} from '../../../../theme/Colors';
import {Badge} from '../../../basics/Badge';
import {AmountValue} from '../AmountValue';
import {CopyButton} from '../CopyButton';
import {MoreHint} from '../MoreHint';
import {NicknameLine} from '../NicknameLine';
import {RotatableItem} from '../RotatableItem';
import {SliderStyles} from '../SliderStyles';
import {TurningFace} from '../TurningFace';
import {NOTHING, ViewUtils} from '../ViewUtils';
import {DEPOSIT_RADIUS, DepositFront, textOfDeposit} from './DepositFront';

interface RotatableDepositSliderItemProps {
  depositItem: DepositItem;
  onCopyIbanPress: () => unknown;
  onCopyDepositPress: () => unknown;
}

/**
 * Called as a bare function from here on, so it gets no ViewUtils as its `this`.
 */
const row = ViewUtils.getCardAndDepositBackData;

/**
 * Each missing part drops out before the join. Name "Main" and code "12" give "Main - ", the
 * label, then ": 12"; with neither, the empty result becomes NOTHING.
 */
const describeBranch = ({branch}: DepositItem): string =>
  [branch?.name && `${branch.name} - `, branch?.code && `${i18n('accountInfoScreen.code')}: ${branch.code}`]
    .filter(Boolean)
    .join('') || NOTHING;

/** A deposit to look after. It turns over. */
export class RotatableDepositSliderItem extends RotatableItem<RotatableDepositSliderItemProps> {
  /**
   * The refs `face` and `names` are inherited from RotatableItem, which can reach the two drawn
   * components only while they stay attached here.
   */
  override render() {
    const {depositItem, onCopyDepositPress} = this.props;
    return (
      <TurningFace
        ref={this.face}
        radius={DEPOSIT_RADIUS}
        text={textOfDeposit(depositItem)}
        front={
          <DepositFront
            depositItem={depositItem}
            nameLine={<NicknameLine ref={this.names} nickname={depositItem.nickname} />}
            copyButton={<CopyButton label={i18n('transfer.deposit')} onPress={onCopyDepositPress} />}
            hint={<MoreHint />}
          />
        }
        back={this.renderBack()}
      />
    );
  }

  /**
   * An absent or zero blockedAmount leaves its row out. Boolean() matters there: a bare 0 would be
   * rendered as text directly inside a View, which React Native doesn't allow. A status without an
   * entry in depositStatusType gets no badge, because Badge builds its ground from the colour
   * string.
   */
  private renderBack() {
    const {depositItem, onCopyIbanPress} = this.props;
    const {ibanNumber, total, blockedAmount, balanceCurrency, status} = depositItem;
    const value = (amount: number | undefined) => (
      <AmountValue side="back" amount={amount} currency={balanceCurrency} color={Colors.textDark2} />
    );
    return (
      <View style={SliderStyles.back}>
        {row(i18n('accountInfoScreen.iban'), ibanNumber || NOTHING, ibanNumber ? onCopyIbanPress : undefined)}
        {row(i18n('accountInfoScreen.branch'), describeBranch(depositItem))}
        {row(i18n('accountInfoScreen.totalBalance'), value(total))}
        {Boolean(blockedAmount) && row(i18n('accountInfoScreen.blockedAmount'), value(blockedAmount ?? 0))}
        {status && status in Colors.depositStatusType && (
          <View style={styles.status}>
            <Badge text={textOfCode('depositStatusTypes', status)} color={Colors.depositStatusType[status]} />
          </View>
        )}
      </View>
    );
  }
}

/**
 * `end` follows the direction of the language, and the badge lets touches through to what lies
 * under it.
 */
const styles = StyleSheet.create({
  status: {position: 'absolute', bottom: 25, end: 20, pointerEvents: 'none'},
});
