/** The code in a link from the bank; undefined if it can't be read. */
export const readCodeOfLink = (link: string): string | undefined => {
  try {
    return decodeURIComponent(link.split('token=')[1] ?? '') || undefined;
  } catch {
    return undefined;
  }
};
