import {firstOf, type Definitions} from '../../components/pickers/objectPicker/definitions';
import type {BpmsParameter} from '../../server/services/bpmsForms';

/** Of an amount, as far as the bank has said. */
export const currencyOf = ({value}: BpmsParameter): string | undefined =>
  firstOf(((value.definitionValues ?? {}) as Definitions).CURRENCY);
