/** @jest-environment node */
import {codeIn, connect, logIn, Services} from '../testing/connect';

import type {Bank} from '../Bank';
import {printedExpiry} from '../cardExpiry';
import {DEMO_CARDS, DEMO_SECOND_PASSWORD} from '../data/customers/DemoCustomer';
import {SALARY} from '../data/customers/sara';
import {loan} from '../data/loans';
import {watchMoney} from '../testing/watchMoney';
import {billNumbers} from './billNumbers';
import {describeLoan, payBack} from './instalments';

const LOAN = '10430058201472';
const DOSSIER = '5820147001';
const constraints = {secondPassword: DEMO_SECOND_PASSWORD};
const fromDeposit = {paymentSource: 'DEPOSIT', depositNumber: SALARY, constraints} as const;

const saras = (bank: Bank) => bank.customers.find('sara')!;
/**
 * Reads the number and expiry of the first card from the connected bank and joins them with the
 * demo secrets, in the shape that most card payments here take.
 */
const secretsOf = (bank: Bank) => {
  const {pan, expires} = saras(bank).cards[0]!;
  return {pan, ...DEMO_CARDS, expirationDate: printedExpiry(expires)};
};

/**
 * Unset until `beforeEach` has run, so helpers that need the bank can only be called inside a
 * test.
 */
let bank: Bank;
beforeEach(async () => {
  bank = await connect();
  await logIn('sara');
});

/**
 * The bill id is 12345678, 001 and 1, then the check digit 8. The pay id begins with 384, the
 * amount in thousands, from which `readBill` gets 384,000 back.
 */
const water = billNumbers(12345678, 1, '1', 384_000);
const fine = billNumbers(87654321, 5, '9', 1_200_000);

test('bills are paid once each, and every one has its own outcome', async () => {
  const {data: known} = await Services.billPreview({...water, totalAmount: 0});
  expect(known).toMatchObject({type: 'WATER', amount: 384_000, isPaid: false, currency: 'IRR'});
  const changes = watchMoney(bank.ledger);
  // The batch payment takes the expiry under another name than the other card payments, hence the
  // renaming.
  const {expirationDate: expDate, ...card} = secretsOf(bank);
  await Services.batchBillPayment({paymentSource: 'CARD', card: {...card, expDate}, billList: [water]});
  // The water bill was paid by card just before, so it must fail here without holding up the fine
  // beside it.
  const {data} = await Services.batchBillPayment({...fromDeposit, billList: [fine, water]});

  expect(data.billsPaymentInfo.map(({success, problem}) => [success, problem])).toEqual([
    [true, undefined],
    [false, 'isPaidBill'],
  ]);
  // 384,000 for water by card and 1,200,000 for the fine from the deposit. Both come out of the
  // same account, and the refused second payment adds nothing.
  expect(changes()).toEqual({[SALARY]: -1_584_000, outside: 1_584_000});
  await expect(Services.billPreview({...water, totalAmount: 0})).resolves.toMatchObject({
    data: {isPaid: true},
  });
});

// In the first case the id no longer ends in its check digit. In the second the pay id is well
// formed, but its last digit was calculated together with the id of the other bill.
test.each([
  [
    'a bill id with a wrong digit',
    {...water, billId: String(Number(water.billId) + 1)},
    'IllegalBillIdException',
  ],
  ['the pay id of another bill', {...water, payId: fine.payId}, 'IllegalPayIdException'],
])('%s is refused', async (_name, bill, key) => {
  await expect(Services.billPreview({...bill, totalAmount: 0})).rejects.toThrow(key);
});

test('phones get credit, and the same request once more is the same purchase', async () => {
  const credit = {mobileNumber: '09121530274', amount: 50_000};
  const {data: preview} = await Services.topUpPreview(credit);
  const changes = watchMoney(bank.ledger);
  const payment = {...fromDeposit, phoneNumber: credit.mobileNumber, amount: '50000'};
  // Sent one after the other with identical content, as an app does that has lost the first
  // answer.
  const answers = [await Services.topUpPayment(payment), await Services.topUpPayment(payment)];

  // One distinct reference number means that both answers tell of the same purchase. The account
  // below is charged 55,000 once, the amount from the preview and not the 50,000 of credit.
  expect(new Set(answers.map(({data}) => data.referenceNumber)).size).toBe(1);
  expect(preview.appliedAmount).toBe(55_000);
  expect(changes()).toEqual({[SALARY]: -55_000, outside: 55_000});
});

