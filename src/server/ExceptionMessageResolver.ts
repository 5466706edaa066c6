import {i18n, textOfCode} from '../i18n/i18n';
import type {SectionKey} from '../i18n/keys';
import {errorRecordOf, GENERAL_UNKNOWN} from './ServiceError';

/**
 * The text that the customer reads for a failure. A prefix names the section of the texts to look in first, for
 * example "exceptions.login": the same error may need other words there.
 */
const getMessage = (error: unknown, prefix: SectionKey | `${SectionKey}.` = 'exceptions'): string => {
  const {key} = errorRecordOf(error);
  const section = prefix.replace(/\.$/, '') as SectionKey;
  const general = textOfCode('exceptions', key, i18n(`exceptions.${GENERAL_UNKNOWN}`));
  return textOfCode(section, key, general);
};

export const ExceptionMessageResolver = {getMessage};
