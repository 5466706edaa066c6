/*
 * Shows two pickers for cards and two for deposits, with two status lines for what they give. The
 * first line is filled on a press, by asking the pickers behind the two refs for their values. The
 * second changes as soon as one of the first three pickers reports something.
 */
import {useRef, useState} from 'react';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomText} from '../../src/components/basics/CustomText';
import {CardPicker} from '../../src/components/pickers/CardPicker';
import {DepositPicker} from '../../src/components/pickers/DepositPicker';
import {i18n} from '../../src/i18n/i18n';
import {DEPOSITS, logIn} from './customer';

/** Fields for one of the customer's cards or deposits, as filters have them. */
export const AccountPickers = () => {
  // As the first value of a state, logIn runs during the first render, before the pickers below
  // are drawn. An effect would come after them.
  useState(logIn);
  const card = useRef<CardPicker>(null);
  const deposit = useRef<DepositPicker>(null);
  const [values, setValues] = useState('');
  const [told, setTold] = useState('');
  // A picker without a value gives '-', so with only a deposit chosen the line reads "- " and then
  // its number.
  const read = () =>
    setValues([card, deposit].map(picker => picker.current?.getValue().value || '-').join(' '));
  return (
    <>
      <CardPicker ref={card} onSelectItem={({pan = 'none'}) => setTold(pan)} />
      <CardPicker editable placeholder={i18n('transferReport.destinationCard')} onChangeText={setTold} />
      <DepositPicker
        ref={deposit}
        required
        defaultValue="1001-20-300400-2"
        reject={{ownerType: 'MOSHTARAK'}}
        onSelectItem={({depositNumber = 'none'}) => setTold(depositNumber)}
      />
      <DepositPicker
        preDefiendDepositList={DEPOSITS.slice(1)}
        customInputView={(value, open) => (
          <CustomButton title={value || i18n('general.more')} onPress={open} />
        )}
      />
      <CustomButton title={i18n('general.confirm')} onPress={read} />
      <CustomText role="status">{values}</CustomText>
      <CustomText role="status">{told}</CustomText>
    </>
  );
};
