/*
 * Draws two enum selects and two amount pickers, and prints the answers as JSON when the customer
 * confirms. The first select keeps its own answer, which is read through a ref, while the amount
 * pickers report theirs through a callback into state. The constant select takes no part in the
 * result.
 */
import {useRef, useState} from 'react';
import {Text} from 'react-native';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {AmountPicker} from '../../src/components/pickers/AmountPicker';
import {CustomEnumSingleSelect} from '../../src/components/pickers/CustomEnumSingleSelect';
import {i18n, textsOf} from '../../src/i18n/i18n';

const HIGHEST = {amount: 5000000, currency: 'IRR'};

export const FixedChoices = () => {
  const status = useRef<CustomEnumSingleSelect>(null);
  const [amount, setAmount] = useState<string | number>('');
  const [values, setValues] = useState('');
  // Turns each entry of the text table into an option: `a: 'b'` becomes `{name: 'a', value: 'b'}`.
  const options = Object.entries(textsOf('loan.loanStatus')).map(([name, value]) => ({name, value}));
  // Only an empty string counts as unanswered and sets the error. The values are printed in that
  // case too, as `["",""]` when no amount is chosen either.
  const read = () => {
    const answer = status.current?.getValue();
    if (answer?.value === '') status.current?.setError(true, 'required');
    setValues(JSON.stringify([answer?.value, amount]));
  };
  // Both amount pickers get the same `setAmount`, so `read` prints the latest choice from either
  // of them.
  const amounts = {
    amountList: {allowedChargeAmounts: [500000, 1000000, 2000000], maxChargeAmount: HIGHEST},
    maxChargeAmount: HIGHEST,
    onSelectAmount: setAmount,
  };
  return (
    <>
      <CustomEnumSingleSelect ref={status} title={i18n('loan.status')} definitionValues={options} required />
      <CustomEnumSingleSelect
        type="CONSTANT"
        title={i18n('loan.status')}
        definitionValues={options}
        defaultValue="ACTIVE"
      />
      <AmountPicker {...amounts} allowChargeLessThanMaxChargeAmount allowCustomAmount />
      <AmountPicker {...amounts} allowChargeLessThanMaxChargeAmount={false} allowCustomAmount />
      <CustomButton title={i18n('general.confirm')} onPress={read} />
      <Text role="status">{values}</Text>
    </>
  );
};
