import { guarded } from './guarded';
import { offerAtConsole, tell } from './journal';

const SDK = 'bankLinking';

/** A step of a customer who links a bank account. */
export interface BankLinkingEvent {
  eventName: string;
  metadata: { institutionName?: string; requestId?: string; linkSessionId?: string };
}

type Listener = (event: BankLinkingEvent) => void;

const listeners = new Set<Listener>();

export const bankLinking = guarded(SDK, {
  addEventListener(listener: Listener) {
    tell(SDK, 'addEventListener');
    listeners.add(listener);
  },
  removeEventListener(listener: Listener) {
    listeners.delete(listener);
  },
});

/**
 * Reports that the customer has taken a step. In the browser's console, for example:
 * `varbo.sendBankEvent('SELECT_INSTITUTION', { institutionName: 'Harbour Mutual' })`
 */
export function sendBankEvent(eventName: string, metadata: BankLinkingEvent['metadata'] = {}) {
  for (const listener of listeners) listener({ eventName, metadata });
}

offerAtConsole({ sendBankEvent });
