/** A page can't close itself: a plain one takes its place, and with it goes all that the app had in memory. */
export const exitApp = (): void => window.location.replace('closed.html');
