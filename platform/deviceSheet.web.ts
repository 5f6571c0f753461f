import type { showDeviceSheet as onPhones } from './deviceSheet';
import { createPhoneDialog } from './phoneDialog';

const AGREED = 'agreed';

const LOOK = `
  flex: 1; padding: 24px; border-radius: 32px; background: #F2F2F7; color: #1C1C1E;
  font: 16px/22px system-ui, sans-serif; text-align: center;
`;
const BUTTON_LOOK = `
  display: block; width: 100%; min-height: 50px; margin-top: 12px; border: 0; border-radius: 12px;
  font: 600 17px system-ui, sans-serif; cursor: pointer; outline-offset: 3px;
`;

/** A browser has neither a wallet nor a card scanner. Its own dialog stands in for them, over the whole app. */
export const showDeviceSheet: typeof onPhones = ({ title, text, button, refusal }) => {
  const heading = element('h1', title, 'margin: 0 0 8px; font-size: 20px;');
  const choice = document.createElement('form');
  choice.method = 'dialog';
  choice.onclick = (event) => {
    // A double tap may have opened the sheet. Its second tap must not press a button here.
    if (event.detail > 1) event.preventDefault();
  };
  choice.append(createButton(button, AGREED, 'background: #000000; color: #FFFFFF;'));
  if (refusal) choice.append(createButton(refusal, '', 'background: none; color: #0060C0;'));

  const card = element('div', '', LOOK);
  card.append(
    heading,
    element('p', text, 'margin: 0 0 12px; white-space: pre-line; overflow-wrap: anywhere;'),
    choice,
  );
  const sheet = createPhoneDialog(title, 'align-items: flex-end; padding: 8px; background: none;');
  sheet.append(card);
  document.body.append(sheet);
  sheet.showModal();
  return new Promise((resolve) => {
    const end = (isAgreed: boolean) => {
      sheet.close();
      sheet.remove();
      resolve(isAgreed);
    };
    // Answers within the press itself: Safari opens a page or copies a text only while it handles a press.
    choice.onsubmit = (event) => {
      event.preventDefault();
      end((event.submitter as HTMLButtonElement).value === AGREED);
    };
    sheet.onclose = () => end(false);
  });
};

function createButton(label: string, value: string, colours: string) {
  const button = element('button', label, BUTTON_LOOK + colours);
  button.value = value;
  return button;
}

function element<Name extends keyof HTMLElementTagNameMap>(name: Name, text: string, look: string) {
  const created = document.createElement(name);
  created.textContent = text;
  created.style.cssText = look;
  return created;
}
