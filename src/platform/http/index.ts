import {Platform} from 'react-native';
import {fetchResponse} from './fetchResponse';
import type {SendRequest} from './types';

/**
 * The app's own HTTP client on Android knows the mark, and takes it off. An iPhone has nothing like it: what is a GET is
 * sent again when the connection breaks.
 */
export const sendRequest: SendRequest = ({acts, ...request}) =>
  fetchResponse(
    acts && Platform.OS === 'android'
      ? {...request, headers: {...request.headers, 'X-Send-Once': 'yes'}}
      : request,
  );
