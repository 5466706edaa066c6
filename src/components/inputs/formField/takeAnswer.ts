import {BPMS} from '../../../store/constants/bpms';
import type {BpmsInput, BpmsInputValue} from './contract';

export const isEmptyAnswer = (value: unknown): boolean =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && value.length === 0);

/**
 * What a field adds to the answers of its form: nothing when an optional one is empty, and "invalid" when the form
 * can't be sent, which the field then tells itself.
 */
export const takeAnswer = <Answer extends BpmsInputValue<unknown>>(
  field: BpmsInput<Answer>,
  required: boolean | undefined,
): Answer | 'invalid' | undefined => {
  const answer = field.getValue();
  // The test of the value, which has just been made, may have found an error.
  if (field.getError() && field.getErrorMessage() !== BPMS.REQUIRED) return 'invalid';
  const isEmpty = isEmptyAnswer(answer.value);
  const isMissing = isEmpty && required === true;
  field.setError(isMissing, isMissing ? BPMS.REQUIRED : undefined);
  if (isMissing) return 'invalid';
  return isEmpty ? undefined : answer;
};
