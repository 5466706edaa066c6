import type {RefCallback} from 'react';
import type {BpmsInput} from '../../../components/inputs/formField/contract';
import type {BpmsParameter} from '../../../server/services/bpmsForms';

/** What draws a field of a form is given. */
export interface BpmsFieldProps {
  parameter: BpmsParameter;
  ref: RefCallback<BpmsInput>;
}
