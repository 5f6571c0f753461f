/** Creates a dialog that covers the whole app in a browser. It keeps the app's size, even if the window changes. */
export function createPhoneDialog(title: string, look: string) {
  const dialog = document.createElement('dialog');
  dialog.ariaLabel = title;
  dialog.style.cssText = `
    display: flex; box-sizing: border-box; inset: 0; width: inherit; height: inherit; max-width: none; max-height: none;
    margin: auto; border: 0; border-radius: inherit; overflow: hidden; ${look}
  `;
  return dialog;
}
