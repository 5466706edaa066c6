import {i18n, textOfCode} from '../i18n/i18n';
import type {SectionKey} from '../i18n/keys';
import {errorRecordOf, GENERAL_UNKNOWN, ServiceError, UNDECIDED} from './ServiceError';

/**
 * The text that the customer reads for a failure. A prefix names the section of the texts to look in first, for
 * example "exceptions.login": the same error may need other words there, and others again for its reason.
 */
const getMessage = (error: unknown, prefix: SectionKey | `${SectionKey}.` = 'exceptions'): string => {
  const {key, reason} = errorRecordOf(error);
  const section = prefix.replace(/\.$/, '') as SectionKey;
  // Whatever the reason for the missing answer is, don't name it: the customer would take it for a failure and pay
  // again.
  if (error instanceof ServiceError && error.isOutcomeUnknown && !UNDECIDED.includes(key))
    return textOfCode(section, 'outcomeUnknown', i18n('exceptions.outcomeUnknown'));
  const textIn = (name: SectionKey, fallback: string) =>
    textOfCode(name, `${key}.${reason}`, textOfCode(name, key, fallback));
  const general = textIn('exceptions', i18n(`exceptions.${GENERAL_UNKNOWN}`));
  // Some texts name the person concerned in a place like "{0}". Here nobody knows them.
  return textIn(section, general).replace(/\{\d\}\s*/g, '');
};

export const ExceptionMessageResolver = {getMessage};
