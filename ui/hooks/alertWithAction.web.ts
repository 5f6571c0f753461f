import type { alertWithAction as onPhones } from './alertWithAction';

/** Can't use `button`: a browser labels the buttons of its dialog itself. */
export const alertWithAction: typeof onPhones = ({ title, message, onPress }) => {
  if (window.confirm(`${title}\n\n${message}`)) onPress();
};
