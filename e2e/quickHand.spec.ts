/*
 * Plays a customer who knows the way and presses each button a moment after it appears, up to the
 * last question of a transfer, a bill and an order of cash. `beforeEach` opens the app, holds the
 * page's clock and builds `press` and `paste` for that page, so time moves on by set amounts. A
 * button that ignores its single press leaves the next element missing, and the test fails there.
 */
import type {Locator} from '@playwright/test';
import {SALARY} from '../bank/data/customers/sara';
import {demoBills} from '../bank/data/demoBills';
import {outsiders} from '../bank/data/outsiders';
import {test} from './fixtures';
import {button, centerOf, comesIntoView, holdClock, written} from './steps';
import {en_us, fa_ir} from './texts';
import {mainButton, transferEntry} from './transferSteps';

const IN_WORDS = {
  fa_ir: {texts: fa_ir, bills: 'پرداخت قبض', cash: 'برداشت بدون کارت'},
  en_us: {texts: en_us, bills: 'Pay bills', cash: 'Cardless cash'},
};

for (const language of ['fa_ir', 'en_us'] as const)
  test.describe(`${language}: whoever knows the way presses each button once, up to`, () => {
    const {texts, bills, cash} = IN_WORDS[language];
    const {billPaymentScreen, cardlessCash, general, transfer} = texts;
    /** One press, 0.7 seconds after the button has come into view. */
    let press: (seen: Locator) => Promise<void>;
    let paste: (field: string, text: string) => Promise<void>;

    test.beforeEach(async ({page, openAs}) => {
      // Installed before the app opens, and held only once it is open, so the login itself runs in
      // normal time.
      await page.clock.install();
      await openAs('sara', language);
      await holdClock(page);
      press = async seen => {
        await comesIntoView(page, seen);
        await page.clock.runFor(700);
        // A bare click at a point, which doesn't wait for the button to be ready as `click` on a
        // locator would. A press that comes too early is therefore lost, as it would be for a
        // customer.
        await page.mouse.click(...(await centerOf(seen)));
      };
      paste = async (name, text) => {
        const field = page.getByRole('textbox', {name});
        await comesIntoView(page, field);
        await field.fill(text);
      };
    });

    // Lets time run again, so that nothing after the test waits on a clock that stands still.
    test.afterEach(({page}) => page.clock.resume());

    test('the payment of a transfer', async ({page}) => {
      await press(transferEntry(page, language));
      await paste(transfer.amount, '1500000');
      await press(mainButton(page));
      await paste(transfer.destinationCard, outsiders.reza.card.pan);
      await press(mainButton(page));
      // The same main button leads through the steps. Waiting for the receiver makes sure that the
      // next press falls on the new step and not on the one before.
      await comesIntoView(page, page.getByRole('heading', {name: transfer.receiver}));
      await press(mainButton(page));
      await comesIntoView(page, page.getByRole('dialog'));
    });

    test('the payment of a bill', async ({page}) => {
      await press(button(page, bills));
      await paste(billPaymentScreen.billId, demoBills[0].billId);
      await paste(billPaymentScreen.payId, demoBills[0].payId);
      await press(button(page, billPaymentScreen.get));
      await press(button(page, billPaymentScreen.continueToNextLevel));
      await comesIntoView(page, page.getByRole('dialog'));
    });

    test('the question before an order of cash', async ({page}) => {
      await press(button(page, cash));
      await paste(cardlessCash.title, 'taxi');
      await paste(general.amount, '1230000');
      await press(button(page, transfer.deposit));
      await press(page.getByRole('dialog').getByRole('button', {name: written(SALARY, language)}));
      await press(button(page, cardlessCash.confirmRegister));
      await comesIntoView(page, page.getByRole('dialog', {name: cardlessCash.confirmRegister}));
    });
  });
