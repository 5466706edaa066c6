import type {BpmsInput, BpmsInputValue} from '../../../components/inputs/formField/contract';
import {BPMS} from '../../../store/constants/bpms';

/** Whether a picker has been used; one that hasn't says in its place that it must be. */
export const isChosen = (picker: BpmsInput<BpmsInputValue> | null): boolean => {
  const isEmpty = !picker?.getValue().value;
  picker?.setError(isEmpty, isEmpty ? BPMS.REQUIRED : undefined);
  return !isEmpty;
};
