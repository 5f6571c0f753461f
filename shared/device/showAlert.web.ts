import type { showAlert as onPhones } from './showAlert';

/** Browsers name their buttons themselves, and stop until one is pressed: the app is drawn first. */
export const showAlert: typeof onPhones = (title, message) => {
  setTimeout(() => window.alert([title, message].filter(Boolean).join('\n\n')));
};
