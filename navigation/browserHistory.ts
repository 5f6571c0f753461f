/** Only a browser has a history that has to follow the app. */
export const followInBrowser = () => {};
