/*
 * Draws search, selection and payment headers, a search bar and a confirm dialog. The first search
 * header, the search bar and the selection button all write to one status text, so the last one
 * used is what it shows. The dialog is driven through its ref: remove shows it, confirm switches
 * it to loading and leaves it open, and cancel hides it.
 */
import {createRef, useState} from 'react';
import {CustomButton} from '../../src/components/basics/CustomButton';
import {CustomConfirm} from '../../src/components/overlays/CustomConfirm';
import {CustomText} from '../../src/components/basics/CustomText';
import {MultiSelectHeader} from '../../src/components/overlays/headers/MultiSelectHeader';
import {PaymentModalHeader} from '../../src/components/payment/PaymentModalHeader';
import {SearchBar} from '../../src/components/lists/SearchBar';
import {SearchHeader} from '../../src/components/overlays/headers/SearchHeader';
import {i18n} from '../../src/i18n/i18n';
import {Images} from '../../src/theme/Images';

/**
 * Made once with the module, so it survives redraws; `createRef` inside the function would give a
 * new, empty ref each time. Two mounted copies of this component would share it.
 */
const confirm = createRef<CustomConfirm>();

export const Headers = () => {
  const [text, setText] = useState('');
  const long = i18n('billPaymentScreen.neverAskAgain');
  return (
    <>
      <CustomText role="status">{text}</CustomText>
      <SearchHeader title={i18n('accountInfoScreen.cards')} onChangeText={setText} />
      <SearchHeader title={long} />
      <MultiSelectHeader title="3" buttonText={i18n('general.confirm')} onButtonClick={() => setText('ok')} />
      <PaymentModalHeader titleView={<CustomText>{i18n('transfer.amount')}</CustomText>} />
      <SearchBar placeHolderText={i18n('general.search')} changeText={setText} />
      <CustomButton title={i18n('general.remove')} onPress={() => confirm.current?.show()} />
      <CustomConfirm
        ref={confirm}
        confirmIcon={Images.emptyLists.cardSliderEmpty}
        confirmDescription={[i18n('general.remove'), long]}
        onConfirm={() => confirm.current?.showLoading()}
        onCancel={() => confirm.current?.hide()}
      />
    </>
  );
};
