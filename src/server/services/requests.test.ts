import {GlobalStore} from '../../store/GlobalStore';
import {errorRecordOf} from '../ServiceError';
import {Services} from '../Services';
import {SessionManager} from '../SessionManager';
import {fakeServer, refuse} from '../testing/fakeServer';

jest.mock('../../platform/http');

beforeEach(() => {
  GlobalStore.reset();
  GlobalStore.set({key: 'defaultLocale', value: 'en_us'});
  SessionManager.setSession('id=1');
});

const card = {pan: '6037', pin: '12', cvv2: '34', expirationDate: '0512'};
const receiver = {personalityType: 'ACTUAL', name: 'Sara', nationalId: '0012'} as const;
const cheque = {
  sayadId: '1234',
  amount: '5000',
  dueDate: '2026-03-20',
  sourceIban: 'IR1',
  receivers: [receiver],
  description: 'rent',
  reasonCode: '7',
};
const statement = {depositNumber: '1', offset: 0};
const bills = {billList: [{billId: 12, payId: '0034'}], phone: '0912'};
const secondFactors = {constraints: {ticket: '55'}, otpChallengeValues: {first: '9'}};
const giftCard = {chargeAmount: 5, currency: 'IRR', imageId: 1, color: 'ffffff', receiverMobile: '0912'};

