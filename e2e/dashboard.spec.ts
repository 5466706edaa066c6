/*
 * Looks at the dashboard as a customer sees it: the sums of a month, the favourite deposit and
 * loan, and what happens when the bank fails, is silent or is slow. Most tests log in through
 * openDashboard and then switch between the tabs, since returning from another tab makes the
 * dashboard load again. Numbers are read from the page in either script and compared with each
 * other, while the list of requests at the bank shows how often something was saved or loaded.
 */
import type {Page} from '@playwright/test';
import {SALARY, TRAVEL} from '../bank/data/customers/sara';
import {expect, test} from './fixtures';
import {logIn, type Language} from './logIn';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};

/**
 * The name has to match in full, as a part of a longer name would do otherwise. If several tabs
 * bear it, the last one is pressed.
 */
const openTab = (page: Page, name: string) => page.getByRole('tab', {name, exact: true}).last().click();

const openDashboard = async (page: Page, username: string, language: Language) => {
  await logIn(page, username, language);
  await openTab(page, TEXTS[language].bottomTabs.dashboard);
};

/** The first number of a text, whichever digits it is written in. */
const amountIn = (text: string): number => {
  // The Persian digits follow each other from code 0x6f0, so the difference is the digit itself:
  // '۷' has 0x6f7 and becomes 7.
  const ascii = text.replace(/[۰-۹]/g, digit => String(digit.charCodeAt(0) - 0x6f0));
  // Takes the first run of digits and commas, so '12,345 Rial' gives 12345. A text without digits
  // gives NaN, which no check for an amount passes.
  return Number(/[\d,]+/.exec(ascii)?.[0].replaceAll(',', ''));
};

const sum = (values: number[]) => values.reduce((total, value) => total + value, 0);

for (const language of ['en_us', 'fa_ir'] as const) {
  const {dashboard, currency, bottomTabs, loan} = TEXTS[language];

  test(`in ${language} a month’s groups add up to what the bank says came in and went out`, async ({
    page,
    open,
  }) => {
    await open('sepidar', language);
    await openDashboard(page, 'bamdad', language);
    // The order of the months is mirrored between the languages. Last month is therefore the
    // second from the start in fa_ir, index 1, and the second from the end in en_us, index -2.
    const months = page.getByRole('radio');
    await expect(months).toHaveCount(12);
    // The sums are read once, without waiting, so loading must be over before a month is chosen.
    await expect(page.getByRole('progressbar')).toHaveCount(0);
    // Last month always has movements.
    await months.nth(language === 'fa_ir' ? 1 : -2).click();
    for (const [tab, caption] of [
      [dashboard.incomes, dashboard.totalIncome],
      [dashboard.expenses, dashboard.totalExpense],
    ] as const) {
      const flow = page.getByRole('button').filter({hasText: caption});
      await page.getByRole('tab', {name: tab}).click();
      await flow.click();
      const amounts = (await flow.getByText(currency.IRR).allTextContents()).map(amountIn);
      // The total stands first among the amounts and the groups follow, so the rest of the list
      // has to add up to it. As the total must be above 0, an empty list can't pass.
      const [total = 0, ...groups] = amounts;
      expect(total).toBeGreaterThan(0);
      expect(sum(groups)).toBe(total);
    }
  });

  test(`in ${language} the chosen deposit and loan are there again, and the loan opens`, async ({
    page,
    open,
    ask,
  }) => {
    await open('sepidar', language);
    await openDashboard(page, 'sara', language);
    // Finds the deposit by the shape of its number, four digits and a hyphen in either script,
    // because the number itself changes during the test.
    const number = page.getByRole('button', {name: /^\W*[\d۰-۹]{4}-/});
    const before = (await number.textContent()) ?? '';
    await number.click();
    // The one that is shown can't be chosen.
    await page.getByRole('dialog').locator('button:enabled', {hasText: '-'}).first().click();
    await expect(page.getByRole('dialog')).toHaveCount(0);
    await expect(number).not.toHaveText(before);
    const chosen = (await number.textContent()) ?? '';

    await page.getByRole('button', {name: dashboard.chooseFavLoan}).click();
    await page.getByRole('dialog').getByRole('radio').last().click();
    // Belongs to the loan just chosen, the last in the list, and is the mark by which it is
    // recognised after the return.
    await expect(page.getByText(/9\/24|۹\/۲۴/)).toBeVisible();

    await openTab(page, bottomTabs.home);
    await openTab(page, bottomTabs.dashboard);
    await expect(number).toHaveText(chosen);
    await page.getByText(/9\/24|۹\/۲۴/).click();
    await expect(page.getByText(loan.totalUnPaidAmount, {exact: true})).toBeVisible();
    // The deposit was chosen once and the tab opened twice, so a second request would mean that
    // showing the choice saves it again.
    const saved = (await ask<string[]>('requests')).filter(
      request => request === 'POST deposit/favorite/save',
    );
    expect(saved).toHaveLength(1);
  });
}

