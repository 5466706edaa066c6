import {BPMS} from '../../../store/constants/bpms';
import type {BpmsInput, BpmsInputValue} from './contract';

export const isEmptyAnswer = (value: unknown): boolean =>
  value === undefined || value === null || value === '' || (Array.isArray(value) && value.length === 0);

/**
 * Returns the answer of a field: undefined if it is optional and empty, and "invalid" if the form can't be sent. The
 * field then shows the error itself.
 */
export const takeAnswer = <Answer extends BpmsInputValue<unknown>>(
  field: BpmsInput<Answer>,
  required: boolean | undefined,
): Answer | 'invalid' | undefined => {
  const answer = field.getValue();
  // `getValue` has checked the value, and may have set an error.
  if (field.getError() && field.getErrorMessage() !== BPMS.REQUIRED) return 'invalid';
  const isEmpty = isEmptyAnswer(answer.value);
  const isMissing = isEmpty && required === true;
  field.setError(isMissing, isMissing ? BPMS.REQUIRED : undefined);
  if (isMissing) return 'invalid';
  return isEmpty ? undefined : answer;
};
