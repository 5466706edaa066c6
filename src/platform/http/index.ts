import {Platform} from 'react-native';
import {fetchResponse} from './fetchResponse';
import type {SendRequest} from './types';

/**
 * On Android, our own HTTP client (BankHttpClient.kt) sends a request with the header "X-Send-Once" only once, and
 * removes the header. It also keeps the customer's headers from other servers. iOS has nothing like it: it repeats a GET
 * when the connection breaks, and takes all headers along wherever a server redirects it, so nothing is redirected there.
 */
export const sendRequest: SendRequest = ({isChange, ...request}) => {
  if (Platform.OS === 'ios') return fetchResponse(request, {redirect: 'error'});
  const headers = isChange ? {...request.headers, 'X-Send-Once': 'yes'} : request.headers;
  return fetchResponse({...request, headers});
};
