/*
 * Tests how a customer gets a digital certificate and signs with it, both requests of the bank and
 * logins. The tests play two sides: `cause` and `order` make things happen at the bank, the page
 * shows what the customer sees of them, and `ask` reads what the bank has recorded in the end. A
 * certificate comes first, because signing without one is refused; its success message is closed
 * before the test goes on. `openRequest` and `answer` then form a pair for requests, while
 * `signInVain` and `signLogin` are the failing and the succeeding way through the login form.
 */
import type {Page} from '@playwright/test';
import {enrol, getCertificate, markCertificateAsUsed, MINA, openSigning} from './certificate';
import {expect, test, type Cause} from './fixtures';
import {confirm, endSession, logInAgain, passwordOf, typePassword, words, type Language} from './logIn';
import {payButton, readNotDone, tapOn, typeSecondPassword} from './steps';
import {en_us, fa_ir} from './texts';
import {chooseSource, enterAmount, enterDestination} from './transferSteps';

/**
 * Serves both for enrolling the certificate and for addressing a request. The two have to agree: a
 * request addressed to MINA stays pending when the holder of this number confirms it.
 */
const SARA = '989121530274';

/**
 * What the page must show, written out by hand, so a new wording in the app has to be repeated
 * here. `choices` maps the name of a field to the option picked in it. The order in `account`
 * matters, since the sign-up test takes its three labels by position.
 */
const TEXTS = {
  fa_ir: {
    active: 'امضای دیجیتال شما فعال شد',
    confirm: 'تأیید',
    deny: 'رد',
    confirmed: 'عملیات تأیید شد',
    rejected: 'عملیات رد شد',
    owner: 'نیما رستمی',
    amount: '۱۲,۵۰۰,۰۰۰ ریال',
    choices: {'محل تولد': 'تهران', 'محل صدور شناسنامه': 'کرج', دین: 'اسلام'},
    next: 'مرحله بعد',
    account: ['نام کاربری', 'رمز عبور', 'تکرار رمز عبور'],
    signUp: 'ثبت‌نام',
    close: 'بستن',
    mismatch: 'رمز عبور و تکرار آن یکسان نیست',
    deposit: 'افتتاح سپرده',
    depositKind: 'نوع سپرده',
  },
  en_us: {
    active: 'Your digital signature is now active',
    confirm: 'Confirm',
    deny: 'Deny',
    confirmed: 'The operation has been confirmed',
    rejected: 'The operation has been rejected',
    owner: 'Nima Rostami',
    amount: '12,500,000 Rial',
    choices: {'Place of birth': 'Tehran', 'Place of issue of your ID': 'Karaj', Religion: 'Islam'},
    next: 'Next step',
    account: ['Username', 'Password', 'Repeat password'],
    signUp: 'Sign up',
    close: 'Close',
    mismatch: 'The passwords do not match',
    deposit: 'Open a deposit',
    depositKind: 'Kind of deposit',
  },
} as const;

/**
 * Without `exact`, Playwright matches any part of a name and ignores case, so a short name such as
 * "Confirm" could hit a longer one as well.
 */
const tap = (page: Page, name: string) => page.getByRole('button', {name, exact: true}).click();

/** The bank asks a customer to sign a transfer, and the customer opens the message. */
const openRequest = async (page: Page, cause: Cause, transactionId: string, mobileNumber: string) => {
  // The number 12500000 appears on the page as `amount` of TEXTS, grouped and in the digits of the
  // language, and the destination's name as `owner`. Whoever changes one of them here must change
  // the expected text too.
  await cause('signingRequests', {
    mobileNumber,
    notification: {title: transactionId, body: 'Transfer'},
    content: {
      transactionId,
      rawData: `Transfer ${transactionId}`,
      serviceType: 'NORMAL_TRANSFER',
      amount: 12500000,
      destinationType: 'DEPOSIT',
      destinationValue: '0104-310-5820147-2',
      destinationName: {FA_IR: TEXTS.fa_ir.owner, EN_US: TEXTS.en_us.owner},
    },
  });
  // The transaction's id is also the title of the notification, and thereby the name of its
  // dialog. Two requests within one test therefore need different ids.
  await page.getByRole('dialog', {name: transactionId}).getByLabel('notification_open').click();
};

/**
 * A denial takes the sensor just as a confirmation does, so both go this way. The outcome is left
 * to the caller to check, as the sensor's match may also end in a refusal or a password prompt.
 */
