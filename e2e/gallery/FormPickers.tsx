/*
 * Logs a customer in, then draws the pickers and prints their answers in one status line on
 * confirm. Each of the first four pickers keeps its own answer, and `read` collects them through
 * the refs. The definitions are given as booleans, as text and as a list of text, so the pickers
 * have to accept all these forms.
 */
import {useRef, useState} from 'react';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomText} from '../../src/components/basics/CustomText';
import {CustomCardPicker} from '../../src/components/pickers/CustomCardPicker';
import {CustomDepositPicker} from '../../src/components/pickers/CustomDepositPicker';
import {CustomIbanPicker} from '../../src/components/pickers/CustomIbanPicker';
import {CustomLoanPicker} from '../../src/components/pickers/CustomLoanPicker';
import {i18n} from '../../src/i18n/i18n';
import {logIn} from './customer';

/** Pickers of the customer's deposits, cards, loans and IBANs, for forms that the bank defines. */
export const FormPickers = () => {
  // Passed as a lazy initial value, `logIn` runs during the first render, before the pickers below
  // are drawn. An effect would run too late for that, after their first render. The state itself
  // is not used.
  useState(logIn);
  const deposit = useRef<CustomDepositPicker>(null);
  const card = useRef<CustomCardPicker>(null);
  const loan = useRef<CustomLoanPicker>(null);
  const iban = useRef<CustomIbanPicker>(null);
  const [values, setValues] = useState('');
  // The order is deposit, card, loan, IBAN; an unanswered picker leaves '-' in its place.
  const read = () =>
    setValues([deposit, card, loan, iban].map(field => field.current?.getValue().value || '-').join(' '));
  return (
    <>
      <CustomDepositPicker ref={deposit} required definitionValues={{CONTACT_DEPOSIT: ['true']}} />
      <CustomCardPicker ref={card} minLength={16} maxLength={16} definitionValues={{CONTACT_CARD: true}} />
      <CustomLoanPicker ref={loan} hasIbanContacts definitionValues={{CONTACT_LOAN: true, PAID_LOAN: true}} />
      <CustomIbanPicker ref={iban} definitionValues={{CONTACT_IBAN: 'true'}} />
      <CustomIbanPicker type="CONSTANT" defaultValue={['IR620540102680020817909002']} />
      <CustomButton title={i18n('general.confirm')} onPress={read} />
      <CustomText role="status">{values}</CustomText>
    </>
  );
};
