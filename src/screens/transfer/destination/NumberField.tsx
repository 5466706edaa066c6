/*
 * Picks the input and the placeholder that suit the kind of destination, and passes the form's
 * field on to that input.
 */
import {CardNumberInput} from '../../../components/inputs/CardNumberInput';
import {DepositInput} from '../../../components/inputs/DepositInput';
import {IbanInput} from '../../../components/inputs/IbanInput';
import type {FormField} from '../../../core/Form';
import type {DestinationKind} from '../../../domain/transfers/types';
import {i18n} from '../../../i18n/i18n';

/**
 * A new kind of destination needs an entry here, since NumberField looks up its input without a
 * fallback. The constant assertion keeps the placeholders literal text keys instead of plain
 * strings.
 */
const INPUTS = {
  CARD: {Input: CardNumberInput, placeholder: 'transfer.destinationCard'},
  DEPOSIT: {Input: DepositInput, placeholder: 'transfer.destinationDeposit'},
  IBAN: {Input: IbanInput, placeholder: 'transfer.destinationIban'},
} as const;

/** The field for a destination's number; the one for cards can also scan it. */
export const NumberField = ({kind, ...field}: FormField & {kind: DestinationKind}) => {
  const {Input, placeholder} = INPUTS[kind];
  return <Input {...field} placeholder={i18n(placeholder)} />;
};
