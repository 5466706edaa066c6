import {fetchResponse} from './fetchResponse';
import type {SendRequest} from './types';

/** The app's own HTTP client on Android knows the mark, and takes it off. */
export const sendRequest: SendRequest = ({acts, ...request}) =>
  fetchResponse(acts ? {...request, headers: {...request.headers, 'X-Send-Once': 'yes'}} : request);
