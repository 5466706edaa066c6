import type {Page} from '@playwright/test';
import {DEMO_CARDS, DEMO_SECOND_PASSWORD} from '../bank/data/customers/DemoCustomer';
import {outsiders} from '../bank/data/outsiders';
import {expect, test} from './fixtures';
import {logIn, speak, type Language} from './logIn';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};
const ENTRY = {fa_ir: 'انتقال وجه', en_us: 'Transfer'};
const PARISA = '0104-310-9100369-1';
const AMOUNT = 1_500_000;

const inView = (page: Page, text: string) => page.getByText(text).filter({visible: true});
const mainButton = (page: Page) => page.getByLabel('main_button').filter({visible: true}).last();

interface Way {
  from: 'card' | 'deposit';
  to: 'card' | 'deposit' | 'iban';
  rail?: 'depositToIbanAch' | 'depositToIbanRtgs' | 'depositToIbanPol';
}

/** All that money can go by. */
const WAYS: Way[] = [
  {from: 'card', to: 'card'},
  {from: 'card', to: 'deposit'},
  {from: 'card', to: 'iban'},
  {from: 'deposit', to: 'card'},
  {from: 'deposit', to: 'deposit'},
  {from: 'deposit', to: 'iban', rail: 'depositToIbanAch'},
  {from: 'deposit', to: 'iban', rail: 'depositToIbanPol'},
];

const enterDestination = async (page: Page, to: Way['to'], language: Language) => {
  const {transfer} = TEXTS[language];
  if (to === 'card') {
    await page.getByRole('textbox', {name: transfer.destinationCard}).fill(outsiders.reza.card.pan);
  } else if (to === 'iban') {
    await page.getByRole('tab', {name: transfer.iban.trim()}).click();
    await page.getByRole('textbox', {name: transfer.destinationIban}).fill(outsiders.reza.iban);
  } else {
    await page.getByRole('tab', {name: transfer.deposit.trim()}).click();
    for (const [index, part] of PARISA.split('-').entries())
      await page.getByRole('textbox', {name: transfer.destinationDeposit}).nth(index).fill(part);
  }
  await mainButton(page).click();
  await expect(inView(page, transfer.receiver)).toBeVisible();
};

const chooseSource = async (page: Page, {from, rail}: Way, language: Language) => {
  const {accountInfoScreen, transfer} = TEXTS[language];
  await page
    .getByRole('tab', {name: from === 'card' ? accountInfoScreen.cards : accountInfoScreen.deposits})
    .filter({visible: true})
    .click();
  if (rail) await page.getByRole('radio', {name: transfer[rail]}).click();
  await mainButton(page).click();
};

const pay = async (page: Page, {from, rail}: Way, language: Language) => {
  const {paymentScreen} = TEXTS[language];
  const sheet = page.getByRole('dialog');
  const confirm = sheet.getByRole('button').last();
  if (from === 'card') {
    await sheet.getByRole('textbox', {name: paymentScreen.pin}).fill(DEMO_CARDS.pin);
    await sheet.getByRole('textbox', {name: paymentScreen.cvv2}).fill(DEMO_CARDS.cvv2);
  } else {
    if (rail) {
      await sheet.getByRole('radio').first().click();
      await confirm.click();
    }
    await sheet
      .getByRole('textbox', {name: paymentScreen.constraints.secondPassword})
      .fill(DEMO_SECOND_PASSWORD);
  }
  await confirm.click();
};

type Balances = Record<string, number>;
const sumOf = (balances: Balances): number => Object.values(balances).reduce((sum, total) => sum + total, 0);

for (const language of ['fa_ir', 'en_us'] as const)
  for (const way of WAYS)
    test(`${language}: from a ${way.from} to a ${way.to} ${way.rail ?? ''}`, async ({page, open, ask}) => {
      const texts = TEXTS[language];
      await speak(page, language);
      await open('narvan');
      await logIn(page, 'sara', language);
      const before = await ask<Balances>('balances');

      await page.getByRole('button', {name: ENTRY[language], exact: true}).first().click();
      await page.getByRole('textbox', {name: texts.transfer.amount}).fill(String(AMOUNT));
      await mainButton(page).click();
      await enterDestination(page, way.to, language);
      await chooseSource(page, way, language);
      await pay(page, way, language);

      const outcome = way.rail ? texts.transfer.transferSubmitted : texts.transfer.successTransfer;
      await expect(page.getByRole('heading', {name: outcome})).toBeVisible();
      const payments = await ask<{amount: number}[]>('payments');
      expect(payments).toMatchObject([{amount: AMOUNT}]);
      const after = await ask<Balances>('balances');
      expect(sumOf(after)).toBeCloseTo(sumOf(before), 2);
      if (way.to === 'deposit') expect((after[PARISA] ?? 0) - (before[PARISA] ?? 0)).toBe(AMOUNT);

      await page.getByRole('button', {name: texts.general.close, exact: true}).last().click();
      await expect(page.getByRole('button', {name: ENTRY[language], exact: true}).first()).toBeVisible();
    });
