/** A page can't close itself. It goes to an empty page instead, which also clears the app's memory. */
export const exitApp = (): void => window.location.replace('closed.html');
