/*
 * Walks through the bank's processes, form by form up to the receipt, and checks what becomes of
 * entries, money and tasks when a step is taken back, a session ends or an answer is lost. The
 * page is driven by the names a customer reads, through `button` and `field`. The bank is steered
 * with `cause` and `order` and questioned with `ask`, about balances or the requests it received.
 * An order or a replaced route has to be in place before the tap it is meant for. Several taps are
 * doubled on purpose: the app must take the two as one.
 */
import type {Page} from '@playwright/test';
import type {BpmsSubmission} from '../src/server/services/bpmsForms';
import {SALARY} from '../bank/data/customers/sara';
import {outsiders} from '../bank/data/outsiders';
import {expect, test} from './fixtures';
import {logIn, logInAgain, type Language} from './logIn';
import {button, readNotDone, tapOn, written} from './steps';
import {en_us, fa_ir} from './texts';

const TEXTS = {en_us, fa_ir};

/** The bank's own words for one of its processes. */
const WORDS = {
  en_us: {
    entry: 'Application for a marriage loan',
    spouse: "Your spouse's national code",
    date: 'Date of the marriage',
    picture: 'Picture of the certificate',
    amount: 'Amount',
    months: 'Months to pay it back',
    guarantors: 'Guarantors',
    name: 'Full name',
    relation: 'Relation',
    sibling: 'Sibling',
    income: 'Monthly income',
    tooMuch: 'The most that is lent so is 3,500,000,000 rials.',
    payslip: 'Payslip',
    fileCode: 'Its password, if it has one',
    accept: 'I accept the terms',
    notAccepted: 'Please accept the terms first.',
    done: 'We have your application',
  },
  fa_ir: {
    entry: 'درخواست تسهیلات ازدواج',
    spouse: 'کد ملی همسر',
    date: 'تاریخ عقد',
    picture: 'تصویر سند ازدواج',
    amount: 'مبلغ درخواستی',
    months: 'تعداد ماه‌های بازپرداخت',
    guarantors: 'ضامن‌ها',
    name: 'نام و نام خانوادگی',
    relation: 'نسبت',
    sibling: 'خواهر یا برادر',
    income: 'درآمد ماهانه',
    tooMuch: 'سقف این تسهیلات ۳٬۵۰۰٬۰۰۰٬۰۰۰ ریال است.',
    payslip: 'فیش حقوقی',
    fileCode: 'رمز فایل، اگر دارد',
    accept: 'شرایط را می‌پذیرم',
    notAccepted: 'پذیرش شرایط لازم است.',
    done: 'درخواست شما ثبت شد',
  },
};

const CALL_BACK = {en_us: 'Call me back', fa_ir: 'با من تماس بگیرید'};

const PAYSLIP = {name: 'payslip.pdf', mimeType: 'application/pdf', buffer: Buffer.from('%PDF')};
const CERTIFICATE = {name: 'IMG_2026.jpg', mimeType: 'image/jpeg', buffer: Buffer.from('JPG')};

/**
 * Without `exact`, a name such as "Card" would also match longer names that contain it. The filter
 * drops fields that are in the page but can't be seen; two matches would make `fill` fail.
 */
const field = (page: Page, name: string) =>
  page.getByRole('textbox', {name, exact: true}).filter({visible: true});

