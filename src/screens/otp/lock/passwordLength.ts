import configuration from 'build/configuration';
import {readServerConfig} from '../../../core/configuration/bankValues';
import {getAndSaveLanguagesAndCalendars} from '../../../core/configuration/languages';
import {savePasswordLenInStorage} from '../../../domain/otp/password';
import {requireAnswer} from '../../../server/errors';
import {Services} from '../../../server/Services';

/** The bank says how long the password of a new generator is. */
export const loadPasswordLength = async (): Promise<void> => {
  const answer = await Services.getConfigList(configuration.APP_TYPE);
  getAndSaveLanguagesAndCalendars(answer);
  await savePasswordLenInStorage(requireAnswer(readServerConfig(answer.data).otp?.passwordLength));
};

/** What the app is offered in changes now and then; without an answer the known languages stay. */
export const loadLanguages = async (): Promise<void> => {
  const answer = await Services.getConfigList(configuration.APP_TYPE).catch(() => undefined);
  if (answer) getAndSaveLanguagesAndCalendars(answer);
};
