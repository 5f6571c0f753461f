import { guarded } from './guarded';
import { tell } from './journal';
import { showLocalPage } from './localPage';

const SDK = 'mailApp';

/** The customer's own mail app. */
export const mailApp = guarded(
  SDK,
  {
    /** Opens the inbox, for this address if there are several. Ends once the customer has chosen a mail app. */
    async openInbox(address: string): Promise<void> {
      tell(SDK, 'openInbox');
      await showLocalPage(`mail/${encodeURIComponent(address)}`, 'Mail');
    },
  },
  ['openInbox'],
);
