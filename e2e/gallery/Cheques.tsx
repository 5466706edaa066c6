/*
 * Shows the picker for a type of person and the preview of a cheque. The chosen type only goes to
 * the status line; the preview doesn't depend on it.
 */
import {useState} from 'react';
import {CustomText} from '../../src/components/basics/CustomText';
import {ChequePreview} from '../../src/screens/cheque/digital/ChequePreview';
import {PersonalTypePicker} from '../../src/screens/cheque/digital/PersonalTypePicker';

/**
 * Made once, outside the component, so the preview gets the same objects at each render.
 */
const CHEQUE = {sayadId: '5120440091001001', amount: 9_000_000, currency: 'IRR', dueDate: '2026-12-31'};
const HOLDERS = [{name: 'سارا محمدی', nationalId: '0069514232'}];

/** What the app has for digital cheques and shows nowhere yet. */
export const Cheques = () => {
  const [type, setType] = useState('');
  return (
    <>
      <PersonalTypePicker setPersonalType={setType} />
      <CustomText role="status">{type}</CustomText>
      <ChequePreview cheque={CHEQUE} holders={HOLDERS} />
    </>
  );
};
