import {expiryIn} from '../cardExpiry';
import type {Card, Deposit} from '../Customer';
import {cardNumber, ibanOf} from '../numbers';
import {hashSecret} from '../secrets';
import {words, type Words} from '../words';
import {DEMO_CARDS} from './customers/DemoCustomer';
import type {BankCodes} from './ownBanks';

const branch = {code: '104', name: words('شعبه میدان ونک', 'Vanak Square branch')};

export const demoPin = hashSecret(DEMO_CARDS.pin);

/** Makes deposits and cards with this bank's codes. Pass only what differs from a usual one. */
export const productsOf = ({cardPrefix, ibanCode}: BankCodes) => ({
  deposit: (
    number: string,
    title: Words,
    rest: Pick<Deposit, 'type' | 'groupType' | 'openedWith'> & Partial<Deposit>,
  ): Deposit => ({
    number,
    iban: ibanOf(ibanCode, number),
    currency: 'IRR',
    title,
    status: 'OPEN',
    branch,
    withdrawalMethods: ['CARD'],
    ownerType: 'HAGHIGHI',
    canBeSource: true,
    canBeDestination: true,
    ...rest,
  }),

  /** `nineDigits` stand between the bank's six digits and the check digit. */
  card: (nineDigits: string, depositNumber: string, rest: Partial<Card> = {}): Card => ({
    pan: cardNumber(cardPrefix + nineDigits),
    depositNumber,
    type: 'DEBIT',
    status: 'OK',
    expires: expiryIn(3, 5),
    cvv2: DEMO_CARDS.cvv2,
    pin: demoPin,
    ...rest,
  }),
});

export type Products = ReturnType<typeof productsOf>;
