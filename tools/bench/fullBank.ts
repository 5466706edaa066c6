import {Bank} from '../../bank/Bank';
import {SALARY} from '../../bank/data/customers/sara';
import {productsOf} from '../../bank/data/products';
import {openServer, type RunningBank} from '../../bank/server';

const CARDS = 50;
const CONTACTS = 2000;

/** A bank where Sara has as much as a customer ever has. */
export const startFullBank = (): Promise<RunningBank> => {
  const bank = new Bank('narvan');
  const sara = bank.customers.find('sara')!;
  const {card} = productsOf(bank.codes);
  for (let number = sara.cards.length; number < CARDS; number++)
    sara.cards.push(card(String(200_000_000 + number), SALARY));
  sara.contacts = Array.from({length: CONTACTS}, (_, number) => ({
    id: String(number),
    firstName: `${String.fromCharCode(65 + (number % 26))}${number}`,
    lastName: 'Ahmadi',
    infoList: [{title: '', type: 'CARD', value: card(String(300_000_000 + number), SALARY).pan}],
  }));
  return openServer(bank);
};
