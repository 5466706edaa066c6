/*
 * Draws inputs for the answers that the demands call for, and leaves their values to the form
 * behind the given fields. A second password and a ticket appear by demand, but a one-time
 * password appears by otpOption, so it has no input until that is set. The number for the
 * challenge is held here and not in OtpChallenge, so it survives a switch to the counter and back.
 */
import {useEffect, useState} from 'react';
import type {FormField} from '../../core/Form';
import {Loadable} from '../../core/Loadable';
import type {Demand, OtpOption} from '../../domain/payment/demands';
import {i18n} from '../../i18n/i18n';
import type {PreviewConstraints} from '../../server/services/secondFactors';
import type {TicketRequestData} from '../../server/services/tickets';
import {CustomTextInput} from '../inputs/CustomTextInput';
import {ModernFirstPasswordInput} from '../inputs/ModernFirstPasswordInput';
import {RadioGroup} from '../inputs/RadioGroup';
import {OtpChallenge} from './OtpChallenge';

interface ConstraintsInputProps extends Pick<PreviewConstraints, 'otpChallengeValues'> {
  demands: readonly Demand[];
  /** Of the form that holds the answers. */
  field: (demand: Demand) => FormField;
  otpOption: OtpOption | undefined;
  onOtpOptionChange: (option: OtpOption) => void;
  /** What a ticket is asked for. */
  ticketRequestData?: TicketRequestData;
  onError: (message: string) => void;
}

/** The previews whose number the customer has been shown. */
const shown = new WeakSet<object>();

/** Asks for what the bank demands before it carries something out. */
export const ConstraintsInput = ({
  demands,
  field,
  otpOption,
  onOtpOptionChange,
  ticketRequestData,
  otpChallengeValues,
  onError,
}: ConstraintsInputProps) => {
  // Whoever comes back to this step gets another number: the bank takes one answer to each, and only to its latest.
  const [challenge] = useState(
    () =>
      new Loadable(
        otpChallengeValues && !shown.has(otpChallengeValues) ? otpChallengeValues.first : undefined,
      ),
  );
  // Marked in an effect, so the initial state above still sees a first preview as new. A later
  // mount with the same object starts without a number, and OtpChallenge fetches one as soon as it
  // is drawn.
  useEffect(() => {
    if (otpChallengeValues) shown.add(otpChallengeValues);
  }, [otpChallengeValues]);
  // The challenge stays the same object for the life of this component, so this cleanup belongs to
  // the unmount and not to a change of number.
  useEffect(() => () => challenge.forget(), [challenge]);
  // The order is fixed here, whatever the order of the demands. With one option left there is
  // nothing to choose, and no radio buttons are drawn.
  const options = (['otpCounter', 'otpChallenge'] as const).filter(option => demands.includes(option));
  return (
    <>
      {demands.includes('secondPassword') && (
        <CustomTextInput
          {...field('secondPassword')}
          secureTextEntry
          allowSecureCharacters
          maxLength={20}
          placeholder={i18n('paymentScreen.constraints.secondPassword')}
        />
      )}
      {demands.includes('ticket') && (
        <ModernFirstPasswordInput {...field('ticket')} type="ticket" ticketRequestData={ticketRequestData} />
      )}
      {options.length > 1 && (
        <RadioGroup
          orientation="vertical"
          options={options.map(value => ({value, title: i18n(`paymentScreen.constraints.${value}`)}))}
          defaultSelectedValue={otpOption}
          onSelectionChange={value => onOtpOptionChange(value as OtpOption)}
        />
      )}
      {otpOption === 'otpCounter' && (
        <ModernFirstPasswordInput {...field('otpCounter')} type="otpCounter" maxLength={12} />
      )}
      {otpOption === 'otpChallenge' && (
        <OtpChallenge challenge={challenge} field={field('otpChallenge')} onError={onError} />
      )}
    </>
  );
};