const answer = async (page: Page, name: string) => {
  await tap(page, name);
  await page.getByLabel('sensor_match').click();
};

for (const language of ['fa_ir', 'en_us'] as const) {
  const texts = TEXTS[language];

  test(`a customer gets a certificate and answers the bank's requests with it, in ${language}`, async ({
    page,
    openAs,
    cause,
    ask,
  }) => {
    await openAs('sara', language);
    await getCertificate(page, SARA, language);
    await expect(page.getByText(texts.active)).toBeVisible();
    // The success message has to be gone before the request arrives; the count of zero waits until
    // it is.
    await page.keyboard.press('Escape');
    await expect(page.getByText(texts.active)).toHaveCount(0);

    await openRequest(page, cause, 'first', SARA);
    await expect(page.getByText(texts.amount)).toBeVisible();
    await expect(page.getByText(texts.owner)).toBeVisible();
    await answer(page, texts.confirm);
    await expect(page.getByText(texts.confirmed)).toBeVisible();

    await openRequest(page, cause, 'second', SARA);
    await answer(page, texts.deny);
    await expect(page.getByText(texts.rejected)).toBeVisible();

    // `toEqual` compares the whole list, so this also proves that there are two requests and no
    // third, in the order in which they were sent.
    const requests = await ask<{status: string}[]>('signingRequests');
    expect(requests.map(({status}) => status)).toEqual(['ACCEPTED', 'REJECTED']);
  });

  test(`somebody new signs up to the bank with a certificate, in ${language}`, async ({page, open}) => {
    await open('narvan', language);
    await getCertificate(page, '0912 000 1122', language);
    // One field after the other: the dialog of options must have closed before the next field is
    // pressed, or it could catch that press.
    for (const [field, option] of Object.entries(texts.choices)) {
      await page.getByRole('button', {name: field}).first().click();
      await tap(page, option);
      await expect(page.getByRole('dialog')).toHaveCount(0);
    }
    await tap(page, texts.next);
    // `exact` is needed here because "Password" is also part of "Repeat password", and likewise in
    // Persian. The elements of a mapped array may be undefined for the compiler, hence the
    // exclamation marks below.
    const [username, password, repeatPassword] = texts.account.map(name =>
      page.getByLabel(name, {exact: true}),
    );
    await username!.fill('neda');
    await password!.fill('Neda#2026!x');
    // Differs from the password in its last character only, y for x, which must be enough for the
    // alert. Further down `fill` replaces the whole text, so both fields agree.
    await repeatPassword!.fill('Neda#2026!y');
    await tap(page, texts.signUp);
    await expect(page.getByRole('alertdialog')).toContainText(texts.mismatch);
    await tap(page, texts.close);
    await repeatPassword!.fill('Neda#2026!x');
    await tap(page, texts.signUp);
    await tap(page, texts.deposit);
    await expect(page.getByRole('button', {name: texts.depositKind}).first()).toBeVisible();
    // Looks for the part that both typed versions share, so neither the password nor the mistaken
    // repetition may be in the storage. The spread turns the storage into a plain object with its
    // entries.
    expect(await page.evaluate(() => JSON.stringify({...localStorage}))).not.toContain('Neda#2026');
  });
}

const tables = {fa_ir, en_us};

/** Mina logs in, signs, and closes the form to do what she reads there. */
const signInVain = async (page: Page, language: Language, reason: string) => {
  await typePassword(page, 'mina', undefined, language);
  await page.getByLabel('sensor_match').click();
  // The alert of an earlier attempt may still be in view, so the reason picks out the right one.
  await expect(page.getByRole('alert').filter({hasText: reason})).toBeVisible();
};

/**
 * Expects a certificate that the bank no longer takes. The order of the two attempts counts: the
 * first yields the general signature error, and only the second the advice that the certificate
 * was refused. After renewal the message is closed, so a login can follow at once.
 */
const replaceCertificate = async (page: Page, language: Language) => {
  const {buttons, congratulationMessage3, errors} = tables[language].digitalSigning;
  await signInVain(page, language, tables[language].exceptions.digital_signature_error);
  await signInVain(page, language, errors.certificateRefused);
  await page.getByLabel('modal_close_button').click();
  await openSigning(page, language);
  await tap(page, buttons.renew);
  await enrol(page, MINA);
  await expect(page.getByText(congratulationMessage3)).toBeVisible();
  await page.keyboard.press('Escape');
};

