/*
 * Walks through payments, adding a card and typing an amount on a small phone, once per system.
 * The tests drive the `phone` fixture instead of a page: they log in, press and type by visible
 * names, and compare with what the phone shows or the bank has recorded. In between, `expectReach`
 * checks on several screens that nothing to be pressed lies out of reach.
 */
import {HomeMenus} from '../bank/data/configuration';
import {DEMO_CARDS, DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {demoBills} from '../bank/data/demoBills';
import {outsiders} from '../bank/data/outsiders';
import {expect, logIn, test} from './phone/journey';
import type {Phone} from './phone/Phone';
import {latestCode} from './steps';
import {en_us, fa_ir} from './texts';

const {accountInfoScreen, billPaymentScreen, general, paymentScreen, topUp} = en_us;

/**
 * Strictly one after the other, because a name may belong to a screen that only the press before
 * it opens.
 */
const pressAll = async (phone: Phone, names: string[]): Promise<void> => {
  for (const name of names) await phone.press(name);
};

/** On the screen in view, a finger gets at all that is to be pressed. */
const expectReach = (phone: Phone): Promise<void> => expect.poll(() => phone.outOfReach).toEqual([]);

for (const system of ['android', 'ios'] as const)
  test.describe(`on a small phone with ${system}`, () => {
    // Holds for the tests of this block, so each of them gets a small phone of the system in the
    // title.
    test.use({system, isSmall: true});

    test('a card pays for a top-up', async ({phone, ask}) => {
      await logIn(phone);
      await expectReach(phone);
      await phone.press('Top-up');
      await phone.type(topUp.simNumber, '09351112233', 'quick');
      await phone.press('20,000 Rial');
      await expectReach(phone);
      await pressAll(phone, [topUp.purchase, general.confirm]);
      await phone.find(paymentScreen.continue);
      await expectReach(phone);
      await pressAll(phone, [paymentScreen.continue, paymentScreen.getOtpBySms]);
      await phone.find(paymentScreen.secondPasswordOtpSent);
      // The code may be read only after the message that it was sent, awaited above; earlier there
      // might be none, or an old one.
      await phone.type(paymentScreen.pin, await latestCode(ask));
      await phone.type(paymentScreen.cvv2, DEMO_CARDS.cvv2);
      await expectReach(phone);
      // The button names 2,000 more than the 20,000 chosen, and the bank must record this full
      // sum, 22,000.
      await phone.press(`${paymentScreen.pay} 22,000 Rial`);
      await phone.find(topUp.topUpReceiptScreen);
      expect(await ask('payments')).toMatchObject([{amount: 22_000, destination: '09351112233'}]);
    });

    test('a bill is typed, and paid from the second deposit', async ({phone, ask}) => {
      const [{billId, payId}] = demoBills;
      await logIn(phone);
      await phone.press('Pay bills');
      await phone.type(billPaymentScreen.billId, billId);
      await phone.type(billPaymentScreen.payId, payId);
      await expectReach(phone);
      await pressAll(phone, [
        billPaymentScreen.get,
        billPaymentScreen.continueToNextLevel,
        paymentScreen.deposits,
      ]);
      await phone.press(/0104-201-5820147-1/);
      await phone.press(paymentScreen.continue);
      await phone.type(paymentScreen.constraints.secondPassword, DEMO_SECOND_PASSWORD);
      await phone.press(`${paymentScreen.pay} 820,000 Rial`);
      // Polled, as nothing on the screen has been awaited since the press. The top-up test can ask
      // at once because its receipt is already in view.
      await expect.poll(() => ask('payments')).toMatchObject([{source: '0104-201-5820147-1'}]);
    });

    test('a card is added, though the keyboard closes meanwhile', async ({phone}) => {
      const {pan} = outsiders.ali.card;
      await logIn(phone);
      await pressAll(phone, ['Cards', general.more, accountInfoScreen.addCard]);
      // The number is typed in two parts, the first six digits and then the rest in a quick hand.
      // Digits lost or swapped between them would keep the owner's name from appearing.
      await phone.type(accountInfoScreen.panNumber, pan.slice(0, 6));
      await phone.type(accountInfoScreen.panNumber, pan.slice(6), 'quick');
      await phone.press(general.add);
      await expect.poll(() => phone.shown.join()).toContain('Ali Amini');
    });

    test('an amount arrives as it was typed, from right to left', async ({phone}) => {
      // The title is looked up by the entry's name, so the test follows a change of its wording.
      // `find` may return undefined, hence the exclamation mark.
      const {title} = HomeMenus.find(({name}) => name === 'TransferAmountScreen')!;
      await logIn(phone, 'fa_ir');
      await phone.press(title.fa_ir);
      const {amount} = fa_ir.transfer;
      // Keys are added to what the field already holds, so the calls below build on each other and
      // their order matters.
      const expectAmount = async (keys: string, shown: string, hand?: 'quick') => {
        await phone.type(amount, keys, hand);
        await expect.poll(() => phone.read(amount)).toBe(shown);
      };
      await expectAmount('103810220', '103,810,220');
      // Eleven presses for 103,810,220: nine digits and two commas. That is enough even if a comma
      // costs a press of its own.
      await expectAmount('\b'.repeat(11), '');
      await expectAmount('103810220', '103,810,220', 'quick');
      await expectAmount('\b'.repeat(11), '');
      await expectAmount('12', '12');
      // Continues from the 12 above: 12 followed by 50000 gives 1250000, shown as 1,250,000. A
      // cursor misplaced by the regrouping would yield another number.
      await expectAmount('50000', '1,250,000');
    });
  });
