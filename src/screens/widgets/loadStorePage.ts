import {sendRequest} from '../../platform/http';
import {unknownError} from '../../server/errors';

/**
 * The store belongs to another company: send it only the token, without the headers and cookies of requests to the
 * bank.
 */
export const loadStorePage = async (address: string, token: string): Promise<string> => {
  const {status, body} = await sendRequest({
    method: 'POST',
    url: address,
    headers: {'Content-Type': 'application/x-www-form-urlencoded'},
    body: `ssoJwt=${token}`,
    timeout: 30_000,
  });
  if (status !== 200 || !body) throw unknownError();
  return body;
};