/**
 * Stops where the switch appears after the signature. The login is not complete by then: a test
 * that needs the home screen calls `confirm` next.
 */
const signLogin = async (page: Page, language: Language) => {
  await typePassword(page, 'mina', undefined, language);
  await page.getByLabel('sensor_match').click();
  await expect(page.getByRole('switch')).toBeVisible();
};

for (const language of ['fa_ir', 'en_us'] as const)
  test(`who must sign at the login gets a certificate for it, and a new one when that is void, in ${language}`, async ({
    page,
    open,
    cause,
  }) => {
    const {congratulationMessage3, errors} = tables[language].digitalSigning;
    await open('narvan', language);
    // No sensor is touched in this attempt: without a certificate the form gives its reason
    // straight after the password.
    await typePassword(page, 'mina', undefined, language);
    await expect(page.getByText(errors.noCertificate)).toBeVisible();
    await page.getByLabel('modal_close_button').click();
    await getCertificate(page, MINA, language);
    await expect(page.getByText(congratulationMessage3)).toBeVisible();
    await page.keyboard.press('Escape');
    await signLogin(page, language);

    // No language is passed this time, yet the same texts are expected below, so the choice must
    // outlast the reopening.
    await open('narvan');
    await cause('voidCertificates');
    await replaceCertificate(page, language);
    await signLogin(page, language);
  });

test('who cannot sign after the end of a session reads on the login page, too, how to get a certificate', async ({
  page,
  open,
  cause,
}) => {
  await open('narvan', 'en_us');
  await typePassword(page, 'mina', undefined, 'en_us');
  await expect(page.getByText(en_us.digitalSigning.errors.noCertificate)).toBeVisible();
  await page.getByLabel('modal_close_button').click();
  await getCertificate(page, MINA);
  await expect(page.getByText(TEXTS.en_us.active)).toBeVisible();
  await page.keyboard.press('Escape');
  await signLogin(page, 'en_us');
  await confirm(page);
  await expect(page.getByRole('heading', {name: 'Mina'})).toBeVisible();
  await cause('voidCertificates');
  await endSession(page, cause);
  const advice = page.getByText(en_us.digitalSigning.errors.certificateRefused);
  // The same two steps as in `replaceCertificate`, but on the page that asks for the password
  // after the session's end. The password is filled in anew for each attempt.
  for (const reason of [page.getByText(en_us.exceptions.digital_signature_error), advice]) {
    await page.getByRole('textbox', {name: 'Password'}).fill(passwordOf('mina'));
    await tap(page, 'Log in');
    await page.getByLabel('sensor_match').click();
    await expect(reason).toBeVisible();
  }
  await tap(page, 'Cancel');
  // By the time the login opens, the notice of the former page has faded.
  await tap(page, words.en_us.login);
  await expect(page.getByLabel('login_form_username_textInput')).toBeVisible();
  await expect(advice).toBeVisible();
});

test('on a phone that knows no customer, the bank tells whose certificate it is', async ({page, open}) => {
  await open('narvan', 'en_us');
  await getCertificate(page, SARA);
  await expect(page.getByRole('button', {name: 'Next step'})).toBeVisible();
  // Puts the login into the same state as a void certificate does, so `replaceCertificate` meets
  // the two reasons it waits for.
  await markCertificateAsUsed(page);
  await open('narvan');
  await replaceCertificate(page, 'en_us');
  // As if the phone had ended the app before it could store how the customer got the certificate.
  await page.evaluate(() => localStorage.removeItem('digitalSigningCertificateType'));
  // Starts the app without the removed entry. The login below succeeds only if the app can do
  // without it.
  await open('narvan');
  await signLogin(page, 'en_us');
});

