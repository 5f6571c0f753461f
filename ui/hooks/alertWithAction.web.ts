import type { alertWithAction as onPhones } from './alertWithAction';

/** Browsers name their buttons themselves. */
export const alertWithAction: typeof onPhones = ({ title, message, onPress }) => {
  if (window.confirm(`${title}\n\n${message}`)) onPress();
};
