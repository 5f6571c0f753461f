import { nanoid } from '@reduxjs/toolkit';
import { sendBankEvent } from '../bankLinking';
import { guarded } from '../guarded';
import { tell } from '../journal';
import { openPages, shownPages } from '../sdkPages/sdkPages';
import type { BankLinkingError } from './askLinkingCompany';
import { BankLinkingPages } from './BankLinkingPages';

const SDK = 'bankLinking';

export interface BankLinkingConfiguration {
  /** The link token that the back end has given the app for this customer. */
  token: string;
  noLoadingState: boolean;
}

/** How a customer left without a linked bank. */
export interface BankLinkingExit {
  error?: BankLinkingError;
  metadata: { requestId?: string; linkSessionId?: string; metadataJson?: string };
}

interface Handlers {
  onSuccess: (success: { publicToken: string }) => void;
  onExit: (exit: BankLinkingExit) => void;
}

/** Kept apart from `bankLinking`, which the dashboard loads, so that these pages load only when needed. */
export const { openBankLinking } = guarded(SDK, {
  /** Does nothing while an SDK's pages are open already. */
  openBankLinking(configuration: BankLinkingConfiguration, { onSuccess, onExit }: Handlers) {
    tell(SDK, 'open', configuration);
    if (shownPages()) return;
    const metadata = { linkSessionId: nanoid(), requestId: nanoid() };

    openPages((leave) => (
      <BankLinkingPages
        token={configuration.token}
        onEvent={(eventName, more) => sendBankEvent(eventName, { ...metadata, ...more })}
        onLinked={(publicToken) => leave(() => onSuccess({ publicToken }))}
        onClose={(error) =>
          leave(() =>
            onExit({
              error,
              metadata: {
                ...metadata,
                metadataJson: JSON.stringify({ status: error ? 'failed' : 'closed' }),
              },
            }),
          )
        }
      />
    ));
  },
});
