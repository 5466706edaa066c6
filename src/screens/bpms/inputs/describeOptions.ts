import type {BpmsEnumOption} from '../../../server/services/bpmsForms';
import {joinTexts} from '../../../util/texts';

/** The texts of the chosen options; the answer contains only their names. */
export const describeOptions = (
  names: string | readonly string[] | null | undefined,
  options: readonly BpmsEnumOption[] | null | undefined,
): string =>
  joinTexts([names ?? []].flat().map(name => options?.find(option => option.name === name)?.value ?? name));
