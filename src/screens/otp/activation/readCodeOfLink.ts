/** The code that a link of the bank brings; none when it brings no readable one. */
export const readCodeOfLink = (link: string): string | undefined => {
  try {
    return decodeURIComponent(link.split('token=')[1] ?? '') || undefined;
  } catch {
    return undefined;
  }
};
