/*
 * Draws the band at the top of a step and decides the colour that marks the kind of form. The
 * colour comes from one function, which the band uses for its lower border and icon and `StepView`
 * for the side edge of the box below, so the two can't differ. The header keeps no state: the form
 * and the title of the top bar decide all that it shows.
 */
import {StyleSheet, View} from 'react-native';
import {Animation} from '../../components/basics/Animation';
import {CustomText} from '../../components/basics/CustomText';
import {Icon} from '../../components/basics/Icon';
import {BPMS} from '../../store/constants/bpms';
import {Colors} from '../../theme/Colors';
import {Icons} from '../../theme/Icons';
import {Spacing} from '../../theme/Spacing';
import {Typography} from '../../theme/Typography';
import type {StepForm} from './stepForm';

/** The colour of the form's edges, which depends on the kind of form. */
export const colorOf = ({formType, isElsewhere}: StepForm): string => {
  // Comes first, so that a step that is done elsewhere keeps the neutral colour even if its form
  // is a receipt or a confirmation.
  if (isElsewhere) return Colors.bpms.inputBorder;
  if (formType === BPMS.RECEIPT) return Colors.succeedTextColor;
  return formType === BPMS.CONFIRMATION ? Colors.notificationAndDialog.warning : Colors.bpms.inputBorder;
};

/** What the step is about, unless the top bar says so already, and how serious it is. */
export const StepHeader = ({form, title}: {form: StepForm; title?: string}) => {
  const {formType, isElsewhere, task} = form;
  // Without a band there is no coloured line either. A step that is done elsewhere keeps its band
  // even for these two kinds.
  if (!isElsewhere && (formType === BPMS.AGREEMENT || formType === BPMS.ERROR)) return null;
  const color = colorOf(form);
  // An outcome shows its heading even if it repeats the top bar, and borrows `title` if the task
  // has none. Other steps need a task title that differs from `title`.
  const isOutcome = !isElsewhere && (formType === BPMS.RECEIPT || formType === BPMS.CONFIRMATION);
  return (
    <View style={[styles.band, {borderBottomColor: color}]}>
      {isOutcome && (
        <Animation source={formType === BPMS.RECEIPT ? 'success' : 'warning'} size={40} playAfter={300} />
      )}
      {isElsewhere && <Icon icon={Icons.info} size={30} color={color} />}
      {(isOutcome || (task.title && task.title !== title)) && (
        <CustomText
          number
          role="heading"
          fontWeight={isOutcome ? 'bold' : 'normal'}
          style={isOutcome ? styles.outcome : styles.title}
        >
          {task.title ?? title}
        </CustomText>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  band: {
    alignItems: 'center',
    justifyContent: 'center',
    gap: Spacing.cards,
    padding: Spacing.cards,
    borderBottomWidth: 4,
    backgroundColor: Colors.white,
  },
  title: {...Typography.row, textAlign: 'center', color: Colors.textDark},
  outcome: {...Typography.choice, textAlign: 'center', color: Colors.textDark},
});
