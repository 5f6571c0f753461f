import type { showDeviceSheet as onPhones } from './deviceSheet';

const AGREED = 'agreed';
/** To the edges of the phone. */
const GAP = 8;

const LOOK = `
  box-sizing: border-box; max-width: none; margin: 0; padding: 24px; border: 0; border-radius: 32px;
  background: #F2F2F7; color: #1C1C1E; font: 16px/22px system-ui, sans-serif; text-align: center;
`;
const BUTTON_LOOK = `
  display: block; width: 100%; min-height: 50px; margin-top: 12px; border: 0; border-radius: 12px;
  font: 600 17px system-ui, sans-serif; cursor: pointer; outline-offset: 3px;
`;

/** The browser has neither wallet nor scanner, but a dialog of its own, over everything that the app draws. */
export const showDeviceSheet: typeof onPhones = ({ title, text, button, refusal }) => {
  const heading = element('h1', title, 'margin: 0 0 8px; font-size: 20px;');
  const choice = document.createElement('form');
  choice.method = 'dialog';
  choice.onclick = (event) => {
    // The second tap of a double tap on what opened the sheet.
    if (event.detail > 1) event.preventDefault();
  };
  choice.append(createButton(button, AGREED, 'background: #000000; color: #FFFFFF;'));
  if (refusal) choice.append(createButton(refusal, '', 'background: none; color: #0060C0;'));

  const { left, width, bottom } = document.body.getBoundingClientRect();
  const place = `top: auto; left: ${left + GAP}px; width: ${width - 2 * GAP}px; bottom: ${innerHeight - bottom + GAP}px;`;
  const sheet = element('dialog', '', LOOK + place);
  sheet.ariaLabel = title;
  sheet.append(
    heading,
    element('p', text, 'margin: 0 0 12px; white-space: pre-line; overflow-wrap: anywhere;'),
    choice,
  );
  document.body.append(sheet);
  sheet.showModal();
  return new Promise((resolve) => {
    sheet.onclose = () => {
      sheet.remove();
      resolve(sheet.returnValue === AGREED);
    };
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
