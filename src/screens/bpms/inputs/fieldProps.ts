import type {RefCallback} from 'react';
import type {BpmsInput, BpmsInputValue} from '../../../components/inputs/formField/contract';
import type {BpmsParameter} from '../../../server/services/bpmsForms';

/** The props of the component that draws a field. */
export interface BpmsFieldProps {
  parameter: BpmsParameter;
  /** What the same field has answered before, for those that don't begin with the bank's value. */
  answered?: BpmsInputValue<unknown>;
  ref: RefCallback<BpmsInput>;
}
