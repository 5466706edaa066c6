/** The bank answers no page directly: the host of the page passes on what comes under "/bank/". */
export const throughHost = (address: string): string => {
  const {pathname, search} = new URL(address, window.location.href);
  return new URL(`/bank${pathname}${search}`, window.location.href).href;
};
