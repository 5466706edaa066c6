import {bankOfCard, bankOfIban} from '../../../src/domain/accounts/bankOfNumber';
import {OWN_BANKS} from '../ownBanks';
import {createCustomers} from './';

test.each(['narvan', 'sepidar'] as const)(
  '%s: all cards and deposits are its own, the saved cards are not',
  build => {
    const customers = createCustomers(OWN_BANKS[build]);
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
