/*
 * Opens a session and then offers buttons that start payments in the sandbox bank. The payments
 * differ in when the transfer preview is loaded: before the sheet opens, inside the payment step,
 * or once a deposit is chosen. In each case `show` puts the settings into a new modal, and the
 * modal's callbacks call `TransferUtils`. The preview needs a source, so it can come no earlier
 * than the moment the source is known.
 */
import {useEffect, useState} from 'react';
import {View} from 'react-native';
import {ActionButtons} from '../../src/components/basics/ActionButtons';
import {PaymentModal} from '../../src/components/payment/PaymentModal';
import type {PaymentModalProps} from '../../src/components/payment/props';
import {BaseScreen} from '../../src/core/BaseScreen';
import {getTransferMessage} from '../../src/domain/transfers/failures';
import {isToOwnTransfer} from '../../src/domain/transfers/rules';
import {TransferUtils} from '../../src/domain/transfers/TransferUtils';
import {TRANSFERS, type TransferType} from '../../src/domain/transfers/types';
import {openSession} from './openSession';

interface Transfer {
  transferType: TransferType;
  source: string;
  destination: string;
  amount: number;
}

/** The sandbox bank's customers and their money. */
const SARAS_SALARY = '0104-201-5820147-1';
const PARISAS_SAVINGS = '0104-310-9100369-1';
const COMPANY = '0104-102-7004410-1';
const COMPANYS_RESERVE = '0104-201-7004410-2';
const ALIS_IBAN = 'IR200170000000000123456789';

/**
 * Fixes the type to deposit-to-deposit; another type has to be set after spreading the result.
 */
const fromDeposit = (source: string, destination: string, amount: number): Transfer => ({
  transferType: 'depositToDeposit',
  source,
  destination,
  amount,
});

/**
 * The keys serve as button titles and as React keys. 'To IBAN' puts its `transferType` after the
 * spread, so it replaces the 'depositToDeposit' from the helper.
 */
const TRANSFERS_TO_MAKE: Record<string, Transfer> = {
  'To deposit': fromDeposit(SARAS_SALARY, PARISAS_SAVINGS, 1_250_000),
  'Much to deposit': fromDeposit(SARAS_SALARY, PARISAS_SAVINGS, 120_000_000),
  'With payment id': fromDeposit(SARAS_SALARY, COMPANYS_RESERVE, 2_000_000),
  'To IBAN': {...fromDeposit(SARAS_SALARY, ALIS_IBAN, 3_000_000), transferType: 'depositToIbanAch'},
  'By token': fromDeposit(COMPANY, PARISAS_SAVINGS, 5_000_000),
};

/** Previews the transfer before the sheet opens, as its source is known already. */
const prepare = async (transfer: Transfer): Promise<PaymentModalProps> => {
  const {transferType, source, destination, amount} = transfer;
  // The preview's `destination` is renamed to `owner` because the transfer's own `destination` is
  // already in scope. The reasons are taken out as the sheet expects them under another name; the
  // rest is passed on as it came.
  const {reasons, destination: owner, ...preview} = await TransferUtils.loadTransferPreview(transfer);
  // Taken off the object, so `send` calls them without `this`; both have to work that way.
  const {doTransfer, doTransferWithDigitalSignature} = TransferUtils;
  // A preview without constraints also takes the plain transfer.
  const send = preview.constraints?.includes('digitalSignature')
    ? doTransferWithDigitalSignature
    : doTransfer;
  // The preview is spread first, so the fields below win where a name occurs in both.
  return {
    ...preview,
    paymentDraft: {},
    isTransfer: true,
    sourceType: 'DEPOSIT',
    source: {depositNumber: source},
    amount,
    transactionType: transferType,
    toOwnTransfer: isToOwnTransfer('DEPOSIT', TRANSFERS[transferType].destinationType, destination),
    destination,
    destinationName: owner?.fullName,
    transferReasons: reasons,
    showSourceComment: true,
    showDestinationComment: true,
    texts: error => getTransferMessage(error, transferType),
    // Adds the owner's name and the sheet's payment details to the original transfer. A failure
    // rejects this promise and so reaches the caller, which has `texts` for turning an error into
    // a message.
    onDoPayment: async paymentInfo => {
      await send({...transfer, destinationOwnerFullName: owner?.fullName, paymentInfo});
    },
  };
};

