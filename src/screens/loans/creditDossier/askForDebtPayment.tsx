/*
 * Asks in a bottom sheet how much of a credit line's debt to pay, and hands the answer to the
 * payment dialog. The sheet's form holds the typed amount, the choice of the whole debt and the
 * choice of the automatic deposit; submitting turns them into an order, and asks for the debt anew
 * if all of it is to be paid. Without an order the sheet stays open and goes back to the amount
 * field. With one, the payment opens while the sheet remains, so that the customer can return to
 * it until the payment is done.
 */
import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../../components/basics/CustomText';
import {FormSheet} from '../../../components/forms/FormScreen';
import {AmountField} from '../../../components/inputs/AmountField';
import {CustomCheckBox} from '../../../components/inputs/CustomCheckBox';
import {SwitchButton} from '../../../components/inputs/SwitchButton';
import {useForm} from '../../../core/Form';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal} from '../../../core/overlays/show';
import {i18n} from '../../../i18n/i18n';
import type {CreditDossierRecord} from '../../../server/services/creditDossiers';
import {useObservable} from '../../../store/Observable';
import {Colors} from '../../../theme/Colors';
import {Spacing} from '../../../theme/Spacing';
import {Typography} from '../../../theme/Typography';
import {formatAmountWithCurrency} from '../../../util/amounts';
import {localizeNumbers} from '../../../util/digits';
import {payableAmount} from '../../../util/payableAmount';
import {amountFault} from '../amountFault';
import {
  describeRefusal,
  previewDossierPayment,
  type DossierOrder,
  type PreviewedOrder,
} from './dossierPayment';
import {openDossierPayment, type DossierOpener} from './openDossierPayment';
import type {Debt} from './readDossiers';

interface AmountSheetProps {
  dossier: CreditDossierRecord;
  sheet: OpenModal;
  /**
   * `paymentDraft` and `onUnheard` are absent because the sheet supplies them itself.
   */
  opener: Pick<DossierOpener, 'debits' | 'onPaid' | 'onClose'>;
}

const WholeDebt = ({amount, currency}: Debt) => (
  <CustomText number fontWeight="bold" style={styles.debt}>
    {`${i18n('creditDossier.totalPayDebit')}: ${formatAmountWithCurrency(amount, currency)}`}
  </CustomText>
);

/** The debt, if there is one to pay in full. */
const payable = (debt: Debt | undefined) => (debt && debt.amount > 0 ? debt : undefined);