test.each<[string, () => Promise<unknown>, string, object]>([
  [
    'a statement of half a period',
    () =>
      Services.getTransactionsList({
        ...statement,
        filterTransactionAction: 'ALL',
        fromDate: 1,
        fromAmount: '',
      }),
    'deposit/transactions',
    {depositNumber: '1', length: 20, offset: 0},
  ],
  [
    'a summary of a statement',
    () =>
      Services.getTransactionsSummaryList({
        ...statement,
        length: 5,
        fromAmount: '10',
        fromDate: 1,
        toDate: 2,
      }),
    'deposit/transactions/summary',
    {depositNumber: '1', fromDate: 1, toDate: 2},
  ],
  [
    'a statement as a file',
    () =>
      Services.generateTransactionsPDF({
        ...statement,
        filterTransactionAction: 'DEBIT',
        calendar: 'jalali',
      }),
    'deposit/transactions/pdf',
    {depositNumber: '1', action: 'DEBIT', length: 100, offset: 0, calendar: 'jalali'},
  ],
  [
    'the removal of a saved card',
    () => Services.removeCardFavorite({id: 12}),
    'card/favorite/v2/remove',
    {id: '12'},
  ],
  [
    'a revocation, the year first',
    () => Services.revokeCard({pan: '6037', pin: '12', expireYear: '05', expireMonth: '12'}),
    'card/revoke',
    {pan: '6037', pin: '12', expirationDate: '0512'},
  ],
  [
    'a revocation without the month',
    () => Services.revokeCard({pan: '6037', pin: '12', expireYear: '05'}),
    'card/revoke',
    {pan: '6037', pin: '12'},
  ],
  ['the contact book', () => Services.getContacts({length: '1000000'}), 'contact/list', {length: 1_000_000}],
  [
    'the preview of a transfer',
    () =>
      Services.getTransferPreview({
        transferType: 'depositToIbanRtgs',
        source: '0100',
        amount: 5000,
        destination: 'IR1',
      }),
    'transfers/depositToIban/rtgs/preview',
    {depositNumber: '0100', amount: '5000', destinationIbanNumber: 'IR1'},
  ],
  [
    'a payment of bills by card',
    () => {
      const payment = {...bills, ...secondFactors, paymentSource: 'CARD' as const, card, depositNumber: '1'};
      return Services.batchBillPayment(payment);
    },
    'payments/bill/card/pay',
    {
      mobileNumber: '0912',
      pan: '6037',
      pin: '12',
      cvv2: '34',
      expirationDate: null,
      billsInfo: [{payId: '0034', billId: '12'}],
    },
  ],
  [
    'a payment of bills from a deposit',
    () => {
      const payment = {
        ...bills,
        ...secondFactors,
        paymentSource: 'DEPOSIT' as const,
        card,
        depositNumber: '1',
      };
      return Services.batchBillPayment(payment);
    },
    'payments/bill/deposit/pay',
    {
      mobileNumber: '0912',
      depositNumber: '1',
      billsInfo: [{payId: '0034', billId: '12'}],
      ...secondFactors,
    },
  ],
  [
    'a top-up by card',
    () =>
      Services.topUpPayment({
        paymentSource: 'CARD',
        PAN: '6037',
        PIN: '12',
        CVV2: '34',
        expDate: '0512',
        phoneNumber: '0912',
        amount: 5,
      }),
    'payments/topup/card/pay',
    {...card, mobileNumber: '0912', amount: 5},
  ],
  [
    'a top-up from a deposit',
    () =>
      Services.topUpPayment({paymentSource: 'DEPOSIT', depositNumber: '1', phoneNumber: '0912', amount: 5}),
    'payments/topup/deposit/pay',
    {depositNumber: '1', mobileNumber: '0912', amount: 5},
  ],
  [
    'a payment service by card',
    () => {
      const payment = {...card, paymentSource: 'CARD' as const, paymentServiceId: 3, amount: 5};
      return Services.paymentServicesPayment(payment);
    },
    'payments/thirdParty/payment',
    {paymentServiceId: 3, ...card},
  ],
  [
    'a payment service from a deposit',
    () =>
      Services.paymentServicesPayment({paymentSource: 'DEPOSIT', paymentServiceId: 3, depositNumber: '1'}),
    'payments/thirdParty/depositPayment',
    {paymentServiceId: 3, depositNumber: '1'},
  ],
  [
    'the block of a cheque',
    () => Services.blockCheque({depositNumber: '1', sheetSerialNumbers: '77', blockedReason: 'LOSS'}),
    'cheque/sheets/block',
    {depositNumber: '1', sheetSerialNumbers: ['77'], blockedReason: 'LOSS'},
  ],
  [
    'the inquiry of a cheque',
    () => Services.getChequeInquiry({inquiryType: 'inquiryChequeTransfer', sayadId: '1234'}),
    'digitalCheque/inquiryChequeTransfer',
    {sayadId: '1234'},
  ],
  [
    'a new cheque',
    () => Services.issueChequeRequest(cheque),
    'digitalCheque/issueCheque',
    {
      sayadId: '1234',
      amount: 5000,
      dueDate: '2026-03-20T00:00:00.000Z',
      destinationIban: 'IR1',
      receivers: [receiver],
      description: 'rent',
      reasonCode: '7',
    },
  ],
  [
    'a cheque that two agents pass on',
    () =>
      Services.transferChequeRequest({
        sayadId: '1234',
        reasonCode: '7',
        receivers: [receiver],
        signers: [{signerId: '1'}, {signerId: '2'}],
      }),
    'digitalCheque/transferCheque',
    {reasonCode: '7', sayadId: '1234', receivers: [receiver], signers: ['1', '2']},
  ],
  [
    'a rejected cheque without agents',
    () => Services.rejectCheque({sayadId: '1234', signers: []}),
    'digitalCheque/rejectChequeTransfer',
    {sayadId: '1234'},
  ],
  [
    'the way back in a form before login',
    () => Services.backToPreviousTaskBeforeLogin({id: '5'}),
    'bpms/public/backToPreviousTask',
    {id: '5'},
  ],
  [
    'a page of the kartable',
    () => Services.getKartabls({offset: 20}),
    'kartabl/list',
    {length: 10, offset: 20},
  ],
  [
    'a page of the kartable of another length',
    () => Services.getKartabls({length: 5}),
    'kartabl/list',
    {length: 5},
  ],
  [
    'the denial of a request',
    () => Services.denyKartabl({kartablId: 4, note: 'no'}),
    'kartabl/approve/do',
    {kartablId: 4, note: 'no', action: 'DENY'},
  ],
  [
    'a gift card from a deposit',
    () => Services.issueNewVirtualGiftCard({...giftCard, url: 'DEPOSIT', depositNumber: '1'}),
    'giftCard/issueNewCard/payByDeposit',
    {...giftCard, depositNumber: '1'},
  ],
  [
    'a gift card by card',
    () => Services.issueNewVirtualGiftCard({...giftCard, ...card, url: 'CARD'}),
    'giftCard/issueNewCard/payByCard',
    {...giftCard, ...card},
  ],
])('posts %s', async (_name, call, path, body) => {
  const requests = fakeServer(() => ({}));
  // What the answer says is of no interest here.
  await call().catch(() => undefined);
  expect(
    requests.map(request => [request.method, request.url, JSON.parse(request.body!) as unknown]),
  ).toEqual([['POST', path, body]]);
});

