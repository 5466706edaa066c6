import {readFileSync} from 'node:fs';
import path from 'node:path';
import {bankOfCard, bankOfIban} from '../../../src/domain/accounts/bankOfNumber';
import {buildNames, root} from '../../../tools/exportApp';
import {OWN_BANKS, type OwnBank} from '../ownBanks';
import {createCustomers} from './';

/** A generator of one-time passwords alone shows neither cards nor deposits. */
const isGenerator = (build: string): boolean => {
  const file = readFileSync(path.join(root, 'builds', `${build}.json`), 'utf8');
  return (JSON.parse(file) as {APP_TYPE: string}).APP_TYPE === 'otp';
};

test.each(buildNames().filter(build => !isGenerator(build)))(
  '%s: all cards and deposits are its own, the saved cards are not',
  build => {
    expect(OWN_BANKS).toHaveProperty(build);
    const customers = createCustomers(OWN_BANKS[build as OwnBank]);
    const own = build.toUpperCase();
    const ownBanks = [
      ...customers.flatMap(({cards}) => cards.map(({pan}) => bankOfCard(pan)?.bankName)),
      ...customers.flatMap(({deposits}) => deposits.map(({iban}) => bankOfIban(iban)?.bankName)),
    ];
    expect(new Set(ownBanks)).toEqual(new Set([own]));
    const savedBanks = customers.flatMap(({savedCards}) =>
      savedCards.map(({pan}) => bankOfCard(pan)?.bankName),
    );
    expect(savedBanks).not.toContain(own);
    const numbers = customers.flatMap(({cards}) => cards.map(({pan}) => pan));
    expect(new Set(numbers).size).toBe(numbers.length);
  },
);