const AmountSheet = ({dossier, sheet, opener}: AmountSheetProps) => {
  const {debits} = opener;
  const {automaticPaymentDepositNumber: automaticDeposit} = dossier;
  // The last one that is known stays on offer, also if it may have changed: "Continue" asks for the present one.
  const {data: known} = useObservable(debits.of(dossier));
  const debt = payable(known);
  // What is paid is what is owed, also if the bank names the currency only there.
  const currency = known?.currency ?? dossier.currency;
  // One object for the life of the sheet, given to each payment opened from it, also after the
  // customer has come back to correct the amount. An object made at each render would be a
  // different one every time.
  const [paymentDraft] = useState({});
  const form = useForm({
    first: {amount: '', isFull: false, isAutomatic: false},
    // The whole debt needs no typed amount: with `isFull` and a debt of 5000 this passes although
    // `amount` is ''. If the debt is gone, `isFull` no longer counts and the text itself has to be
    // payable in this currency.
    check: ({amount, isFull}) => ({
      amount: (isFull && debt) || payableAmount(amount, currency) ? undefined : amountFault(amount),
    }),
    // Gets the preview here if the deposit is already known.
    submit: async ({amount, isFull, isAutomatic}): Promise<PreviewedOrder | undefined> => {
      // `isFull` may still be true after the observed debt has dropped to 0. The amount field is
      // shown then, so the order has to follow the typed amount as well.
      const paysAll = isFull && debt !== undefined;
      // Pay the present debt, not the one that was shown.
      const owed = paysAll ? payable(await debits.askNow(dossier)) : undefined;
      // Nothing is owed any more. This is no error, so it ends in `done` with no order instead of
      // being thrown.
      if (paysAll && !owed) return undefined;
      // If 5000 was shown and 5200 is owed by now, the order says '5200'. `openDossierPayment`
      // later compares this very text with the debt, so it must be the plain `String` of the
      // number.
      const order: DossierOrder = {
        dossier: {...dossier, currency: owed?.currency ?? currency},
        amount: owed ? String(owed.amount) : (payableAmount(amount, currency) ?? ''),
        isFull: paysAll,
        automaticDeposit: isAutomatic ? automaticDeposit : undefined,
      };
      // Without the automatic deposit `constraints` stays undefined here, and `openDossierPayment`
      // gives the dialog its own way to fetch them.
      return {...order, constraints: isAutomatic ? await previewDossierPayment(order) : undefined};
    },
    // No other deposit has been chosen at this point, so a refusal can only concern the automatic
    // one.
    texts: error => describeRefusal(error, automaticDeposit),
    done: order => {
      // The answer may come after the customer has dismissed the sheet; no payment may open then.
      if (sheet.isClosing()) return;
      if (order)
        return openDossierPayment(order, {
          ...opener,
          paymentDraft,
          // The question stays below, for whoever comes back to correct the amount.
          onPaid: receipt => {
            // This handler stands after `...opener` and so replaces the opener's `onPaid`. It has
            // to call that one itself, or the receipt would get lost.
            sheet.close();
            opener.onPaid(receipt);
          },
          onUnheard: () => sheet.close(),
        });
      // The debt was paid meanwhile: show the field for an amount instead.
      form.set('isFull', false);
      const nothing = formatAmountWithCurrency(0, currency);
      sheet.tell({message: `${i18n('creditDossier.debitAmount')}: ${nothing}`, isUnknown: false});
    },
    sheet,
  });
  const {isFull} = form.state.values;
  // Sets both values together, so that they can't contradict each other. Switching empties the
  // amount: '300' typed for a part is gone after a visit to the whole debt. Typing turns `isFull`
  // off, which matters if the debt vanished while the whole was chosen: a debt that reappears then
  // doesn't replace the field under the customer's hands.
  const choose = (amount: string, all: boolean) => {
    form.set('amount', amount);
    form.set('isFull', all);
  };
  // The order counts: index 0 is a part and index 1 the whole, as `activeTab` and `onValueChange`
  // below take it.
  const modes = [i18n('creditDossier.partialPayDebitAmount'), i18n('creditDossier.totalPayDebitAmount')];
  return (
    <FormSheet
      leadsOn
      form={form}
      help={`${i18n('creditDossier.creditDossier')}: ${dossier.dossierNumber}`}
      button={i18n('general.continue')}
    >
      {debt && (
        <View style={styles.modes}>
          <SwitchButton
            switchWidth={240}
            buttonTextList={modes}
            activeTab={isFull ? 1 : 0}
            onValueChange={index => choose('', index === 1)}
          />
        </View>
      )}
      {isFull && debt ? (
        <WholeDebt currency={currency} {...debt} />
      ) : (
        <AmountField
          {...form.field('amount')}
          onChangeText={text => choose(text, false)}
          currency={currency}
          placeholder={i18n('creditDossier.amount')}
          required
        />
      )}
      {automaticDeposit && (
        <View style={styles.automatic}>
          <CustomCheckBox
            title={i18n('creditDossier.payWithAutoDeposit')}
            onChangeCheckBoxValue={isOn => form.set('isAutomatic', isOn)}
          />
          <CustomText number style={styles.deposit}>
            {localizeNumbers(automaticDeposit)}
          </CustomText>
        </View>
      )}
    </FormSheet>
  );
};

/** Asks how much of the debt to pay now, and pays it. */
export const askForDebtPayment = (dossier: CreditDossierRecord, opener: AmountSheetProps['opener']): void =>
  showModal({
    title: i18n('creditDossier.pay'),
    bottomSheet: true,
    innerView: sheet => <AmountSheet {...{dossier, sheet, opener}} />,
  });

const styles = StyleSheet.create({
  modes: {alignItems: 'center', marginBottom: Spacing.cards},
  debt: {...Typography.choice, marginVertical: Spacing.groups, textAlign: 'center', color: Colors.textDark},
  automatic: {marginTop: Spacing.cards, borderTopWidth: 1, borderTopColor: Colors.lightDivider},
  /** Below the text of the check box. */
  deposit: {...Typography.row, paddingStart: 25, color: Colors.textDark2},
});
