/** Ends the current piece of work, so that the app can draw what is ready and take the next press. */
export const pause = (): Promise<void> => new Promise(resolve => setTimeout(resolve));
