import type {Payment} from '../Payments';
import {billTypeOf} from '../purchases/billNumbers';
import type {Words} from '../words';
import {billTitles} from './billTitles';
import {paidServices} from './paymentServices';

interface Institution {
  id: string;
  title: Words;
}

/** Whoever is paid by the number that stands on the bill: the companies behind the bills, and the paid services. */
export const institutions: Institution[] = [
  ...Object.entries(billTitles)
    .filter(([type]) => type !== 'UNKNOWN' && type !== 'CUSTOM')
    .map(([id, title]) => ({id, title})),
  ...paidServices.map(({id, title}) => ({id: String(id), title})),
];

/** The institution that a payment went to, if it went to one. */
export const institutionOf = ({service, destination}: Payment): string | undefined => {
  if (service === 'BILL') return billTypeOf(destination.split('/')[0] ?? '');
  return service === 'THIRD_PARTY' ? destination.split(' ')[0] : undefined;
};
