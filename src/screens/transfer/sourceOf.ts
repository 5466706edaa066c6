import {CardUtils} from '../../domain/accounts/CardUtils';
import {DepositUtils} from '../../domain/accounts/DepositUtils';
import type {GivenSource} from '../../domain/payment/PaymentOptions';
import type {SourceKind} from '../../domain/transfers/types';

/** The customer's card or deposit of that number, or the number alone. */
export const sourceOf = (number: string, kind: SourceKind): GivenSource =>
  kind === 'CARD'
    ? {sourceType: kind, source: CardUtils.getCardItemByPan(number) ?? {pan: number}}
    : {
        sourceType: kind,
        source: DepositUtils.getDepositObjectByDepositNumber(number) ?? {depositNumber: number},
      };