test('what fails says so, and can be tried again', async ({page, open, order}) => {
  const {dashboard, general, bottomTabs, loan} = en_us;
  await open('sepidar', 'en_us');
  await openDashboard(page, 'sara', 'en_us');
  await expect(page.getByText(dashboard.moreTransaction)).toBeVisible();
  await openTab(page, bottomTabs.home);
  // Given while another tab is open, so the dashboard has loaded well once and fails on the
  // return.
  await order({trouble: 'nonsense'});
  await openTab(page, bottomTabs.dashboard);
  const again = page.getByRole('button', {name: general.tryAgain, exact: true});
  // One each for the balance, the month and the last transaction.
  await expect(again).toHaveCount(3);
  await expect(page.getByText(dashboard.loanError)).toBeVisible();
  // A failure must not pass for a customer without loans.
  await expect(page.getByText(loan.emptyLoanMessage)).toHaveCount(0);
  await order({trouble: 'none'});
  // Each press mends one part and leaves the others as they are, so the buttons go from three to
  // two, one and none.
  for (const left of [2, 1, 0]) {
    await again.first().click();
    await expect(again).toHaveCount(left);
  }
  await page.getByText(dashboard.loanError).click();
  await expect(page.getByText('24/120')).toBeVisible();
  await expect(page.getByText(dashboard.moreTransaction)).toBeVisible();

  // A loan of which the bank tells nothing doesn't bar the way to the others.
  const chooseLoan = async (position: number) => {
    await page.getByRole('button', {name: dashboard.chooseFavLoan}).click();
    await page.getByRole('dialog').getByRole('radio').nth(position).click();
  };
  // Spoils the next call for a loan's details alone, so the second loan fails while the first one
  // can be shown right after it.
  await order({next: {call: 'loan/details', outcome: {key: 'loan_has_no_detail_error'}}});
  await chooseLoan(1);
  await expect(page.getByText(dashboard.loanError)).toBeVisible();
  await chooseLoan(0);
  await expect(page.getByText('24/120')).toBeVisible();
});

test('a bank that says nothing keeps nobody from what the app knows', async ({page, open}) => {
  const {dashboard, accountInfoScreen} = en_us;
  await open('sepidar', 'en_us');
  // The app must have received the list of deposits before the bank falls silent, as that is what
  // it can still show.
  const deposits = page.waitForResponse('**/deposit/list');
  await logIn(page, 'sara', 'en_us');
  await deposits;
  // The handler neither answers nor aborts, so these requests stay open for good instead of
  // failing.
  await page.route(/\/deposit\//, () => undefined);
  await openTab(page, en_us.bottomTabs.dashboard);
  await expect(page.getByText(`${dashboard.balance}:`)).toBeVisible();
  await expect(page.getByText(accountInfoScreen.oldBalances.split(' %')[0] ?? '')).toBeVisible();
});

test('on a slow line, number and balance are always those of the same deposit', async ({page, open}) => {
  // The function given to a promise runs at once, so answer is already the real resolve when the
  // test calls it. Until then the route holds back the favourite.
  let answer = () => {};
  const isSlow = new Promise<void>(resolve => (answer = resolve));
  await page.route('**/deposit/favorite', async route => {
    await isSlow;
    await route.fulfill({json: {depositNumber: TRAVEL}});
  });
  await open('sepidar', 'en_us');
  await openDashboard(page, 'sara', 'en_us');
  // While the favourite is unknown, another deposit takes its place. Once the answer names TRAVEL,
  // the number and the euro balance must change over together.
  await expect(page.getByRole('button', {name: SALARY})).toBeVisible();
  answer();
  await expect(page.getByText(en_us.currency.EUR, {exact: true}).first()).toBeVisible();
  await expect(page.getByRole('button', {name: TRAVEL})).toBeVisible();
});

test('a look at the statement leaves the dashboard as it was; another tab lets it load anew', async ({
  page,
  open,
  ask,
}) => {
  const {dashboard, bottomTabs} = en_us;
  // Counts how often the month's summary was asked for, which stands for one loading of the
  // dashboard.
  const loads = async () =>
    (await ask<string[]>('requests')).filter(request => request === 'POST deposit/transactions/summary')
      .length;
  await open('sepidar', 'en_us');
  await openDashboard(page, 'sara', 'en_us');
  const more = page.getByRole('button', {name: dashboard.moreTransaction});
  await more.click();
  await expect(page.getByRole('heading', {name: en_us.accountInfoScreen.depositTransactions})).toBeVisible();
  await page.goBack();
  await expect(more).toBeVisible();
  // Coming back from the statement must not ask again, so the count is still that of the first
  // visit. Changing tabs raises it to two.
  expect(await loads()).toBe(1);
  await openTab(page, bottomTabs.home);
  await openTab(page, bottomTabs.dashboard);
  await expect.poll(loads).toBe(2);
});
