import {SALARY} from '../bank/data/customers/sara';
import type {PaymentReport} from '../bank/sandbox';
import {expect, test} from './fixtures';
import {logIn, speak} from './logIn';
import {button, sheetButton, typeSecondPassword} from './steps';
import {en_us, fa_ir} from './texts';
import {chooseSource, enterAmount, enterDestination} from './transferSteps';

const TEXTS = {fa_ir, en_us};
const ENTRY = {fa_ir: 'گزارش‌ها', en_us: 'Reports'};

for (const language of ['fa_ir', 'en_us'] as const) {
  const {general, share, transfer, transferReport} = TEXTS[language];
  const {ACH, continuousDestination} = transfer.transferTypes;

  test(`${language}: a transfer to another bank is found, shared and called off once`, async ({
    page,
    open,
    order,
    ask,
  }) => {
    await speak(page, language);
    await open('narvan');
    await logIn(page, 'sara', language);
    await enterAmount(page, 1_500_000, language);
    await enterDestination(page, 'iban', language);
    await chooseSource(page, 'deposit', language, 'depositToIbanAch');
    await page.getByRole('dialog').getByRole('radio').first().click();
    await sheetButton(page).click();
    await typeSecondPassword(page, TEXTS[language]);
    await sheetButton(page).click();
    await page.getByRole('button', {name: general.close, exact: true}).last().click();

    await button(page, ENTRY[language]).click();
    await button(page, ACH).click();
    await button(page, general.search).click();
    await button(page, transferReport.transferStatus).click();
    await page.getByRole('radio', {name: transferReport.achState.READY_FOR_PROCESS}).click();
    await button(page, general.search).click();
    const rows = page
      .getByRole('button', {name: transferReport.destinationIbanNumber})
      .filter({visible: true});
    await expect(rows).toHaveCount(1);
    await rows.click();
    await button(page, share.share).click();
    await expect(button(page, share.text)).toBeVisible();
    await page.keyboard.press('Escape');

    // The bank has done it, and its answer gets lost.
    await order({next: {call: 'ach/cancel', outcome: 'answerLost'}});
    await button(page, transferReport.achCancel).click();
    await button(page, general.yes).dblclick();
    await expect(page.getByText(transferReport.emptyList).filter({visible: true})).toBeVisible();
    expect((await ask<PaymentReport[]>('payments')).map(({state}) => state)).toEqual(['CALLED_OFF']);
    const requests = await ask<string[]>('requests');
    expect(requests.filter(request => request.includes('ach/cancel'))).toHaveLength(1);
  });

  test(`${language}: what standing orders have brought is narrowed down`, async ({page, open}) => {
    await speak(page, language);
    await open('narvan');
    await logIn(page, 'sara', language);
    await button(page, ENTRY[language]).click();
    await button(page, continuousDestination).click();
    await expect(page.getByText(transferReport.docNumber).first()).toBeVisible();
    await button(page, general.search).click();
    await page.getByRole('textbox', {name: transferReport.fromAmount}).fill('900000000');
    await page.getByRole('textbox', {name: transferReport.toAmount}).fill('1000');
    await button(page, general.search).click();
    await expect(page.getByText(transferReport.amountRangeError).first()).toBeVisible();
    await page.getByRole('textbox', {name: transferReport.toAmount}).fill('');
    await button(page, general.search).click();
    await expect(page.getByText(transferReport.emptyList).filter({visible: true})).toBeVisible();

    // Each time that the customer's own order was carried out.
    await button(page, general.back).click();
    await button(page, transfer.transferTypes.continuous).click();
    await button(page, transferReport.continuousTransferDetails).click();
    await expect(page.getByText(transferReport.docNumber).filter({visible: true}).first()).toBeVisible();
    await button(page, general.search).click();
    await button(page, transferReport.transferStatus).click();
    await page.getByRole('radio', {name: transferReport.status.CANCELED}).click();
    await button(page, general.search).click();
    await expect(page.getByText(transferReport.emptyList).filter({visible: true})).toBeVisible();
  });
}

test('large transfers to one bank are found, and read in full', async ({page, open}) => {
  const {general, transfer, transferReport} = en_us;
  await speak(page, 'en_us');
  await open('narvan');
  await logIn(page, 'bamdad', 'en_us');
  await button(page, ENTRY.en_us).click();
  await button(page, transfer.transferTypes.RTGS).click();
  const rows = page.getByRole('button', {name: transferReport.destinationIbanNumber}).filter({visible: true});
  await expect(rows.first()).toBeVisible();
  await button(page, general.search).click();
  await button(page, general.search).click();
  await expect(page.getByText(transferReport.registerDateRequired).first()).toBeVisible();
  for (const day of [transferReport.fromDate, transferReport.toDate]) {
    await button(page, `${day} *`).click();
    await button(page, general.confirm).click();
  }
  await button(page, transferReport.destinationBank).click();
  await page.getByText(en_us.banks.mellat).click();
  await button(page, general.search).click();
  await expect(page.getByText(transferReport.emptyList).filter({visible: true})).toBeVisible();
});

test('the payments of one deposit are listed once the customer has said whose', async ({page, open}) => {
  const {general, share, transfer, transferReport} = en_us;
  await speak(page, 'en_us');
  await open('narvan');
  await logIn(page, 'sara', 'en_us');
  await button(page, ENTRY.en_us).click();
  await button(page, transfer.transferTypes.payments).click();
  await button(page, general.search).click();
  await expect(page.getByText(transferReport.panOrDepositRequired).first()).toBeVisible();
  await button(page, transfer.deposit).click();
  await page.getByText(SALARY).click();
  await button(page, general.search).click();
  await expect(page.getByText(transferReport.payment_billType).filter({visible: true}).first()).toBeVisible();
  await page.getByRole('button', {name: share.share}).filter({visible: true}).first().click();
  await expect(button(page, share.text)).toBeVisible();
});

test('what was done with a card is listed for a time; an institution is chosen before its payments', async ({
  page,
  open,
}) => {
  const {general, transfer, transferReport} = en_us;
  await speak(page, 'en_us');
  await open('narvan');
  await logIn(page, 'sara', 'en_us');
  await button(page, ENTRY.en_us).click();
  await button(page, transfer.transferTypes.cardTransactions).click();
  await button(page, transferReport.sourceCard).click();
  await page.getByRole('dialog').getByText(/0141/).click();
  for (const day of [transferReport.fromDate, transferReport.toDate]) {
    await button(page, `${day} *`).click();
    await button(page, general.confirm).click();
  }
  await button(page, general.search).click();
  const rows = page.getByRole('button', {name: transferReport.cardNumber}).filter({visible: true});
  await rows.first().click();
  await expect(page.getByText(transferReport.transferType).filter({visible: true})).toBeVisible();
  // From the entry through the list and the filter back to the menu.
  for (const left of [transferReport.transferType, transferReport.cardNumber, transferReport.sourceCard]) {
    await page.keyboard.press('Escape');
    await expect(page.getByText(left).filter({visible: true})).toHaveCount(0);
  }
  await button(page, transfer.transferTypes.paymentByInstitutionId).click();
  await button(page, transferReport.institutionList).click();
  await page.getByRole('dialog').getByRole('button').nth(1).click();
  await button(page, `${transferReport.fromDate} *`).click();
  await button(page, general.confirm).click();
  await button(page, general.search).click();
  await expect(
    page
      .getByText(transferReport.emptyList)
      .or(page.getByText(transferReport.paymentId))
      .filter({visible: true})
      .first(),
  ).toBeVisible();
});
