import type {Page} from '@playwright/test';
import {PARISAS_SAVINGS} from '../bank/data/customers/parisa';
import {outsiders} from '../bank/data/outsiders';
import {expect, type Ask} from './fixtures';
import type {Language} from './logIn';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};
const ENTRY = {fa_ir: 'انتقال وجه', en_us: 'Transfer'};

const GO_ON = new RegExp(
  `^(${[en_us, fa_ir].flatMap(({general, transfer}) => [`${general.continue}$`, `${transfer.doTransfer} .*\\p{Nd}`]).join('|')})`,
  'u',
);

/** The button that leads to the next step. While one screen replaces another, it is the new screen's. */
export const mainButton = (page: Page) =>
  page.getByRole('button', {name: GO_ON}).filter({visible: true}).last();

export const transferEntry = (page: Page, language: Language) =>
  page.getByRole('button', {name: ENTRY[language], exact: true}).first();

/** From the home screen to the choice of a destination. */
export const enterAmount = async (page: Page, amount: number, language: Language) => {
  await transferEntry(page, language).click();
  await page.getByRole('textbox', {name: TEXTS[language].transfer.amount}).fill(String(amount));
  await mainButton(page).click();
};

/** Sends money to Reza, who banks elsewhere, or to Parisa's deposit. */
export const enterDestination = async (page: Page, to: 'card' | 'deposit' | 'iban', language: Language) => {
  const {transfer} = TEXTS[language];
  if (to === 'card') {
    await page.getByRole('textbox', {name: transfer.destinationCard}).fill(outsiders.reza.card.pan);
  } else if (to === 'iban') {
    await page.getByRole('tab', {name: transfer.iban.trim()}).click();
    await page.getByRole('textbox', {name: transfer.destinationIban}).fill(outsiders.reza.iban);
  } else {
    await page.getByRole('tab', {name: transfer.deposit.trim()}).click();
    for (const [index, part] of PARISAS_SAVINGS.split('-').entries())
      await page.getByRole('textbox', {name: transfer.destinationDeposit}).nth(index).fill(part);
  }
  await mainButton(page).click();
  await expect(page.getByText(transfer.receiver).filter({visible: true})).toBeVisible();
};

type Rail = 'depositToIbanAch' | 'depositToIbanRtgs' | 'depositToIbanPol';

/** The first card or deposit pays; the bank is asked, and the payment sheet opens. */
export const chooseSource = async (page: Page, from: 'card' | 'deposit', language: Language, rail?: Rail) => {
  const {accountInfoScreen, transfer} = TEXTS[language];
  const {cards, deposits} = accountInfoScreen;
  await page
    .getByRole('tab', {name: from === 'card' ? cards : deposits})
    .filter({visible: true})
    .click();
  if (rail) await page.getByRole('radio', {name: transfer[rail]}).click();
  await mainButton(page).click();
};

type Balances = Record<string, number>;

/** Returns a function that tells how much each account has gained or lost since. */
export const watchBalances = async (ask: Ask) => {
  const before = await ask<Balances>('balances');
  return async (): Promise<Balances> => {
    const after = Object.entries(await ask<Balances>('balances'));
    return Object.fromEntries(
      after
        .map(([name, total]) => [name, total - before[name]!] as const)
        .filter(([, change]) => change !== 0),
    );
  };
};
