/** Only a browser has room around the app. */
export function framePhone() {}
