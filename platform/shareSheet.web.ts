import { setStringAsync } from 'expo-clipboard';
import { showDeviceSheet } from './deviceSheet';
import { guarded } from './guarded';
import { tell } from './journal';
import type { shareSheet as onPhones } from './shareSheet';

const SDK = 'shareSheet';

/** If the browser has no share sheet, a dialog shows the text, so that the customer can copy it. */
export const shareSheet: typeof onPhones = guarded(
  SDK,
  {
    async open(content, options) {
      tell(SDK, 'open', content, options);
      const { title = '', message = '', url = '' } = content;
      const heading = options?.subject ?? title;
      if (await shareByBrowser({ title: heading, text: message, url })) return;
      const text = [message, url].filter(Boolean).join('\n');
      const isWanted = await showDeviceSheet({ title: heading, text, button: 'Copy', refusal: 'Close' });
      if (isWanted) await setStringAsync(text);
    },
  },
  ['open'],
);

/** Whether the browser could show a sheet of its own. */
async function shareByBrowser(data: ShareData): Promise<boolean> {
  if (!navigator.canShare?.(data)) return false;
  return navigator.share(data).then(
    () => true,
    // An `AbortError` means that the customer has closed the sheet, so there was one.
    (error: Error) => error.name === 'AbortError',
  );
}
