import {afterPassword, isAwaitingPassword} from '../../server/afterPassword';
import {requireAnswer} from '../../server/errors';
import {Services} from '../../server/Services';
import {text} from '../../util/readers';

/**
 * The token that tells another company who the customer is. If the session has ended, it is requested again after the
 * customer has typed the password.
 */
export const getSsoToken = async (clientId: string): Promise<string> => {
  try {
    const {data} = await Services.getJwtTokenClientId({clientId});
    return encodeURIComponent(requireAnswer(text(data.jwt)));
  } catch (error) {
    if (!isAwaitingPassword()) throw error;
    const isGiven = await new Promise<boolean>(afterPassword);
    if (!isGiven) throw error;
    return getSsoToken(clientId);
  }
};
