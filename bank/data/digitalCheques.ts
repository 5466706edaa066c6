import type {DigitalChequeStatus} from '../../src/server/services/digitalCheques';
import type {ChequeRegister, Person} from '../ChequeRegister';
import type {Customer} from '../Customer';
import {DAY} from '../days';

const STATUSES: DigitalChequeStatus[] = [
  'ISSUING_IS_WAITED',
  'ISSUED',
  'TRANSFERING_IS_WAITED',
  'WAITING_FOR_SIGNATURE',
  'CASHED',
  'CANCELED',
  'RETURNED',
  'PART_RETURNED',
];

const toPerson = ({gender, nationalCode}: Customer): Person => ({
  personalityType: gender === 'LEGAL' ? 'LEGAL' : 'ACTUAL',
  nationalId: nationalCode,
});

/**
 * Each of the customers has issued cheques to the next, who may have passed them on to the one after: one in each
 * state, on the first sheets of the issuer's newest book.
 */
export const issueDigitalCheques = (register: ChequeRegister, customers: readonly Customer[]): void =>
  customers.forEach((issuer, index) => {
    const [holder, next] = [1, 2].map(step => toPerson(customers[(index + step) % customers.length]!));
    const {sheets} = issuer.chequeBooks!.at(-1)!;
    STATUSES.forEach((status, place) => {
      const {sayadId} = sheets[place]!;
      const amount = (place + 1) * 45_000_000;
      const dueDate = new Date(Date.now() + (30 + place * 11) * DAY).toISOString().slice(0, 10);
      register.issue(
        issuer,
        {
          sayadId,
          amount,
          dueDate: `${dueDate}T00:00:00.000Z`,
          description: 'اجاره انبار',
          reasonCode: 'RNPA',
        },
        [holder!],
      );
      const cheque = register.find(sayadId);
      if (status === 'ISSUING_IS_WAITED') return;
      cheque.holders = [holder!];
      cheque.receivers = [{...holder!, answer: 'ACCEPTED', answered: Date.now() - 20 * DAY}];
      if (status === 'TRANSFERING_IS_WAITED') cheque.receivers = [{...next!, answer: 'NO_ACTION'}];
      cheque.status = status;
    });
  });
