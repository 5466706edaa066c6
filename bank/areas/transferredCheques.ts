import {z} from 'zod';
import type {AnswerOf} from '../../src/server/Services';
import type {TransferredSheetStatus} from '../../src/server/services/transferredCheques';
import {depositOf, type TransferredCheque} from '../Customer';
import {otherBanks} from '../data/otherBanks';
import {isWithinDays} from '../days';
import {isBetween} from '../isBetween';
import {route, wordOf} from '../route';
import {spoken} from '../words';

const text = z.string();
const day = z.iso.date();
const whole = z.coerce.number().int().nonnegative();

/** An object within a query arrives as JSON text. */
const bank = text.transform(sent => z.strictObject({code: text, name: text}).parse(JSON.parse(sent)));

const ORDERS: Record<string, (cheque: TransferredCheque) => number> = {
  CHEQUE_NUMBER: ({serialNumber}) => Number(serialNumber),
  CHEQUE_DATE: ({written}) => written,
  CHEQUE_TRANSFERRED_DATE: ({paidIn}) => paidIn,
  CHEQUE_CASH_DATE: ({collected = 0}) => collected,
};

export const transferredChequeRoutes = [
  route(
    'customer',
    'get',
    'customers/getBankList',
    z.strictObject({offset: whole, length: whole}),
    ({fields: {offset, length}, request}): AnswerOf<'getIncludedBanks'> => ({
      list: otherBanks
        .slice(offset, offset + length)
        .map(({code, name}) => ({code, name: spoken(name, request)})),
    }),
  ),
  route(
    'customer',
    'get',
    'cheque/transferList',
    z.strictObject({
      depositNumber: text,
      length: whole,
      fromSheetSerialNumber: text.optional(),
      toSheetSerialNumber: text.optional(),
      // Misleading names: "pass" is the cheque's own date, "register" when its money came, "issue" when it was paid in.
      fromPassDate: day.optional(),
      toPassDate: day.optional(),
      fromRegisterDate: day.optional(),
      toRegisterDate: day.optional(),
      fromIssueDate: day.optional(),
      toIssueDate: day.optional(),
      fromAmount: text.optional(),
      toAmount: text.optional(),
      includedBank: bank.optional(),
      filedOrder: z.enum(Object.keys(ORDERS)).default('CHEQUE_TRANSFERRED_DATE'),
      order: z.enum(['ASC', 'DESC']).default('DESC'),
      statuses: wordOf<TransferredSheetStatus>().optional(),
    }),
    (call): AnswerOf<'getTransferChequeList'> => {
      const {fields, customer, request} = call;
      const {number} = depositOf(customer, fields.depositNumber);
      const found = (customer.transferredCheques ?? []).filter(
        ({depositNumber, serialNumber, amount, drawnOn, status, ...dates}) =>
          depositNumber === number &&
          isBetween(Number(serialNumber), fields.fromSheetSerialNumber, fields.toSheetSerialNumber) &&
          isBetween(amount, fields.fromAmount, fields.toAmount) &&
          isWithinDays(dates.written, fields.fromPassDate, fields.toPassDate) &&
          isWithinDays(dates.collected, fields.fromRegisterDate, fields.toRegisterDate) &&
          isWithinDays(dates.paidIn, fields.fromIssueDate, fields.toIssueDate) &&
          (!fields.includedBank || fields.includedBank.code === drawnOn.code) &&
          (!fields.statuses || fields.statuses === status),
      );
      const valueOf = ORDERS[fields.filedOrder]!;
      const direction = fields.order === 'ASC' ? 1 : -1;
      return {
        sheets: found
          .sort((one, other) => direction * (valueOf(one) - valueOf(other)))
          .slice(0, fields.length)
          .map(({serialNumber, amount, drawnOn, status, written, due, paidIn}) => ({
            serialNumber,
            amount,
            currency: 'IRR',
            thirdPartyBank: spoken(drawnOn.name, request),
            sheetDate: written,
            issueDate: due,
            passDate: paidIn,
            status,
          })),
      };
    },
  ),
];
