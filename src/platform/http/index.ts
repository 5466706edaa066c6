import {Platform} from 'react-native';
import {fetchResponse} from './fetchResponse';
import type {SendRequest} from './types';

/**
 * On Android, our own HTTP client (BankHttpClient.kt) sends a request with this header only once, and removes the
 * header. iOS has nothing like it: it repeats a GET when the connection breaks.
 */
export const sendRequest: SendRequest = ({isChange, ...request}) =>
  fetchResponse(
    isChange && Platform.OS === 'android'
      ? {...request, headers: {...request.headers, 'X-Send-Once': 'yes'}}
      : request,
  );