test('other organisations get what their form says, a fine only once; the PIN may come by SMS', async () => {
  const payFine = async () => {
    const wanted = {paymentServiceId: 23, inputParameters: {1: '4482'}};
    const {data} = await Services.getPaymentPreview(wanted);
    expect(data).toMatchObject({amount: 900_000, foreignTitle: 'Traffic fine'});
    // The title from the preview becomes the purpose of the SMS code. Purpose and amount must
    // match the payment, as the code is valid for nothing else.
    const {title: processDetailValue, amount} = data;
    const secrets = secretsOf(bank);
    await Services.requestOtp({
      pan: secrets.pan,
      amount,
      processDetailType: 'TEXT',
      processDetailValue,
    });
    // `pin` comes after the spread, so the code from the SMS replaces any PIN among the demo
    // secrets. It can be read only after `requestOtp` has sent it.
    const card = {...secrets, pin: codeIn(bank)};
    return Services.paymentServicesPayment({paymentSource: 'CARD', ...wanted, ...card});
  };
  const changes = watchMoney(bank.ledger);
  await payFine();
  // Goes through the preview and a new code again; the error may come from any of these calls.
  // What matters is that the money below has moved once.
  await expect(payFine()).rejects.toThrow('duplicate_entity_error');
  expect(changes()).toEqual({[SALARY]: -900_000, outside: 900_000});
});

test('a loan shrinks by what is paid for it, by card or from a deposit, and never below nothing', async () => {
  const owed = async () => {
    const {data} = await Services.loanDetails({loanNumber: LOAN, offset: 0, length: 10});
    return Number(data.unpaid?.totalAmount);
  };
  const before = await owed();
  // Paid twice, first by card with the reference code from the preview, then from the deposit with
  // the second password. Together that makes the 2,000,000 expected below.
  const payment = {loanNumber: LOAN, amount: '1000000'};
  const {data: preview} = await Services.loanCardPreview(payment);
  await Services.loanCardPay({
    ...payment,
    ...secretsOf(bank),
    ...{twoPhaseReferenceCode: preview.twoPhaseReferenceCode},
  });
  await Services.loanDepositPreview(payment);
  await Services.loanDepositPay({...payment, depositNumber: SALARY, constraints});

  const after = await owed();
  expect(before - after).toBe(2_000_000);
  // One more than all that is unpaid. `mostPayable` goes beyond the unpaid amount only when the
  // penalties exceed the discount of 4%, so this test needs a loan without long delays.
  await expect(Services.loanDepositPreview({loanNumber: LOAN, amount: after + 1})).rejects.toThrow(
    'AmountConstrainViolationException',
  );
});

test('a loan is paid off with the amount that the bank names for it', () => {
  const overdue = loan('1043', 'MORABE', [800_000_000, 24], [24, 9]);
  // The named amount includes penalty and discount, so it differs from the plain remainder.
  // `payBack` recognises it by equality and then books the whole remainder, which brings the
  // unpaid part to exactly 0. Both calls work out the amount for the current time, and it changes
  // only as days of delay are added.
  payBack(overdue, Number(describeLoan(overdue).payAmountForFreeCreditFile));
  expect([overdue.status, describeLoan(overdue).unpaid]).toEqual(['FREE', {totalAmount: 0, count: 0}]);
});

test('the debt of a credit line is paid in part, then wholly', async () => {
  const debt = async () => (await Services.getDebitDossier({dossierNumber: DOSSIER})).data.amount;
  // For a full settlement no amount is sent to the payment itself; the flag alone asks for the
  // whole debt.
  const pay = async (amount: number, payFullSettlement: boolean) => {
    await Services.creditDossierPayBillPreview({amount, currency: 'IRR'});
    await Services.creditDossierPayBill({
      dossierNumber: DOSSIER,
      ...(payFullSettlement ? {} : {payAmount: amount}),
      depositNumber: SALARY,
      payFullSettlement,
      payFromAutomaticDeposit: false,
      constraints,
    });
  };
  const before = await debt();
  // The debt has to be more than 3,000,000 at the start: `debtOf` never goes below 0, and the
  // second payment needs something left to settle.
  await pay(3_000_000, false);
  expect(await debt()).toBe(before - 3_000_000);
  await pay(before - 3_000_000, true);
  expect(await debt()).toBe(0);
});
