import {fetchResponse} from './fetchResponse';
import {throughHost} from './throughHost';
import type {SendRequest} from './types';

/** A page can neither set the header "Cookie" nor read "Set-Cookie": its host passes both on under other names. */
export const sendRequest: SendRequest = async request => {
  const {Cookie, ...headers} = request.headers;
  const response = await fetchResponse(
    {
      ...request,
      url: throughHost(request.url),
      headers: Cookie === undefined ? headers : {...headers, 'x-cookie': Cookie},
    },
    // The browser's own cache doesn't heed the header. A phone has none, and would change the address for it.
    {cache: 'no-store'},
  );
  const {'x-set-cookie': cookies, ...rest} = response.headers;
  return typeof cookies === 'string'
    ? {...response, headers: {...rest, 'set-cookie': JSON.parse(cookies) as string[]}}
    : response;
};
