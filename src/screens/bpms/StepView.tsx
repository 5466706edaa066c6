import {useEffect, useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {CustomText} from '../../components/basics/CustomText';
import {ErrorMessage} from '../../components/basics/ErrorMessage';
import {Hint} from '../../components/basics/Hint';
import {FormScreen} from '../../components/forms/FormScreen';
import {backArrow} from '../../components/frame/screenView/TopBar';
import {askBefore} from '../../components/overlays/askBefore';
import {carryOut} from '../../core/carryOut';
import {useForm} from '../../core/Form';
import {AccountUtils} from '../../domain/accounts/AccountUtils';
import {i18n} from '../../i18n/i18n';
import type {BpmsParameter, BpmsStepResult} from '../../server/services/bpmsForms';
import {BPMS} from '../../store/constants/bpms';
import {GLOBAL_STORE_KEYS as KEYS} from '../../store/constants/globalStoreKeys';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Images} from '../../theme/Images';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import {ElsewhereView} from './ElsewhereView';
import {askForStepBefore, generateErrorText, sendStep} from './process';
import {StepFields, type Controls} from './StepFields';
import {colorOf, StepHeader} from './StepHeader';
import {collectAnswers, nextTaskOf, type StepForm} from './stepForm';
import {isNeededAgain, takePapers, type Papers} from './papers';
import {type Unread} from '../../server/ServerAnswer';

/** How the customer has left a step. */
export interface Leaving {
  papers?: Papers;
  isBack?: boolean;
  isCancelled?: boolean;
}

interface StepViewProps {
  form: StepForm;
  /** What the customer had left this step with. */
  papers?: Papers;
  /** The files that were attached here don't fit any more. */
  lacksFiles?: boolean;
  title?: string;
  isTask: boolean;
  /** This step is the bank's answer to the customer cancelling the process. */
  isCancelled?: boolean;
  referenceNumber?: string;
  /** Called with the bank's answer, which has the next step. */
  onStep: (result: Unread<BpmsStepResult>, leaving: Leaving) => void;
  /** Called when the customer has entered something. */
  onEntry: () => void;
  /** Called with what the phone's back button is to do: the same as the arrow in the top bar, if there is one. */
  onWayBack: (goBack?: () => void) => void;
  /** Leaves the form at once if nothing was entered. */
  askBeforeLeaving: (leave: () => void) => void;
  /** Returns to the screen from which the customer came. */
  onLeave: () => void;
}

/** One step of a process: its form, and what can be done with it. */
export const StepView = ({
  form,
  papers,
  lacksFiles,
  title,
  isTask,
  isCancelled,
  referenceNumber,
  onStep,
  onEntry,
  onWayBack,
  askBeforeLeaving,
  onLeave,
}: StepViewProps) => {
  const {task, isOver, isElsewhere, cancelMarks, formType} = form;
  const [controls] = useState<Controls>(() => new Map());
  const [isWhole, setWhole] = useState(false);
  /** The start form has no previous step. */
  const [hasBack, setBack] = useState(isTask && form.hasBack);
  const address = {task, isTask, referenceNumber};

  // Each field keeps its own answer: read them from the controls.
  const controlOf = (parameter: BpmsParameter) => controls.get(parameter);
  const collect = () =>
    collectAnswers(form, controlOf, parameter => isNeededAgain(parameter, form, controlOf, papers));
  const check = () => {
    const {faulty} = collect();
    faulty?.focus();
    return faulty ? {answers: i18n('bpms.exceptions.formGeneralError')} : {};
  };
  const sending = useForm<{answers: null}, Unread<BpmsStepResult>>({
    first: {answers: null},
    check: isOver ? undefined : check,
    submit: isOver ? undefined : () => sendStep(address, collect().answers),
    texts: generateErrorText,
    reload: AccountUtils.expire,
    done: isOver ? onLeave : result => onStep(result, {papers: takePapers(form, controlOf, papers)}),
    // The step may have been done, and this form can't tell. What is still to be done waits in the inbox.
    unanswered: onLeave,
  });
  const {place} = sending;
  const goBack = () =>
    carryOut(() => askForStepBefore(task), {
      place,
      texts: generateErrorText,
      done: result =>
        nextTaskOf(result)
          ? onStep(result, {papers: takePapers(form, controlOf, papers), isBack: true})
          : setBack(false),
      unanswered: onLeave,
      // Show the home button instead: the process may have moved on at the bank, and who has no connection must be able
      // to leave. What is still to be done waits in the inbox.
      failed: ({key}) => key !== KEYS.SESSION_EXPIRE_ERROR && setBack(false),
    });
  useEffect(() => onWayBack(hasBack ? () => void goBack() : undefined));
  const cancel = () => {
    const marks = cancelMarks.map(id => ({id, type: 'input' as const, value: ['true']}));
    askBefore({
      question: i18n('bpms.cancelConfirmation'),
      act: () => sendStep(address, marks),
      texts: generateErrorText,
      done: result => onStep(result, {isCancelled: true}),
      unanswered: onLeave,
    });
  };

  const isEmpty = form.groups.every(({parameters}) => parameters.length === 0);
  const {referenceNumber: reference} = task.processDefinition ?? {};
  /** Some receipts have only a title. */
  const isTitleOnly = isEmpty && !isElsewhere && formType === BPMS.RECEIPT && !reference;
  return (
    <FormScreen
      form={sending}
      leadsOn={isOver}
      disable={!isOver && !isWhole}
      button={isOver ? i18n('bpms.endOfProcess') : undefined}
      other={cancelMarks.length > 0 && !isOver ? {title: i18n('bpms.cancel'), onPress: cancel} : undefined}
      navigationIcon={hasBack ? backArrow() : Icons.home}
      onNavigationPress={() => askBeforeLeaving(hasBack ? () => void goBack() : onLeave)}
    >
      <View style={styles.whole}>
        <StepHeader form={form} title={title} />
        <View style={!isTitleOnly && [styles.box, {borderStartColor: colorOf(form)}]}>
          {formType === BPMS.RECEIPT && reference && (
            <CustomText number style={styles.reference}>
              {isCancelled
                ? `${i18n('bpms.referenceNumberTitle')}: ${reference}`
                : i18n('bpms.referenceNumberMessage').replaceAll('%REFERENCE_NUMBER%', reference)}
            </CustomText>
          )}
          {lacksFiles && <Hint>{i18n('bpms.attachAgain')}</Hint>}
          {isElsewhere ? (
            <ElsewhereView task={task} />
          ) : (
            <StepFields
              form={form}
              papers={papers}
              controls={controls}
              onEntry={onEntry}
              onWhole={setWhole}
            />
          )}
          {isEmpty && !isElsewhere && formType !== BPMS.RECEIPT && (
            <ErrorMessage
              image={Images.emptyLists.cardSliderEmpty}
              message={i18n('bpms.exceptions.emptyProcessMessage')}
            />
          )}
        </View>
      </View>
    </FormScreen>
  );
};

const styles = StyleSheet.create({
  /** Without side margins, a card number fits into a field even on the narrowest phone. */
  whole: {marginHorizontal: -Spacing.edge},
  box: {
    padding: Spacing.edge,
    borderStartWidth: 8,
    borderBottomWidth: 1,
    borderBottomColor: Colors.bpms.containerBorder,
    borderTopEndRadius: 4,
    borderBottomEndRadius: 4,
    backgroundColor: Colors.white,
  },
  reference: {...Typography.text, marginBottom: Spacing.cards, textAlign: 'center', color: Colors.textDark},
});
