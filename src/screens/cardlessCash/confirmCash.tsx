import {Image, StyleSheet} from 'react-native';
import {ActionButtons} from '../../components/basics/ActionButtons';
import {OperationRow} from '../../components/basics/OperationRow';
import {Warning} from '../../components/basics/Warning';
import {carryOut} from '../../core/carryOut';
import {showModal} from '../../core/overlays/show';
import {seenIn} from '../../core/seenIn';
import {warningAbout} from '../../domain/payment/doubts';
import {i18n} from '../../i18n/i18n';
import type {CardlessCashInfo} from '../../server/services/cardlessCash';
import {Images} from '../../theme/Images';
import {Spacing} from '../../theme/Spacing';
import {formatAmountWithCurrency} from '../../util/amounts';
import {convertNumbersToEnglish, localizeNumbers} from '../../util/digits';
import {payableAmount} from '../../util/payableAmount';
import type {CashRequest} from './cashRequest';
import {orderCash, paymentOf} from './orderCash';

export interface CashOutcomes {
  onOrdered: (order: CardlessCashInfo) => void;
  /** Called when it is unknown whether the cash was ordered: the list of orders may show it. */
  onUnheard: () => void;
}

interface RequestPreviewProps extends CashRequest {
  currency: string;
  /** An equal order may have been placed. */
  warning?: string;
}

const RequestPreview = (request: RequestPreviewProps) => {
  const {title, amount, currency, depositNumber, mobileNumber, isForOther, warning} = request;
  return (
    <>
      <Image source={Images.modalImages.sendReceipt} resizeMode="contain" style={styles.picture} />
      <OperationRow label={i18n('cardlessCash.title')}>{localizeNumbers(title)}</OperationRow>
      {isForOther && (
        <OperationRow label={i18n('cardlessCash.receiverMobileNumber')}>
          {localizeNumbers(mobileNumber)}
        </OperationRow>
      )}
      <OperationRow label={i18n('cardlessCash.amount')}>
        {formatAmountWithCurrency(amount, currency)}
      </OperationRow>
      <OperationRow label={i18n('billPaymentScreen.fromDeposit')}>
        {localizeNumbers(depositNumber)}
      </OperationRow>
      {warning && <Warning>{warning}</Warning>}
    </>
  );
};

/** Shows once more what will be ordered, and orders it. */
export const confirmCash = (
  typed: CashRequest,
  currency: string,
  {onOrdered, onUnheard}: CashOutcomes,
): void => {
  const request = {
    ...typed,
    title: convertNumbersToEnglish(typed.title),
    amount: payableAmount(typed.amount, currency) ?? '',
  };
  const warning = warningAbout(paymentOf(request));
  showModal({
    title: i18n('cardlessCash.confirmRegister'),
    closeOnBackdropClick: false,
    innerView: () => <RequestPreview {...request} {...{currency, warning}} />,
    buttons: sheet => (
      <ActionButtons
        onPress={() =>
          carryOut(() => orderCash(request), {
            place: sheet,
            name: i18n('cardlessCash.registerNewRequest'),
            about: 'cardlessCash',
            // The code for the customer's own order comes only in this answer, so if it is lost, another text explains
            // what to do.
            texts: request.isForOther ? seenIn('cashOrders') : 'exceptions.ownCash',
            done: ordered => sheet.close(() => onOrdered(ordered)),
            // After an unknown outcome, close the sheet: another press could order the cash again.
            unanswered: () => sheet.close(onUnheard),
          })
        }
        other={{title: i18n('general.cancel'), onPress: () => sheet.close()}}
      />
    ),
  });
};

const styles = StyleSheet.create({
  picture: {alignSelf: 'center', width: 100, height: 100, marginBottom: Spacing.groups},
});
