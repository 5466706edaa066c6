/** @jest-environment node */
import {connect, logIn, Services, resume} from '../testing/connect';

import {createOtpGenerator} from '../../src/domain/otp/generator';
import {printedExpiry} from '../cardExpiry';
import {demoCustomers} from '../customers';
import {DEMO_CARDS, DEMO_SECOND_PASSWORD} from '../data/customers/DemoCustomer';
import type {Card} from '../Customer';

/**
 * Exactly as many wrong tries as it takes to lock a secret: the tests expect the right one to be
 * refused straight after these five.
 */
const WRONG = ['11111', '22222', '33333', '44444', '55555'];

/**
 * Read while the module loads, before a test changes any customer.
 */
const passwordOfArash = demoCustomers.find(({username}) => username === 'arash')!.password;

/**
 * What a card read asks for. `DEMO_CARDS` brings the right PIN along, so a test that wants another
 * one has to put its `pin` after this spread.
 */
const secretsOf = ({pan, expires}: Card) => ({pan, ...DEMO_CARDS, expirationDate: printedExpiry(expires)});

test('after a few wrong PINs not even the right one opens the card', async () => {
  const bank = await connect();
  await logIn('sara');
  const secrets = secretsOf(bank.customers.find('sara')!.cards[0]!);
  const read = (pin: string) => Services.getTransactionsListByCardInfo({...secrets, pin});
  // Shows that the card data and PIN are good, so the later refusal can only come from the wrong
  // tries.
  await read(DEMO_CARDS.pin);
  for (const pin of WRONG) await expect(read(pin)).rejects.toThrow('authentication_error');
  // The error differs from that of a wrong PIN: the card itself is now closed.
  await expect(read(DEMO_CARDS.pin)).rejects.toThrow('card_disable_status');
});

test('a new login gives no new tries at the code by SMS', async () => {
  const bank = await connect();
  // Takes the six digits that end the newest message. It reads at the moment of the call, so it
  // has to follow `ask`.
  const code = () => /\d{6}$/.exec(bank.sentMessages.at(-1)!.text)![0];
  // Each round logs in afresh and has a new code sent, so the count of wrong tries must outlive
  // both the session and the code.
  const ask = async () => {
    await logIn('navid');
    const source = {type: 'CHANNEL', value: 'MOBILE_SERVICES_GPRS'} as const;
    await Services.generateCheckedTicket({serviceInfo: {type: 'TWO_PHASE_LOGIN', source}});
  };
  await ask();
  await Services.twoFactorLogin({ticket: code()});
  for (const ticket of WRONG) {
    await ask();
    await expect(Services.twoFactorLogin({ticket})).rejects.toThrow('ticket_error');
  }
  await ask();
  // This code is fresh and right, and is refused all the same.
  await expect(Services.twoFactorLogin({ticket: code()})).rejects.toThrow('block_user_error');
});

describe('knowing one secret gives no new tries at another:', () => {
  // Alternates a wrong try at one secret with a use of another that the guesser knows. If success
  // with the known one cleared the count of the other, five wrong tries would never add up.
  // Failures are swallowed because only the check after the loop matters.
  const guess = async (wrong: (secret: string) => Promise<unknown>, known: () => Promise<unknown>) => {
    for (const secret of WRONG) {
      await wrong(secret).catch(() => undefined);
      await known().catch(() => undefined);
    }
  };
  const newPassword = 'Bahar2026';

  test('the user name, at the password', async () => {
    await connect();
    await logIn('sara');
    // Here the current user name is the known secret. The wanted name is that of another demo
    // customer.
    await guess(
      currentPassword => Services.changeUserPassword({currentPassword, newPassword}),
      () => Services.changeUsername({currentUserName: 'sara', newUserName: 'arash'}),
    );
    await expect(Services.changeUserPassword({currentPassword: 'Sara@1234', newPassword})).rejects.toThrow(
      'block_user_error',
    );
  });

  test('the password, at the second password', async () => {
    await connect();
    await logIn('sara');
    await guess(
      currentPassword => Services.changeUserSecondPassword({currentPassword, newPassword}),
      () => logIn('sara'),
    );
    const currentPassword = DEMO_SECOND_PASSWORD;
    await expect(Services.changeUserSecondPassword({currentPassword, newPassword})).rejects.toThrow(
      'block_user_error',
    );
  });

  test('a login whose name is the number of a card, at its PIN', async () => {
    const bank = await connect();
    const secrets = secretsOf(bank.customers.find('sara')!.cards[0]!);
    await logIn('arash');
    // Now one string is both arash's user name and the number of sara's card. His successful
    // logins must not clear the wrong tries at her PIN.
    await Services.changeUsername({currentUserName: 'arash', newUserName: secrets.pan});
    await guess(
      pin => Services.getTransactionsListByCardInfo({...secrets, pin}),
      () => Services.login({username: secrets.pan, password: passwordOfArash}),
    );
    // `secrets` still holds the right PIN from `DEMO_CARDS`.
    await expect(Services.getTransactionsListByCardInfo(secrets)).rejects.toThrow('card_disable_status');
  });
});

test('a PIN by SMS is good once', async () => {
  const bank = await connect();
  await logIn('sara');
  const secrets = secretsOf(bank.customers.find('sara')!.cards[0]!);
  await Services.requestOtp({pan: secrets.pan});
  const pin = /\d+$/.exec(bank.sentMessages.at(-1)!.text)![0];
  const read = () => Services.getTransactionsListByCardInfo({...secrets, pin});
  await read();
  await expect(read()).rejects.toThrow('authentication_error');
});

test('a generator opens only the cards that are switched on', async () => {
  const bank = await connect();
  await logIn('sara');
  const {cif, cards} = bank.customers.find('sara')!;
  const secrets = secretsOf(cards[0]!);
  // The customer has a generator from here on, but the card is not yet switched to it.
  const {secret, length, period} = bank.generators.add(cif, 'CARD_SECOND_PASSWORD');
  const codes = createOtpGenerator(secret, {otpLength: length, otpGenerationPeriod: period});
  const read = () => Services.getTransactionsListByCardInfo({...secrets, pin: codes.codeAt(Date.now())});
  // The code itself is right. After the switch below, the same call succeeds.
  await expect(read()).rejects.toThrow('authentication_error');
  await Services.changeCardOtpStatus({
    pan: secrets.pan,
    otpType: 'CARD_SECOND_PASSWORD',
    cardOtpStatusType: 'ACTIVE',
  });
  await read();
});

test('whoever knew the old password is out', async () => {
  await connect();
  // Two sessions of one customer. The later login is the current one, so the password is changed
  // from `here`.
  const elsewhere = await logIn('sara');
  const here = await logIn('sara');
  await Services.changeUserPassword({currentPassword: 'Sara@1234', newPassword: 'Bahar2026'});
  // The session that changed the password goes on working.
  await Services.getAllCards();
  resume(elsewhere);
  await expect(Services.getAllCards()).rejects.toThrow('session_expire_error');
  resume(here);
  await Services.getAllCards();
});