for (const language of ['fa_ir', 'en_us'] as const satisfies readonly Language[]) {
  const {bpms, general} = TEXTS[language];
  const words = WORDS[language];
  const confirm = (page: Page) => button(page, general.confirm).click();

  test(`${language}: a loan is asked for step by step, with papers and people who stand for it`, async ({
    page,
    openAs,
    cause,
  }) => {
    // Triples the time limit, because this one test goes through the whole process and twice back.
    test.slow();
    await openAs('sara', language);
    await button(page, general.more).click();
    await button(page, words.entry).click();

    // Every faulty field says so, and nothing is sent.
    await field(page, words.spouse).fill('12');
    await confirm(page);
    await expect(page.getByText(bpms.exceptions.formGeneralError)).toBeVisible();
    await expect(page.getByText(bpms.exceptions.validationPattern)).toBeVisible();
    // The faulty field gets the focus, so the customer can correct it at once.
    await expect(field(page, words.spouse)).toBeFocused();
    // Something has been entered, so Escape asks before it leaves. "No" keeps the form open, and
    // the test goes on filling it.
    await page.keyboard.press('Escape');
    await expect(page.getByText(bpms.leaveConfirmation)).toBeVisible();
    await button(page, general.no).click();

    await field(page, words.spouse).fill('0012345678');
    // Its name says what is wrong with it.
    await page.getByRole('button', {name: words.date}).click();
    // This belongs to the date that was just opened: it accepts the day on offer. The form itself
    // is confirmed further down.
    await confirm(page);
    // Over the limit on purpose: 4,000,000,000 against the 3,500,000,000 that the bank lends. The
    // bank's sentence about it is expected after the form is confirmed; 3,000,000,000 then passes.
    await field(page, words.amount).fill('4000000000');
    await field(page, words.months).fill('60');
    await button(page, words.guarantors).click();
    await field(page, words.name).fill('Ali Amini');
    await button(page, words.relation).click();
    await page.getByRole('radio', {name: words.sibling}).click();
    await field(page, words.income).fill('250000000');
    // The form and the guarantor's entry may both offer this button, so the first is named
    // outright. The relation that shows afterwards proves that the guarantor was taken over.
    await page.getByRole('button', {name: general.confirm}).first().click();
    await expect(page.getByText(words.sibling)).toBeVisible();
    await confirm(page);
    await expect(page.getByText(words.tooMuch)).toBeVisible();

    // The session ends, and nothing that was typed is lost.
    await field(page, words.amount).fill('3000000000');
    const attach = async (name: string, from: string, file: typeof PAYSLIP) => {
      // The wait starts before the taps and is awaited after them. Started later, it could miss a
      // chooser that has already opened.
      const choosing = page.waitForEvent('filechooser');
      await button(page, name).click();
      await button(page, from).click();
      await (await choosing).setFiles(file);
      await expect(attached(file)).toBeVisible();
    };
    // `attach` uses this although it stands above it. That works because `attach` is first called
    // below, when the constant has its value.
    const attached = ({name}: typeof PAYSLIP) => page.getByRole('button', {name}).filter({visible: true});
    await attach(words.picture, general.gallery, CERTIFICATE);
    await cause('expireSessions');
    await confirm(page);
    await logInAgain(page, language);
    // After the new login the customer reads that the step was not done. It is not sent again by
    // itself, so a second confirmation follows once the entries are seen to be intact.
    await readNotDone(page, TEXTS[language]);
    await expect(field(page, words.spouse)).toHaveValue('0012345678');
    await confirm(page);

    await attach(words.payslip, general.files, PAYSLIP);
    await field(page, words.fileCode).pressSequentially('secret');
    await confirm(page);
    // Until the next step is there, nobody can go back.
    await expect(page.getByRole('switch', {name: words.accept})).toBeVisible();

    // A step back by the phone's own button, and on again: nobody can open the payslip without its password.
    await page.goBack();
    await expect(attached(PAYSLIP)).toBeVisible();
    // The file is still attached but its password is forgotten, so confirming stops at this field
    // instead of sending a payslip that can't be opened.
    await expect(field(page, words.fileCode)).toHaveValue('');
    await confirm(page);
    await expect(field(page, words.fileCode)).toBeFocused();

    // Another step back, to correct the amount: the payslip was for another loan.
    await page.goBack();
    await expect(attached(CERTIFICATE)).toBeVisible();
    // Selects the old amount, so that the typed digits replace it rather than being added to it.
    await field(page, words.amount).press('Control+a');
    await field(page, words.amount).pressSequentially('2000000000');
    // Listens before the tap, as the request may leave at once.
    const sending = page.waitForRequest('**/performTask');
    await confirm(page);
    const {parameters} = (await sending).postDataJSON() as BpmsSubmission;
    // The certificate was attached long before, and two steps back have passed since. It still has
    // to travel with the corrected amount.
    expect(parameters.find(({id}) => id === 'picture')).toMatchObject({value: {fileName: CERTIFICATE.name}});
    await expect(page.getByText(bpms.attachAgain)).toBeVisible();
    await expect(attached(PAYSLIP)).toHaveCount(0);
    await attach(words.payslip, general.files, PAYSLIP);
    // No password is typed this time, and the step passes: for a file chosen afresh the field may
    // stay empty. It was demanded above because that payslip had been given with one.
    await confirm(page);
    await expect(page.getByRole('switch', {name: words.accept})).toBeVisible();
    // The switch is still off, so this has to fail with the bank's sentence about the terms.
    await confirm(page);
    await expect(page.getByText(words.notAccepted)).toBeVisible();
    await page.getByRole('switch', {name: words.accept}).click();
    await confirm(page);

    await expect(page.getByText(words.done).last()).toBeVisible();
    const saving = page.waitForEvent('download');
    await button(page, 'marriage-loan.txt').click();
    expect((await saving).suggestedFilename()).toBe('marriage-loan.txt');
    await button(page, bpms.endOfProcess).click();
    await expect(page.getByRole('button', {name: bpms.inboxScreenTitle})).toBeVisible();
  });
}

