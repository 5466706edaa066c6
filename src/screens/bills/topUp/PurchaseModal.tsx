/*
 * Shows what a top-up costs and whose number it is for, and goes on only if the customer agrees.
 * Everything shown comes from the preview, not from the charge picked in the list. The backdrop
 * doesn't close the modal, so a stray touch neither buys nor cancels.
 */
import {Image, StyleSheet} from 'react-native';
import {ActionButtons} from '../../../components/basics/ActionButtons';
import {CustomText} from '../../../components/basics/CustomText';
import {OperationRow} from '../../../components/basics/OperationRow';
import {showModal} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import type {TopUpPreview} from '../../../server/services/topUp';
import {Colors} from '../../../theme/Colors';
import {Images} from '../../../theme/Images';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {localizeNumbers} from '../../../util/digits';
import {lookOf} from './operatorLook';

const PurchaseModal = ({preview}: {preview: TopUpPreview}) => {
  // The two amounts have separate places and may differ: with an amount of 100 and an
  // appliedAmount of 110, the large figure is 110 and the row with the operator's logo says 100.
  // One currency serves both. The id of this operator is the same key that the operator list calls
  // operator, which is why lookOf takes it here.
  const {mobileNumber, amount, appliedAmount, currency, operator} = preview;
  return (
    <>
      <Image source={Images.modalImages.topupPreview} style={styles.picture} />
      <CustomText style={styles.label}>{i18n('topUp.chargeAppliedAmount')}</CustomText>
      <CustomText number fontWeight="bold" style={styles.amount}>
        {formatAmountWithCurrency(appliedAmount, currency)}
      </CustomText>
      <OperationRow label={i18n('topUp.phoneNumberTitle').trim()}>
        {localizeNumbers(mobileNumber)}
      </OperationRow>
      <OperationRow logo={lookOf(operator.id).logo} label={i18n('topUp.chargeAmountTitle')}>
        {formatAmountWithCurrency(amount, currency)}
      </OperationRow>
    </>
  );
};

/** What is bought, for how much and for whom, before it is paid. */
export const confirmPurchase = (preview: TopUpPreview, onConfirmed: () => void): void =>
  showModal({
    title: `${i18n('topUp.purchaseModalTitle')} ${preview.operator.title}`,
    closeOnBackdropClick: false,
    innerView: () => <PurchaseModal preview={preview} />,
    // onConfirmed is handed to close and not called beside it, so the next step is tied to the
    // closing of this modal. Cancel closes with nothing to follow.
    buttons: sheet => (
      <ActionButtons
        leadsOn
        onPress={() => sheet.close(onConfirmed)}
        other={{title: i18n('general.cancel'), onPress: () => sheet.close()}}
      />
    ),
  });

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', width: 75, height: 75, resizeMode: 'contain'},
  label: {...Typography.text, marginTop: Spacing.cards, textAlign: 'center', color: Colors.textDark2},
  amount: {...Typography.title, marginBottom: Spacing.groups, textAlign: 'center', color: Colors.textDark},
});
