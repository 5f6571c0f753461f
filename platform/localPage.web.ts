import { takeBrowserBack } from './browserBack';
import { localOrigin } from './localOrigin';
import type * as onPhones from './localPage';
import { createPhoneDialog } from './phoneDialog';

const LOOK = 'flex-direction: column; padding: 0; background: #F4F7F5;';
const CLOSE_LOOK = `
  align-self: flex-end; min-width: 44px; min-height: 44px; padding: 0 16px; border: 0; background: none;
  color: #085439; font: 600 16px system-ui, sans-serif; cursor: pointer; outline-offset: -3px;
`;

let shown: HTMLDialogElement | undefined;

/** Shows the page in a dialog over the whole app, as large as the phone. */
export const showLocalPage: typeof onPhones.showLocalPage = async (path, title) => {
  const page = document.createElement('iframe');
  page.src = `${localOrigin()}/${path}`;
  page.title = title;
  page.style.cssText = 'flex: 1; border: 0;';

  const close = document.createElement('button');
  close.textContent = 'Close';
  close.style.cssText = CLOSE_LOOK;

  const sheet = createPhoneDialog(title, LOOK);
  sheet.ariaModal = 'true';
  sheet.append(close, page);

  // When the customer follows a link into the app, the page posts it. Then nothing may cover the app.
  const leave = ({ source }: MessageEvent) => {
    if (source === page.contentWindow) sheet.close();
  };
  const listening = new AbortController();
  window.addEventListener('message', leave, listening);
  takeBrowserBack(() => sheet.close(), listening.signal);
  close.onclick = () => sheet.close();
  sheet.onclose = () => {
    listening.abort();
    sheet.remove();
  };
  document.body.append(sheet);
  sheet.showModal();
  shown = sheet;
};

export const hideLocalPage: typeof onPhones.hideLocalPage = () => shown?.close();
