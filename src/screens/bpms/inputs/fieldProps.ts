import type {RefCallback} from 'react';
import type {BpmsInput} from '../../../components/inputs/formField/contract';
import type {BpmsParameter} from '../../../server/services/bpmsForms';

/** The props of the component that draws a field. */
export interface BpmsFieldProps {
  parameter: BpmsParameter;
  ref: RefCallback<BpmsInput>;
}
