import {i18n, isMissing} from '../i18n/i18n';
import {errorRecordOf, GENERAL_UNKNOWN} from './ServiceError';

/**
 * The text that the customer reads for a failure. A prefix names the section of the texts to look in first, for
 * example "exceptions.login": the same error may need other words there.
 */
const getMessage = (error: unknown, prefix = 'exceptions'): string => {
  const {key} = errorRecordOf(error);
  const section = prefix.endsWith('.') ? prefix : `${prefix}.`;
  const texts = [`${section}${key}`, `exceptions.${key}`, `exceptions.${GENERAL_UNKNOWN}`].map(i18n<unknown>);
  return texts.find((text): text is string => !isMissing(text)) ?? '';
};

export const ExceptionMessageResolver = {getMessage};
