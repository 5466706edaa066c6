import {fetchResponse} from './fetchResponse';
import {throughHost} from './throughHost';
import type {SendRequest} from './types';

/** A page can neither set the header "Cookie" nor read "Set-Cookie": its host passes both on under other names. */
export const sendRequest: SendRequest = async request => {
  const {Cookie, ...headers} = request.headers;
  const response = await fetchResponse({
    ...request,
    url: throughHost(request.url),
    headers: Cookie === undefined ? headers : {...headers, 'x-cookie': Cookie},
  });
  const {'x-set-cookie': cookies, ...rest} = response.headers;
  return typeof cookies === 'string'
    ? {...response, headers: {...rest, 'set-cookie': JSON.parse(cookies) as string[]}}
    : response;
};
