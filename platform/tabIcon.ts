/** Nothing to do on phones, which draw the app's icon themselves. */
export const showTabIcon = (_name: string | null) => {};