/** The customer chooses a card or a deposit in the sheet. */
const fromAnywhere: PaymentModalProps = {
  paymentDraft: {},
  transactionType: undefined,
  amount: 1_250_000,
  currency: 'IRR',
  processType: 'TRANSFER_REQUEST',
  processDetailType: 'DEPOSIT_NUMBER',
  processDetailValue: PARISAS_SAVINGS,
  // The source is known only now, so the preview is loaded here and must come before the transfer:
  // its reference code is placed after the spread and replaces any code in `paymentInfo`.
  onDoPayment: async paymentInfo => {
    // Decides the type and the source together: a card pays with its `pan` as 'cardToDeposit',
    // anything else with its deposit number.
    const isCard = paymentInfo.paymentSource === 'CARD';
    const transfer: Transfer = {
      transferType: isCard ? 'cardToDeposit' : 'depositToDeposit',
      source: isCard ? paymentInfo.pan : paymentInfo.depositNumber,
      destination: PARISAS_SAVINGS,
      amount: 1_250_000,
    };
    const {twoPhaseReferenceCode} = await TransferUtils.loadTransferPreview(transfer);
    await TransferUtils.doTransfer({...transfer, paymentInfo: {...paymentInfo, twoPhaseReferenceCode}});
  },
};

/** What the bank demands is known only when the customer has chosen what pays. */
const afterPreview: PaymentModalProps = {
  paymentDraft: {},
  transactionType: undefined,
  sourceType: 'DEPOSIT',
  amount: 5_000_000,
  currency: 'IRR',
  // Ignores the first argument and previews with the chosen deposit, or with an empty source when
  // there is none. Only the three returned fields leave this function. The 5,000,000 must match
  // `amount` above and the transfer in `onDoPayment`.
  beforeContinuePromiseCall: async (_, deposit) => {
    const transfer = fromDeposit(deposit?.depositNumber ?? '', PARISAS_SAVINGS, 5_000_000);
    const preview = await TransferUtils.loadTransferPreview(transfer);
    const {constraints, otpChallengeValues, twoPhaseReferenceCode} = preview;
    return {constraints, otpChallengeValues, twoPhaseReferenceCode};
  },
  onDoPayment: async paymentInfo => {
    // Narrows the type so that `depositNumber` can be read; with another source the promise
    // resolves without a transfer.
    if (paymentInfo.paymentSource !== 'DEPOSIT') return;
    const transfer = fromDeposit(paymentInfo.depositNumber, PARISAS_SAVINGS, 5_000_000);
    await TransferUtils.doTransfer({...transfer, paymentInfo});
  },
};

/**
 * Each call makes a new modal. The constant settings keep one `paymentDraft` object for all
 * openings, while `prepare` makes a new one each time.
 */
const show = (payment: PaymentModalProps): void => new PaymentModal(payment).show();

const Payments = () => {
  const [isReady, setReady] = useState(false);
  // `void` makes the effect return undefined, since React would take a returned value for a
  // cleanup function. Until the session is open nothing is drawn, so no payment can start before
  // it.
  useEffect(() => void openSession().then(() => setReady(true)), []);
  if (!isReady) return null;
  return (
    <View style={{padding: 15}}>
      <ActionButtons title="From anywhere" onPress={() => show(fromAnywhere)} />
      <ActionButtons title="From a deposit" onPress={() => show({...fromAnywhere, sourceType: 'DEPOSIT'})} />
      {Object.entries(TRANSFERS_TO_MAKE).map(([title, transfer]) => (
        <ActionButtons key={title} title={title} onPress={async () => show(await prepare(transfer))} />
      ))}
      <ActionButtons title="After a preview" onPress={() => show(afterPreview)} />
    </View>
  );
};

/** Opens the payment sheet in its kinds. The address names who pays: "#en/payment/sara/password". */
export class PaymentScreen extends BaseScreen {
  override render() {
    return <Payments />;
  }
}