test('a new deposit begins with money of another one, and the step that gives it up gives it up', async ({
  page,
  openAs,
  ask,
}) => {
  const {bpms, general} = en_us;
  // Comes before the app is opened, so that the app's timers run on this clock from the start.
  await page.clock.install();
  await openAs('sara', 'en_us');
  const chooseBranch = async () => {
    await button(page, bpms.branch).click();
    await page.getByText('Vanak Square-104').click();
  };
  // Ends at the step that shows everything for a check. No deposit is open yet, so a caller can
  // still cancel, go back or confirm.
  const fill = async () => {
    await button(page, 'Open a deposit').click();
    await button(page, 'Kind of deposit').click();
    await page.getByRole('radio', {name: 'Savings deposit'}).click();
    await chooseBranch();
    await field(page, 'First payment').fill('1000000');
    await field(page, 'Taken from the deposit').fill(SALARY);
    // Whoever taps on sees first what they confirm.
    await tapOn(page, button(page, general.confirm), page.getByText('Check and confirm').last());
  };
  const before = await ask<Record<string, number>>('balances');
  await fill();
  await button(page, bpms.cancel).click();
  await button(page, general.yes).click();
  await expect(page.getByText('The request has been cancelled').last()).toBeVisible();
  await button(page, bpms.endOfProcess).click();
  // Compares the whole record: no rial has moved, and no new deposit has been added under another
  // number.
  expect(await ask('balances')).toEqual(before);

  // One step back, what was entered is still there.
  await fill();
  // Two quick taps must go back one step, not two. Otherwise the filled form would be passed by
  // and the fields below would be missing.
  await button(page, general.back).dblclick();
  await expect(field(page, 'First payment')).toHaveValue('1,000,000');
  await expect(page.getByText('Savings deposit').last()).toBeVisible();
  await expect(page.getByRole('button', {name: `${bpms.branch}: Vanak Square`})).toBeVisible();
  await button(page, general.confirm).click();
  // The first confirmation led from the form to the check. This one opens the deposit, and its
  // second tap must not open another.
  await button(page, general.confirm).dblclick();
  await expect(page.getByText('Your deposit is open').last()).toBeVisible();
  const after = await ask<Record<string, number>>('balances');
  // Exactly 1,000,000 less: had the doubled tap paid twice, 2,000,000 would be missing. The
  // deposit in the next line must not have changed.
  expect(after[SALARY]).toBe(before[SALARY]! - 1_000_000);
  expect(after['0104-310-5820147-2']).toBe(before['0104-310-5820147-2']);
  // A number that is in the new balances but not in the old ones belongs to the deposit just
  // opened.
  const opened = Object.keys(after).filter(number => !(number in before));
  expect(opened).toHaveLength(1);
  await button(page, bpms.endOfProcess).click();
  await button(page, 'Deposits').click();
  await expect(page.getByText(opened[0]!).last()).toBeVisible();
});

test('whoever has no login can ask for a call; what has begun elsewhere waits in the inbox', async ({
  page,
  open,
  cause,
}) => {
  const {bpms, general} = en_us;
  await open('narvan', 'en_us');
  await button(page, 'Call me back').click();
  await field(page, 'Full name').fill('Ali Amini');
  await field(page, 'Mobile number').fill('09121234567');
  await button(page, 'Subject').click();
  await page.getByRole('radio', {name: 'Loans'}).click();
  // This process needs no login: it goes on, though the session has expired while the customer was typing.
  await cause('expireSessions');
  await button(page, general.confirm).click();
  await expect(page.getByText('Check and confirm').last()).toBeVisible();
  await button(page, general.confirm).click();
  await expect(page.getByText('We will call you soon').last()).toBeVisible();
  await button(page, bpms.endOfProcess).click();

  await logIn(page, 'sara', 'en_us');
  await page.getByRole('button', {name: bpms.inboxScreenTitle}).click();
  // The search field may have either role, so whichever is there is filled.
  await page
    .getByRole('searchbox')
    .or(page.getByRole('textbox', {name: general.search}))
    .fill('postal');
  // "Upload a payslip" doesn't contain "postal", so its absence shows that the search has taken
  // effect before the other task is opened.
  await expect(page.getByText('Upload a payslip')).toHaveCount(0);
  await page.getByText('Confirm your postal address').click();
  await expect(field(page, 'Address')).toBeVisible();
});

