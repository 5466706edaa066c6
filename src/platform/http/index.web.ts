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
    // The request's headers don't turn off the browser's cache; this option does. Don't set it on a phone: there is no
    // cache, and React Native would add a parameter to the address.
    {cache: 'no-store'},
  );
  const {'x-set-cookie': cookies, ...rest} = response.headers;
  return typeof cookies === 'string'
    ? {...response, headers: {...rest, 'set-cookie': JSON.parse(cookies) as string[]}}
    : response;
};
