import {useState} from 'react';
import {StyleSheet} from 'react-native';
import {FormSheet} from '../../components/forms/FormScreen';
import {CustomTextInput} from '../../components/inputs/CustomTextInput';
import {ConstraintsInput} from '../../components/payment/ConstraintsInput';
import {useForm, type Draft} from '../../core/Form';
import type {OpenModal} from '../../core/overlays/modalOptions';
import {showModal} from '../../core/overlays/show';
import {AccountUtils} from '../../domain/accounts/AccountUtils';
import {
  demandsOf,
  findMissingAnswers,
  firstAnswers,
  getConstraintsValues,
  type DemandAnswers,
} from '../../domain/payment/demands';
import {i18n} from '../../i18n/i18n';
import {Services} from '../../server/Services';
import type {KartablItem} from '../../server/services/kartabl';
import type {PreviewConstraints} from '../../server/services/secondFactors';

/** What can be done with a request. */
const ACTIONS = {
  approve: {send: Services.approveKartabl, ticket: 'APPROVE_KARTABL'},
  deny: {send: Services.denyKartabl, ticket: 'APPROVE_KARTABL'},
  execute: {send: Services.executeKartabl, ticket: 'EXECUTE_KARTABL'},
  cancel: {send: Services.cancelKartabl, ticket: undefined},
} as const;

/** The bank's error keys when somebody else has decided on the request meanwhile. */
const OUTDATED = ['kartabl_not_found_exception', 'kartabl_not_approvable_for_user_error'];

export type KartablAction = keyof typeof ACTIONS;

export type TypedAction = DemandAnswers & {note: string};

interface ActionSheetProps {
  action: KartablAction;
  kartablId: KartablItem['kartablId'];
  /** The proofs that the bank asks for, such as a one-time password. */
  preview: PreviewConstraints;
  onDone: (action: KartablAction) => void;
  /** Called when only the list can tell how far the request is. */
  onOutdated: () => void;
  /** Keeps the note while the sheet is closed. */
  draft: Draft<TypedAction>;
}

interface ActionFormProps extends ActionSheetProps {
  sheet: OpenModal;
}

const ActionForm = ({action, kartablId, preview, onDone, onOutdated, sheet, draft}: ActionFormProps) => {
  const {send, ticket} = ACTIONS[action];
  const [demands] = useState(() => demandsOf(preview.constraints, true));
  const form = useForm({
    first: {...firstAnswers(demands), note: ''},
    check: answers => findMissingAnswers(demands, answers),
    submit: ({note, ...answers}) =>
      send({
        kartablId,
        note: note || undefined,
        ...(preview.constraints?.length && {constraints: getConstraintsValues(demands, answers)}),
      }),
    secrets: ['secondPassword', 'ticket', 'otpCounter', 'otpChallenge'],
    about: `request ${kartablId}`,
    texts: 'exceptions.approval',
    reload: AccountUtils.expire,
    done: () => sheet.close(() => onDone(action)),
    unanswered: () => sheet.close(onOutdated),
    failed: ({key = ''}) => {
      if (OUTDATED.includes(key)) sheet.close(onOutdated);
    },
    sheet,
    draft,
  });
  return (
    <FormSheet
      form={form}
      button={i18n(`kartabl.modals.titles.${action}`)}
      // Next to "Cancel request", a button "Cancel" could mean either: it says "Back" there.
      other={{
        title: i18n(action === 'cancel' ? 'general.back' : 'general.cancel'),
        onPress: () => sheet.close(),
      }}
    >
      <ConstraintsInput
        demands={demands}
        field={form.field}
        otpOption={form.state.values.otpOption}
        onOtpOptionChange={option => form.set('otpOption', option)}
        otpChallengeValues={preview.otpChallengeValues}
        ticketRequestData={
          ticket && {
            serviceInfo: {type: ticket, source: {type: 'KARTABL_ID', value: String(kartablId)}},
          }
        }
        onError={message => sheet.tell({message, isUnknown: false})}
      />
      <CustomTextInput
        {...form.field('note')}
        multiline
        inputStyles={styles.note}
        placeholder={`${i18n('kartabl.placeholders.note')} ${i18n(`kartabl.modals.helpTexts.${action}`)}`}
      />
    </FormSheet>
  );
};

/** Asks for the proofs and a note, and carries the decision out. */
export const showActionSheet = (props: ActionSheetProps): void =>
  showModal({
    title: i18n(`kartabl.modals.titles.${props.action}`),
    bottomSheet: true,
    // An approval takes some typing: a touch beside the sheet must not discard it.
    ...(props.action === 'approve' && {closeOnBackdropClick: false, handleHardwareBackButton: false}),
    comesBack: true,
    innerView: sheet => <ActionForm {...props} sheet={sheet} />,
  });

const styles = StyleSheet.create({note: {height: 100, textAlignVertical: 'top'}});
