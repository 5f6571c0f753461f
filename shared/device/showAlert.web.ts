import type { showAlert as onPhones } from './showAlert';

/** Browsers label the button themselves. Their alert halts the page, so the app is drawn before it opens. */
export const showAlert: typeof onPhones = (title, message) => {
  setTimeout(() => window.alert([title, message].filter(Boolean).join('\n\n')));
};
