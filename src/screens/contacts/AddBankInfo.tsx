/*
 * Shows a bottom sheet that asks for the kind, title and number of one account. `askForBankInfo`
 * opens it with a draft of its own, and the form inside turns what was typed into a `ContactInfo`
 * for the caller's callback. The number is kept under its kind, so a switch from card to IBAN and
 * back finds the card number again.
 */
import {useEffect} from 'react';
import {missingFault} from '../../components/forms/fieldFaults';
import {FormSheet} from '../../components/forms/FormScreen';
import {CardNumberInput} from '../../components/inputs/CardNumberInput';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {DepositInput} from '../../components/inputs/DepositInput';
import {IbanInput} from '../../components/inputs/IbanInput';
import {useForm, type Draft, type FormField} from '../../core/Form';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showModal} from '../../core/overlays/show';
import {ClipboardUtils} from '../../domain/accounts/ClipboardUtils';
import {i18n} from '../../i18n/i18n';
import type {ContactInfo, ContactInfoType} from '../../server/services/contacts';
import {getValueFault, NOTHING_TYPED, toInfo, toTyped, type TypedInfo} from './bankInfo';
import {KindChoice} from './KindChoice';

/**
 * DEPOSIT and LOAN have no entry, so for them the effect below finds nothing to call.
 */
const COPIED: Partial<Record<ContactInfoType, () => Promise<string | undefined>>> = {
  CARD: ClipboardUtils.getCardFromClipboard,
  IBAN: ClipboardUtils.getIbanFromClipboard,
};

const NumberField = ({kind, ...field}: FormField & {kind: ContactInfoType}) => {
  if (kind === 'DEPOSIT') return <DepositInput {...field} />;
  if (kind === 'CARD')
    return <CardNumberInput {...field} placeholder={i18n('contact.cardInfo.cardNumber')} />;
  if (kind === 'IBAN') return <IbanInput {...field} placeholder={i18n('contact.cardInfo.ibanNumber')} />;
  // What remains is a loan. `onChangeText` follows the spread and so replaces the field's own:
  // "12-34 5" is passed on as "12345".
  return (
    <CustomTextInput
      {...field}
      number
      keyboardType="number-pad"
      placeholder={i18n('contact.cardInfo.loanNumber')}
      onChangeText={text => field.onChangeText(text.replace(/\D/g, ''))}
    />
  );
};

interface AddBankInfoOptions {
  /** The one to change. */
  item?: ContactInfo;
  /** The sheet waits for the promise that it returns, and then closes, or says what went wrong. */
  addBankInformation: (info: ContactInfo) => unknown;
}

interface AddBankInfoProps extends AddBankInfoOptions {
  sheet: OpenModal;
  draft: Draft<TypedInfo>;
}

const AddBankInfo = ({item, addBankInformation, sheet, draft}: AddBankInfoProps) => {
  const form = useForm({
    first: item ? toTyped(item) : NOTHING_TYPED,
    // The fault is filed under the chosen kind, the same key that `form.marks(kind)` asks for, so
    // it belongs to the number field in view.
    check: typed => {
      const info = toInfo(typed);
      const fault = getValueFault(info);
      return {
        title: missingFault(info.title, 'contact.enterTitle'),
        [typed.kind]: fault && i18n(fault),
      };
    },
    // Waiting here lets a failure of the callback reach the form, and `void` drops the callback's
    // result.
    submit: async (typed: TypedInfo) => void (await addBankInformation(toInfo(typed))),
    texts: 'exceptions.doneOnce',
    done: () => sheet.close(),
    sheet,
    draft,
  });
  const {values} = form.state;
  const {kind} = values;

  // Offers a number from the clipboard when a kind is chosen whose field is still undefined. A
  // field that was typed in and cleared holds '' and counts as touched, so it isn't filled again.
  useEffect(() => {
    const isUntouched = () => form.state.values[kind] === undefined;
    if (!isUntouched()) return;
    void COPIED[kind]?.().then(copied => {
      // Asked a second time, because the customer may have typed while the clipboard was being
      // read; `form.state` gives the values of this moment.
      if (copied && isUntouched()) form.set(kind, copied);
    });
  }, [kind, form]);

  // The `key` on the number field mounts a new input for each kind, so no inner state of the card
  // input passes to the IBAN input.
  return (
    <FormSheet leadsOn form={form}>
      <KindChoice chosen={kind} onChoose={chosen => form.set('kind', chosen)} />
      <CustomTextInput {...form.field('title')} placeholder={i18n('contact.cardInfo.title')} />
      <NumberField
        key={kind}
        kind={kind}
        {...form.marks(kind)}
        value={values[kind] ?? ''}
        onChangeText={text => form.set(kind, text)}
      />
    </FormSheet>
  );
};

/** Asks for a card, deposit, IBAN or loan of a contact. */
export const askForBankInfo = (options: AddBankInfoOptions): void => {
  // Made once per call and outside `innerView`, so that a sheet that is drawn again gets the same
  // draft, while the next call starts with an empty one.
  const draft = {};
  showModal({
    title: i18n('contact.addBankInformation'),
    bottomSheet: true,
    closeOnBackdropClick: false,
    comesBack: true,
    innerView: sheet => <AddBankInfo {...options} sheet={sheet} draft={draft} />,
  });
};
