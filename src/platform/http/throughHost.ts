/** The bank's server refuses requests from web pages. The page's own host forwards those under "/bank/" to it. */
export const throughHost = (address: string): string => {
  const {pathname, search} = new URL(address, window.location.href);
  return new URL(`/bank${pathname}${search}`, window.location.href).href;
};
