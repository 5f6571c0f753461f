import type { showAlert as onPhones } from './showAlert';

/** Browsers label the buttons themselves. Their dialogs halt the page, so the app is drawn before one opens. */
export const showAlert: typeof onPhones = (title, message, _button, onPress) => {
  const text = [title, message].filter(Boolean).join('\n\n');
  setTimeout(() => {
    if (!onPress) window.alert(text);
    else if (window.confirm(text)) onPress();
  });
};