test('a process begins once, whatever becomes of the answer', async ({page, open, order, ask}) => {
  const {bpms, exceptions, general} = en_us;
  const fill = async () => {
    await button(page, 'Call me back').click();
    await field(page, 'Full name').fill('Ali Amini');
    await field(page, 'Mobile number').fill('09121234567');
    await button(page, 'Subject').click();
    await page.getByRole('radio', {name: 'Loans'}).click();
    await button(page, general.confirm).dblclick();
  };
  await open('narvan', 'en_us');
  await order({next: {call: 'startProcess', outcome: 'answerLost'}});
  await fill();
  await expect(page.getByText(exceptions.outcomeUnknown)).toBeVisible();
  // Nobody knows whether the bank began the process, so the form must not offer to send it again.
  await expect(button(page, general.confirm)).toHaveCount(0);

  // The bank answers without a next step: the process is over.
  await page.route('**/bpms/public/startProcess', async route => {
    // The request still goes to the bank and is counted there. The page, however, gets an empty
    // answer in place of the real one.
    await route.fetch();
    await route.fulfill({json: {}});
  });
  await fill();
  await expect(page.getByText(bpms.successReceipt).last()).toBeVisible();
  await page.goBack();
  await expect(button(page, 'Call me back')).toBeVisible();
  const requests = await ask<string[]>('requests');
  // One request for the lost answer and one for the empty one. Both forms were confirmed with a
  // double tap, so sending every tap would make four.
  expect(requests.filter(request => request.includes('startProcess'))).toHaveLength(2);
});

test('after a lost answer, the tasks tell whether a step was done', async ({page, openAs, order}) => {
  const {bpms, general} = en_us;
  await openAs('sara', 'en_us');
  await page.getByRole('button', {name: bpms.inboxScreenTitle}).click();
  await page.getByText('Confirm your postal address').click();
  await field(page, 'Card').fill(outsiders.reza.card.pan);
  await field(page, 'Address').fill('Vanak Square 12');
  // The bank carries out the step and the app hears nothing of it. The inbox below tells the two
  // cases apart: the task is gone because it was done.
  await order({next: {call: 'performTask', outcome: 'answerLost'}});
  await button(page, general.confirm).dblclick();
  await expect(page.getByText(bpms.exceptions.outcomeUnknown)).toBeVisible();
  await page.getByRole('button', {name: bpms.inboxScreenTitle}).click();
  // Waits for a task that must be there. Without it, the check for the missing one would also pass
  // on a list that has not loaded yet.
  await expect(page.getByText('Upload a payslip')).toBeVisible();
  await expect(page.getByText('Confirm your postal address')).toHaveCount(0);
});

for (const language of ['fa_ir', 'en_us'] as const)
  test(`${language}: a process is given up once, and nobody reads that it was done`, async ({
    page,
    open,
    ask,
  }) => {
    const {bpms, exceptions, general} = TEXTS[language];
    // Replaces the first form with one whose single parameter is the way to cancel, so the form
    // can be both confirmed and given up.
    await page.route('**/bpms/public/processStartTaskParameters*', route =>
      route.fulfill({
        json: {
          id: 'x',
          title: 'Begin',
          groupedParameters: [{parameters: [{id: 'cancel', value: {valueType: 'CANCEL'}}]}],
        },
      }),
    );
    // Handed out from the front, one for each request: the first to the confirmation, the others
    // to the two cancellations. A tap that was sent twice would use up the answer of the next
    // round.
    const answers: object[] = [
      // An answer that can't be read: nobody knows the outcome, so the form closes.
      {nextTask: 'a page of the network'},
      {nextTask: 'a page of the network'},
      {processDefinition: {referenceNumber: '4711'}},
    ];
    await page.route('**/bpms/public/startProcess', async route => {
      await route.fetch();
      await route.fulfill({json: answers.shift()});
    });
    await open('narvan', language);
    // `before` is the number of messages left by earlier rounds, which stay in the page: one is
    // expected after the confirmation (0 + 1), two after the cancellation (1 + 1).
    for (const [before, way] of [general.confirm, bpms.cancel].entries()) {
      await button(page, CALL_BACK[language]).click();
      await button(page, way).dblclick();
      // Giving up asks for a yes first, while confirming sends at once. Here, too, the second tap
      // must count for nothing.
      if (way === bpms.cancel) await button(page, general.yes).dblclick();
      await expect(page.getByText(exceptions.outcomeUnknown)).toHaveCount(before + 1);
      await expect(button(page, way)).toHaveCount(0);
    }
    await button(page, CALL_BACK[language]).click();
    await button(page, bpms.cancel).click();
    await button(page, general.yes).click();
    await expect(page.getByText(bpms.cancelled).last()).toBeVisible();
    // The element that holds the number, in the digits of the language, has to name it as the
    // reference number as well.
    await expect(page.getByText(written('4711', language))).toHaveText(new RegExp(bpms.referenceNumberTitle));
    await expect(page.getByText(bpms.successReceipt)).toHaveCount(0);
    await button(page, bpms.endOfProcess).click();
    const requests = await ask<string[]>('requests');
    // Three rounds, three requests, though the first two rounds were tapped twice.
    expect(requests.filter(request => request.includes('startProcess'))).toHaveLength(3);
  });
