import configuration from 'build/configuration';
import {readServerConfig} from '../../../core/configuration/readConfiguration';
import {getAndSaveLanguagesAndCalendars} from '../../../core/configuration/languages';
import {savePasswordLenInStorage} from '../../../domain/otp/password';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';

/** Asks the bank how long the password of a new generator has to be, and stores it. */
export const loadPasswordLength = async (): Promise<void> => {
  const answer = await Services.getConfigList(configuration.APP_TYPE);
  getAndSaveLanguagesAndCalendars(answer);
  await savePasswordLenInStorage(requireAnswer(readServerConfig(answer.data).otp?.passwordLength));
};

/** Updates the languages that the app offers. Without an answer the known ones stay. */
export const loadLanguages = async (): Promise<void> => {
  const answer = await Services.getConfigList(configuration.APP_TYPE).catch(() => undefined);
  if (answer) getAndSaveLanguagesAndCalendars(answer);
};
