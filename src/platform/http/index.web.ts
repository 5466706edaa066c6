import {fetchResponse} from './fetchResponse';
import type {SendRequest} from './types';

/**
 * A page can neither set the header "Cookie" nor read "Set-Cookie", and the bank answers no other host. The host of
 * the page passes on what comes under "/bank/", with both headers under other names.
 */
export const sendRequest: SendRequest = async request => {
  const {pathname, search} = new URL(request.url, window.location.href);
  const {Cookie, ...headers} = request.headers;
  const response = await fetchResponse({
    ...request,
    url: new URL(`/bank${pathname}${search}`, window.location.href).href,
    headers: Cookie === undefined ? headers : {...headers, 'x-cookie': Cookie},
  });
  const {'x-set-cookie': cookies, ...rest} = response.headers;
  return typeof cookies === 'string'
    ? {...response, headers: {...rest, 'set-cookie': JSON.parse(cookies) as string[]}}
    : response;
};
