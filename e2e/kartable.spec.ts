import {DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {CURRENT} from '../bank/data/customers/bamdad';
import {PARISAS_SAVINGS} from '../bank/data/customers/parisa';
import type {PaymentReport} from '../bank/sandbox';
import {expect, test} from './fixtures';
import {logIn, speak, type Language} from './logIn';
import {replacePlaceholders} from '../src/util/placeholders';
import {button} from './steps';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};
const WORDS = {
  en_us: {entry: 'Approvals', transfer: 'Deposit for the design'},
  fa_ir: {entry: 'کارتابل', transfer: 'پیش‌پرداخت طراحی'},
};
/** As the screen shows a number. */
const digitsOf = (language: Language, text: string) =>
  language === 'fa_ir' ? text.replace(/\d/g, digit => '۰۱۲۳۴۵۶۷۸۹'[Number(digit)]!) : text;

for (const language of ['fa_ir', 'en_us'] as const satisfies readonly Language[]) {
  const {kartabl, general, paymentScreen} = TEXTS[language];
  const words = WORDS[language];
  const shown = (text: string) => digitsOf(language, text);

  test(`${language}: two people approve what a company wants to pay, and the money moves once`, async ({
    page,
    open,
    ask,
    order,
  }) => {
    test.slow();
    await speak(page, language);
    const openRequest = async (username: string) => {
      await open('narvan');
      await logIn(page, username, language);
      await page.getByRole('button', {name: words.entry}).click();
      await page.getByText(words.transfer).click();
      await expect(page.getByText(kartabl.serviceDetailLabels.destinationDeposit)).toBeVisible();
    };
    const typeCode = async () => {
      const sheet = page.getByRole('dialog');
      await sheet.getByRole('button', {name: TEXTS[language].modernFirstOtp.getTicketBySms}).click();
      await expect(async () => expect(await ask('messages')).not.toHaveLength(0)).toPass();
      const messages = await ask<{text: string}[]>('messages');
      const code = /\d{6}/.exec(messages.at(-1)!.text)![0];
      await sheet.getByRole('textbox', {name: paymentScreen.constraints.ticket}).fill(code);
    };
    const paid = async () =>
      (await ask<PaymentReport[]>('payments')).filter(({destination}) => destination === PARISAS_SAVINGS);

    await openRequest('sara');
    await button(page, kartabl.actionItems.approve).dblclick();
    const sheet = page.getByRole('dialog');
    await sheet
      .getByRole('textbox', {name: paymentScreen.constraints.secondPassword})
      .fill(DEMO_SECOND_PASSWORD);
    await typeCode();
    await sheet.getByRole('button', {name: general.done}).click();
    await expect(
      page.getByText(replacePlaceholders(kartabl.actionSuccessMessages.approve, shown('7304'))),
    ).toBeVisible();
    expect(await paid()).toHaveLength(0);

    await openRequest('bamdad');
    await button(page, kartabl.actionItems.approve).click();
    const code = await ask<string>('otpToken/bamdad');
    await sheet.getByRole('textbox', {name: paymentScreen.constraints.otpCounter}).fill(code);
    await order({next: {call: 'kartabl/approve/do', outcome: 'answerLost'}});
    await sheet.getByRole('button', {name: general.done}).dblclick();
    await expect(sheet.getByText(TEXTS[language].exceptions.outcomeUnknown)).toBeVisible();

    await open('narvan');
    await logIn(page, 'arash', language);
    await page.getByRole('button', {name: words.entry}).click();
    await button(page, kartabl.actionables).click();
    await button(page, kartabl.status.SUCCESSFUL).click();
    await page.getByText(words.transfer).click();
    await expect(page.getByText(kartabl.referenceId)).toBeVisible();
    expect(await paid()).toMatchObject([{source: CURRENT, amount: 120_000_000}]);
  });
}
