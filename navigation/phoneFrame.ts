/** Does nothing on a phone, where the app fills the screen. In a browser it frames the app. */
export function framePhone() {}
