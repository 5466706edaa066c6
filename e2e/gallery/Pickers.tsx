/*
 * Shows the branch picker and the single picker in several variants, from required and searchable
 * to constant and read-only. Two of them are held by refs. Pressing the confirm button calls
 * `read`, which raises an error on the branch picker when its value is empty and then prints both
 * values as JSON in a text with the status role. The other pickers have no ref, so what is chosen
 * in them does not reach that text.
 */
import {useRef, useState} from 'react';
import {CustomBranchPicker} from '../../src/components/pickers/CustomBranchPicker';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomText} from '../../src/components/basics/CustomText';
import {SinglePicker} from '../../src/components/pickers/SinglePicker';
import {i18n} from '../../src/i18n/i18n';
import {Services} from '../../src/server/Services';
import type {IssueLocations} from '../../src/server/services/customer';
import {Icons} from '../../src/theme/Icons';

export const Pickers = () => {
  const branch = useRef<CustomBranchPicker>(null);
  const birthPlace = useRef<SinglePicker<IssueLocations['locations'][number], 'locations'>>(null);
  const [values, setValues] = useState('');
  const read = () => {
    // Raising the error does not end the reading: the values are printed either way. While the ref
    // is null the comparison is with undefined, so no error is raised.
    if (branch.current?.getValue().value === '') branch.current.setError(true, 'required');
    // The branch comes first and the birth place second. A ref that is still null shows up as
    // `null`, because JSON writes undefined that way inside an array.
    setValues(JSON.stringify([branch.current?.getValue(), birthPlace.current?.getValue()]));
  };
  return (
    <>
      <CustomBranchPicker ref={branch} id="branch" required />
      <SinglePicker
        ref={birthPlace}
        title={i18n('digitalSigning.formPlaceholders.birthLocation')}
        getSinglePickerItems={Services.getIssueLocations}
        singlePickerListName="locations"
        singlePickerNameField="name"
        singlePickerValueField="code"
        buttonIcon={Icons.down}
        required
      />
      <SinglePicker
        title={i18n('digitalSigning.formPlaceholders.religion')}
        getSinglePickerItems={Services.getReligions}
        singlePickerListName="religions"
        singlePickerNameField="name"
        singlePickerValueField="id"
        withSearch={false}
        buttonIcon={Icons.down}
      />
      <CustomBranchPicker type="CONSTANT" defaultValue={['1021']} />
      <SinglePicker
        readOnly
        title={i18n('digitalSigning.formPlaceholders.religion')}
        getSinglePickerItems={Services.getReligions}
        singlePickerListName="religions"
        singlePickerNameField="name"
        singlePickerValueField="id"
      />
      <CustomButton title={i18n('general.confirm')} onPress={read} />
      <CustomText role="status">{values}</CustomText>
    </>
  );
};
