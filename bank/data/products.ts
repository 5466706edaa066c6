import type {Deposit} from '../Customer';
import {ibanOf} from '../numbers';
import {words, type Words} from '../words';

/** The codes of the two banks that the app is built for here: this one server serves both. */
export const NARVAN = {cardPrefix: '909701', ibanCode: '096'};
export const SEPIDAR = {cardPrefix: '909702', ibanCode: '097'};

const branch = {code: '104', name: words('شعبه میدان ونک', 'Vanak Square branch')};

/** A deposit of a common kind: what differs is given. */
export const deposit = (
  number: string,
  bank: typeof NARVAN,
  title: Words,
  rest: Pick<Deposit, 'type' | 'groupType' | 'openedWith'> & Partial<Deposit>,
): Deposit => ({
  number,
  iban: ibanOf(bank.ibanCode, number),
  currency: 'IRR',
  title,
  status: 'OPEN',
  branch,
  withdrawalMethods: ['CARD'],
  ownerType: 'HAGHIGHI',
  canBeSource: true,
  canBeDestination: true,
  ...rest,
});