test.each<[string, () => Promise<unknown>, string]>([
  [
    'the reasons of an instant transfer',
    () => Services.transferReasons({transferType: 'depositToIbanPol'}),
    'transfers/depositToIban/ach/reasons',
  ],
  [
    'the reasons of any other transfer',
    () => Services.transferReasons({}),
    'transfers/depositToIban/rtgs/reasons',
  ],
  [
    'what the bank demands for a list of bills',
    () => Services.getBillConstraints('۱٬۵۰۰٫۷۵'),
    'payments/bill/constraints?totalAmount=1500',
  ],
  [
    'the sheets of a cheque book in one state',
    () => Services.getChequeBookSheets({depositNumber: '1', serialNumber: '2', statuses: 'USED', length: 25}),
    'cheque/sheets/list?depositNumber=1&serialNumber=2&statuses=USED&length=25',
  ],
  [
    'cash for the customer',
    () =>
      Services.registerCardlessCash({
        title: 'a',
        depositNumber: '1',
        amount: '5',
        requestForOwner: true,
        mobileNumber: '0912',
      }),
    'cardlessCash/registerCardlessCash?title=a&depositNumber=1&amount=5&requestForOwner=true&receiverMobileNumber=0000000000',
  ],
  ['a map that the device does not have yet', () => Services.getMapBranchList({hash: null}), 'map/branch'],
])('gets %s', async (_name, call, url) => {
  const requests = fakeServer(() => ({}));
  await call();
  expect(requests.map(request => [request.method, request.url])).toEqual([['GET', url]]);
});

test('asks for as many receipts as the configuration says', async () => {
  const requests = fakeServer(() => ({}));
  await Services.getReceiptList({offset: 0});
  GlobalStore.set({key: 'lengthServiceList', value: 15});
  await Services.getReceiptList({offset: 15});
  expect(requests.map(({body}) => JSON.parse(body!) as unknown)).toEqual([
    {offset: 0, showDetails: false},
    {length: 15, offset: 15, showDetails: false},
  ]);
});

test.each([
  ['5,000,000', 5_000_000],
  ['۵٬۰۰۰٬۰۰۰', 5_000_000],
  ['5000', 5000],
  ['5,00', undefined],
  ['5000.5', undefined],
  ['5 million', undefined],
  ['', undefined],
  ['90071992547409920', undefined],
])('a cheque over "%s" is issued over %p', async (amount, expected) => {
  const requests = fakeServer(() => ({}));
  const outcome = await Services.issueChequeRequest({...cheque, amount}).then(() => 'issued', errorRecordOf);
  expect(requests.map(({body}) => (JSON.parse(body!) as {amount: number}).amount)).toEqual(
    expected === undefined ? [] : [expected],
  );
  if (expected === undefined) expect(outcome).toMatchObject({key: 'invalid_amount_error'});
});

test('a cheque is issued when the bank accepts it without a word', async () => {
  fakeServer(() => ({body: ''}));
  await expect(Services.issueChequeRequest(cheque)).resolves.toMatchObject({status: 200});
});

test.each([
  ['the blocking of a card', () => Services.revokeCard({pan: '6037', pin: '12'})],
  [
    'the new second password of a card',
    () => Services.changeCardSecondPassword({pan: '6037', pin: '12', newPin: '34'}),
  ],
  [
    'the answer to a request for a signature',
    () => Services.confirmDigitalSignature({transactionId: '1', signature: 'x', status: 'ACCEPTED'}),
  ],
])('%s, which needs no login, is not lost with an expired session', async (_name, act) => {
  const requests = fakeServer(({url, headers}) => {
    if (url.endsWith('login/session')) return {headers: {'set-cookie': ['id=2']}};
    return headers.Cookie === 'id=1' ? refuse('session_expire_error') : {};
  });
  await act();
  expect(requests.map(({headers}) => headers.Cookie)).toEqual(['id=1', undefined, 'id=2']);
});

test.each([
  ['the terms', () => Services.agreement(), '<p>Terms</p>', true],
  ['a statement', () => Services.generateTransactionsPDF(statement), 'JVBERi0xLjQ=', true],
  ['a page in place of a statement', () => Services.generateTransactionsPDF(statement), '<html>', false],
])('%s may come with or without quotes', async (_name, ask, body, isAnswer) => {
  for (const sent of [body, JSON.stringify(body)]) {
    fakeServer(() => ({body: sent}));
    await expect(
      ask()
        .then(({data}) => data)
        .catch(() => 'failed'),
    ).resolves.toBe(isAnswer ? body : 'failed');
  }
});

test.each(['null', ''])('no saved cards may come as "%s"', async body => {
  fakeServer(() => ({body}));
  await expect(Services.cardFavoriteList({pans: []})).resolves.toMatchObject({data: []});
});
