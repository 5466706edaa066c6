import type {TopUpOperator, TopUpPreview} from '../../src/server/services/topUp';
import {words, type Words} from '../words';

interface Operator extends Omit<TopUpOperator, 'title'> {
  /** Its name in previews and receipts. */
  id: TopUpPreview['operator']['id'];
  name: Words;
}

const each = (start: string, lastDigits: string): string[] => [...lastDigits].map(digit => start + digit);

/** In rials. */
const charges = [20_000, 50_000, 100_000, 200_000];

export const operators: readonly Operator[] = [
  {
    operator: 'mci',
    id: 'MCI',
    name: words('همراه اول', 'Hamrahe Aval'),
    prefixes: [...each('091', '0123456789'), ...each('099', '01234')],
    charges: [10_000, ...charges],
  },
  {
    operator: 'irancell',
    id: 'MTN',
    name: words('ایرانسل', 'Irancell'),
    prefixes: [...each('093', '0356789'), ...each('090', '012345')],
    charges: [...charges, 500_000],
  },
  {
    operator: 'rightel',
    id: 'RIGHTEL',
    name: words('رایتل', 'Rightel'),
    prefixes: each('092', '0123'),
    charges,
  },
];
