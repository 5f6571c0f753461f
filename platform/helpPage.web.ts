import type { showHelpPage as onPhones } from './helpPage';
import { localOrigin } from './localOrigin';

const LOOK = `
  display: flex; flex-direction: column; max-width: none; max-height: none; margin: 0; padding: 0; border: 0;
  background: #F4F7F5;
`;
const CLOSE_LOOK = `
  align-self: flex-end; min-width: 44px; min-height: 44px; padding: 0 16px; border: 0; background: none;
  color: #085439; font: 600 16px system-ui, sans-serif; cursor: pointer; outline-offset: -3px;
`;

/** The browser shows it over everything that the app draws, as large as the phone. */
export const showHelpPage: typeof onPhones = async (path) => {
  const page = document.createElement('iframe');
  page.src = `${localOrigin()}/help/${path}`;
  page.title = 'Help centre';
  page.style.cssText = 'flex: 1; border: 0;';

  const close = document.createElement('button');
  close.textContent = 'Close';
  close.style.cssText = CLOSE_LOOK;

  const sheet = document.createElement('dialog');
  const { left, top, width, height } = document.body.getBoundingClientRect();
  sheet.style.cssText = `${LOOK} left: ${left}px; top: ${top}px; width: ${width}px; height: ${height}px;`;
  sheet.ariaLabel = 'Help centre';
  sheet.append(close, page);
  close.onclick = () => sheet.close();
  sheet.onclose = () => sheet.remove();
  document.body.append(sheet);
  sheet.showModal();
};
