import {useState} from 'react';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {RadioGroup} from '../../../components/inputs/RadioGroup';
import {i18n} from '../../../i18n/i18n';

type PersonalType = 'ACTUAL' | 'LEGAL';

interface PersonalTypePickerProps {
  setPersonalType: (type: PersonalType) => void;
}

/** Whether somebody is a natural person or a company, of which the customer number is asked as well. */
export const PersonalTypePicker = ({setPersonalType}: PersonalTypePickerProps) => {
  const [type, setType] = useState<PersonalType>('ACTUAL');
  const [cif, setCif] = useState('');
  const choose = (chosen: string) => {
    const next = chosen === 'LEGAL' ? 'LEGAL' : 'ACTUAL';
    if (next === 'LEGAL') setCif('');
    setType(next);
    setPersonalType(next);
  };
  return (
    <>
      <RadioGroup
        label={i18n('payCheque.receiverType')}
        options={[
          {title: i18n('payCheque.screens.transfer.actualPersonalityType'), value: 'ACTUAL'},
          {title: i18n('payCheque.screens.transfer.legalPersonalityType'), value: 'LEGAL'},
        ]}
        defaultSelectedValue={type}
        onSelectionChange={choose}
      />
      <CustomTextInput
        value={cif}
        onChangeText={setCif}
        keyboardType="number-pad"
        editable={type === 'LEGAL'}
        placeholder={i18n('payCheque.screens.transfer.legalCustomerCif')}
      />
    </>
  );
};
