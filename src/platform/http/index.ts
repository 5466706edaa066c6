import {fetchResponse} from './fetchResponse';
import type {SendRequest} from './types';

export const sendRequest: SendRequest = fetchResponse;
