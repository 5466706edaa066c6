import {outcomeOf} from '../../core/tellOutcome';
import {endBiometricLogin} from '../../domain/biometrics/endBiometricLogin';
import {tellBiometricDisabled} from './tellBiometricDisabled';

/**
 * Passes on the answer to a request that changes the user name or password. If none comes, the new ones may be valid:
 * the login by fingerprint ends as after a success, or it would send the old ones until the bank blocks the customer.
 */
export const sendCredentials = async <Answer>(request: Promise<Answer>): Promise<Answer> => {
  try {
    return await request;
  } catch (error) {
    if (outcomeOf(error).isUnknown && (await endBiometricLogin())) tellBiometricDisabled();
    throw error;
  }
};