test.describe('a request that the end of the session has closed', () => {
  // Leads each test to the same point: the customer has confirmed a request, the bank has found
  // the session expired, and the password is asked for. The amount must have left the page by
  // then, not just be covered, as a count of zero allows no hidden element either.
  test.beforeEach(async ({page, openAs, cause}) => {
    await openAs('sara', 'en_us');
    await getCertificate(page, SARA);
    await page.keyboard.press('Escape');
    await openRequest(page, cause, 'first', SARA);
    await expect(page.getByText('12,500,000 Rial')).toBeVisible();
    // Not earlier: the home screen below may ask the bank by itself.
    await cause('expireSessions');
    await answer(page, 'Confirm');
    await expect(page.getByRole('textbox', {name: 'Password'})).toBeVisible();
    await expect(page.getByText('12,500,000 Rial')).toHaveCount(0);
  });

  test('is there again after the password, and waits', async ({page, ask}) => {
    await logInAgain(page);
    await readNotDone(page);
    await expect(page.getByText('12,500,000 Rial')).toBeVisible();
    // Still pending, so the confirmation given before the password was not sent again by itself.
    // The customer has to answer a second time.
    expect(await ask<object[]>('signingRequests')).toMatchObject([{status: 'PENDING'}]);
    await answer(page, 'Confirm');
    await expect(page.getByText(TEXTS.en_us.confirmed)).toBeVisible();
  });

  test('is not for the next customer', async ({page}) => {
    await tap(page, 'Cancel');
    await readNotDone(page);
    await typePassword(page, 'bamdad', undefined, 'en_us');
    await tap(page, en_us.digitalSigning.acceptLoginWithNewUsername);
    await page.getByLabel('confirm_button').click();
    // Waiting for the heading first gives the next line its meaning: on a page still loading, the
    // amount would be missing anyway.
    await expect(page.getByRole('heading', {name: 'Bamdad'})).toBeVisible();
    await expect(page.getByText('12,500,000 Rial')).toHaveCount(0);
  });
});

test('whose answer may have reached the bank cannot give another one', async ({
  page,
  openAs,
  cause,
  order,
  ask,
}) => {
  await openAs('sara', 'en_us');
  await getCertificate(page, SARA);
  await page.keyboard.press('Escape');
  // Has to be arranged before the customer confirms, as it applies to the next such call. The bank
  // carries the call out but its answer does not arrive: the page speaks of an unknown outcome
  // while the status is already ACCEPTED.
  await order({next: {call: 'digitalSignature/confirm', outcome: 'answerLost'}});
  await openRequest(page, cause, 'first', SARA);
  await answer(page, 'Confirm');
  await expect(page.getByText(en_us.digitalSignatureConfirm.outcomeUnknown)).toBeVisible();
  await expect(page.getByText('12,500,000 Rial')).toHaveCount(0);
  expect(await ask<object[]>('signingRequests')).toMatchObject([{status: 'ACCEPTED'}]);
});

test('one tap too many on a request pays nothing in the sheet below it', async ({
  page,
  openAs,
  cause,
  ask,
}) => {
  // Installed before the app opens, so that the app's timers run on the controlled clock from the
  // start.
  await page.clock.install();
  await openAs('sara', 'en_us');
  await getCertificate(page, SARA);
  await expect(page.getByText(TEXTS.en_us.active)).toBeVisible();
  await page.keyboard.press('Escape');
  // An amount unlike that of the request, so the pay button of the sheet can be told by its name
  // from anything in the request above it.
  await enterAmount(page, 1_500_001, 'en_us');
  await enterDestination(page, 'deposit', 'en_us');
  await chooseSource(page, 'deposit', 'en_us');
  await typeSecondPassword(page);
  await openRequest(page, cause, 'first', SARA);
  await tap(page, 'Confirm');
  // While the request covers the sheet, the button is hidden from the accessibility tree, and a
  // search by role would skip it without `includeHidden`.
  const below = page.getByRole('button', {name: /^Transfer 1,500,001/, includeHidden: true}).last();
  await tapOn(page, page.getByLabel('sensor_match'), payButton(page), {place: below});
  expect(await ask('signingRequests')).toMatchObject([{status: 'ACCEPTED'}]);
  expect(await ask('payments')).toEqual([]);
  // A deliberate press still pays. This shows that the sheet survived the request and that the
  // empty list of payments was not due to a dead button.
  await payButton(page).click();
  await expect(page.getByRole('heading', {name: en_us.transfer.successTransfer})).toBeVisible();
});

test('a request of somebody else can be neither confirmed nor lost', async ({page, openAs, cause, ask}) => {
  await openAs('sara', 'en_us');
  await getCertificate(page, SARA);
  await page.keyboard.press('Escape');
  // Addressed to MINA, though the certificate on this phone was issued for SARA. The refusal must
  // leave the request both on the page and pending at the bank.
  await openRequest(page, cause, 'first', MINA);
  await answer(page, 'Confirm');
  await expect(page.getByText('The digital signature was not accepted')).toBeVisible();
  await expect(page.getByText('12,500,000 Rial')).toBeVisible();
  expect(await ask<object[]>('signingRequests')).toMatchObject([{status: 'PENDING'}]);
});
