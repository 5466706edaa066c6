/*
 * Opens a bottom sheet that collects one receiver of a cheque and hands it to `onAdd`. The form's
 * `check` guards the required fields, `submit` asks the bank for the name or, without the
 * permission, answers in its place, and `done` either adds the receiver or tells why it can't.
 * `asksName` ties these steps together: it shows the name field and makes it required, and `done`
 * turns it on when the bank has found the receiver but named nobody.
 */
import {useState} from 'react';
import {FormSheet} from '../../../components/forms/FormScreen';
import {CustomTextInput} from '../../../components/inputs/CustomTextInput';
import {RadioGroup} from '../../../components/inputs/RadioGroup';
import {useForm, type Draft} from '../../../core/Form';
import type {OpenModal} from '../../../core/overlays/modalOptions';
import {showModal, showSuccess} from '../../../core/overlays/show';
import {Permissions} from '../../../domain/permissions/Permissions';
import {PermissionUtils} from '../../../domain/permissions/PermissionUtils';
import {i18n, textOfCode} from '../../../i18n/i18n';
import {Services} from '../../../server/Services';
import type {ChequeReceiver, ReceiverInquiry} from '../../../server/services/digitalCheques';
import {code as codeOf, record, text} from '../../../util/readers';

/**
 * Held as plain strings while the customer types. `submit` turns `code` into one of two ids, so
 * neither `code` nor `nationality` reaches `onAdd`.
 */
interface TypedReceiver {
  personalityType: string;
  nationality: string;
  name: string;
  code: string;
}

interface ReceiverFormProps {
  sayadId: string;
  modal: OpenModal;
  draft: Draft<TypedReceiver>;
  onAdd: (receiver: ChequeReceiver) => void;
}

/**
 * The result is required and the name is not: a receiver may be found without being named, and
 * `done` then asks for the name.
 */
const readInquiry = record<ReceiverInquiry>({inquiryResult: codeOf()}, {name: text});

const RESULTS = 'payCheque.screens.register.ReceiverNameResult';

const ReceiverForm = ({sayadId, modal, draft, onAdd}: ReceiverFormProps) => {
  const mayInquire = PermissionUtils.userHasPermissions([Permissions.INQUIRY_CHEQUE_RECEIVERS_NAME]);
  const missing = i18n('payCheque.validations.pleaseFillRequiredFields');
  /**
   * Whether the customer has to type the name: the bank tells it only to some customers, and not for every receiver.
   */
  const [asksName, setAsksName] = useState(!mayInquire || Boolean(draft.typed?.name));
  /** Once the customer has closed the sheet, the outcome isn't shown. */
  const tell: OpenModal['tell'] = outcome => !modal.isClosing() && modal.tell(outcome);
  // The name stays apart from `receiver` until `done`, because it may come from the customer or
  // from the bank.
  const form = useForm<TypedReceiver, {receiver: Omit<ChequeReceiver, 'name'>} & Partial<ReceiverInquiry>>({
    first: {personalityType: 'ACTUAL', nationality: 'IRANIAN', name: '', code: ''},
    // The name is checked only while its field is shown; otherwise the customer would be blamed
    // for a field they can't see. A name of nothing but blanks counts as missing.
    check: ({name, code}) => ({
      name: asksName && !name.trim() ? missing : undefined,
      code: code ? undefined : missing,
    }),
    submit: async ({personalityType, nationality, name, code}) => {
      // Just one id is set, under the key that fits the nationality: the code "123" becomes
      // `{nationalId: '123'}` for 'IRANIAN' and `{pervasiveId: '123'}` for 'FOREIGN'.
      const receiver = {
        personalityType: personalityType as ChequeReceiver['personalityType'],
        [nationality === 'IRANIAN' ? 'nationalId' : 'pervasiveId']: code,
      };
      const typed = {receiver, name: name.trim()};
      // No request is sent here. `asksName` has been true from the start in this case, so `check`
      // has already made sure of a typed name.
      if (!mayInquire) return {...typed, inquiryResult: 'INQUIRY_SUCCESS'};
      const {data} = await Services.inquiryChequeReceiverName({...receiver, sayadId});
      // The order matters: a name from the bank replaces the typed one.
      return {...typed, ...readInquiry(data)};
    },
    done: ({receiver, name, inquiryResult}) => {
      if (modal.isClosing()) return;
      const isKnown = inquiryResult === 'INQUIRY_SUCCESS';
      // Two cases keep the sheet open. A result other than success is told in its own words, or as
      // an invalid receiver if it has no text. Success without a name brings up the name field,
      // and the next attempt then falls back on what was typed there.
      if (!isKnown || !name) {
        if (isKnown) setAsksName(true);
        const message = isKnown
          ? missing
          : textOfCode(RESULTS, inquiryResult, i18n(`${RESULTS}.INVALID_RECEIVER`));
        tell({message, isUnknown: false});
        return;
      }
      modal.close();
      if (mayInquire) showSuccess(i18n('general.success'), i18n(`${RESULTS}.INQUIRY_SUCCESS`));
      onAdd({...receiver, name});
    },
    sheet: {showLoading: () => modal.showLoading(), hideLoading: () => modal.hideLoading(), tell},
    draft,
  });
  // The code field needs all three: it is complete at 10 characters for 'IRANIAN' with 'ACTUAL',
  // at 11 for 'IRANIAN' with 'LEGAL', and at no length for 'FOREIGN'.
  const {personalityType, nationality, code} = form.state.values;
  return (
    <FormSheet leadsOn form={form} button={i18n('general.add')}>
      <RadioGroup
        label={i18n('payCheque.receiverType')}
        labelVisible
        options={[
          {title: i18n('payCheque.actual'), value: 'ACTUAL'},
          {title: i18n('payCheque.legal'), value: 'LEGAL'},
        ]}
        defaultSelectedValue={personalityType}
        onSelectionChange={type => form.set('personalityType', type)}
      />
      <RadioGroup
        label={i18n('payCheque.nationality')}
        labelVisible
        options={[
          {title: i18n('payCheque.iranian'), value: 'IRANIAN'},
          {title: i18n('payCheque.foreign'), value: 'FOREIGN'},
        ]}
        defaultSelectedValue={nationality}
        onSelectionChange={nationality => form.set('nationality', nationality)}
      />
      {asksName && (
        <CustomTextInput {...form.field('name')} required placeholder={i18n('payCheque.receiverName')} />
      )}
      <CustomTextInput
        {...form.field('code')}
        // Codes of foreigners have other lengths.
        isComplete={nationality === 'IRANIAN' && code.length === (personalityType === 'ACTUAL' ? 10 : 11)}
        required
        keyboardType="number-pad"
        maxLength={24}
        placeholder={`${i18n('payCheque.nationalCode')} / ${i18n('payCheque.companyNumber')}`}
      />
    </FormSheet>
  );
};

/** Asks to whom a cheque goes. The bank tells the name to those who may ask for it. */
export const askForReceiver = (sayadId: string, onAdd: (receiver: ChequeReceiver) => void): void => {
  // Made once per call and outside `innerView`: made inside, a new empty draft would replace what
  // was typed whenever that function runs again.
  const draft = {};
  showModal({
    title: i18n('payCheque.addReceiver'),
    bottomSheet: true,
    comesBack: true,
    innerView: modal => <ReceiverForm {...{sayadId, modal, draft, onAdd}} />,
  });
};
