import type {AnswerOf} from '../../src/server/Services';
import {nothing, route} from '../route';
import {spoken} from '../words';

export const customerRoutes = [
  route('customer', 'get', 'customers/note', nothing, ({bank, request}): AnswerOf<'getBankNote'> => ({
    note: bank.note && spoken(bank.note, request),
  })),
];
