import { guarded } from './guarded';
import { tell } from './journal';
import { showLocalPage } from './localPage';

const SDK = 'mailApp';

/** The customer's own mail app. */
export const mailApp = guarded(
  SDK,
  {
    /** Of this address, where the app has several. Lasts until the customer has chosen among their mail apps. */
    async openInbox(address: string): Promise<void> {
      tell(SDK, 'openInbox');
      await showLocalPage(`mail/${encodeURIComponent(address)}`, 'Mail');
    },
  },
  ['openInbox'],
);
