import {firstOf, type Definitions} from '../../components/pickers/objectPicker/definitions';
import type {BpmsParameter} from '../../server/services/bpmsForms';

/** The currency of an amount field, if the bank has sent one. */
export const currencyOf = ({value}: BpmsParameter): string | undefined =>
  firstOf(((value.definitionValues ?? {}) as Definitions).CURRENCY);
