import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import type {ChequeBook} from '../../server/services/cheques';
import {readBooks} from './readCheques';

/** More cheque books than anybody has, so that one answer has them all. */
const ALL = 100;

/** The cheque books of a deposit. */
export const loadBooks = async (depositNumber: string): Promise<ChequeBook[]> => {
  const {data} = await Services.getChequeBookList({depositNumber, length: ALL});
  return requireAnswer(readBooks(data.books));
};
