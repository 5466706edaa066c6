/*
 * Draws four date pickers and prints the answers of three of them in a status line. The pickers
 * keep their own values, so `read` pulls the values through the refs instead of receiving them. It
 * runs on the confirm button and on a text change of the third picker; the constant picker has no
 * ref and is not read.
 */
import {useRef, useState} from 'react';
import {Text} from 'react-native';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomDatePicker} from '../../src/components/pickers/CustomDatePicker';
import {i18n} from '../../src/i18n/i18n';

export const Dates = () => {
  const jalali = useRef<CustomDatePicker>(null);
  const gregorian = useRef<CustomDatePicker>(null);
  const empty = useRef<CustomDatePicker>(null);
  const [values, setValues] = useState('');
  // A null ref and an empty value both become '-', so each answer keeps its place: jalali,
  // gregorian, empty.
  const read = () =>
    setValues([jalali, gregorian, empty].map(({current}) => current?.getValue().value || '-').join(' '));
  const offered = {fromYear: 2020, yearsCount: 5};
  return (
    <>
      <CustomDatePicker ref={jalali} {...offered} calendarType="jalali" value="2024-09-21" />
      <CustomDatePicker
        ref={gregorian}
        {...offered}
        calendarType="gregorian"
        value="2024-03-05"
        placeholder={i18n('general.year')}
      />
      <CustomDatePicker
        ref={empty}
        {...offered}
        required
        placeholder={i18n('general.month')}
        onChangeText={read}
      />
      <CustomDatePicker type="CONSTANT" value="2024-03-05" />
      <CustomButton title={i18n('general.confirm')} onPress={read} />
      <Text role="status">{values}</Text>
    </>
  );
};
