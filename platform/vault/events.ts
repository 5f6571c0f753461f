import { reportFailure } from '../guarded';

export const VGSCollectEventEmitterType = {
  OnVGSResponse: 'VGSCollectOnVGSResponse',
  OnVGSCardIOScanDismiss: 'VGSCollectOnVGSCardIOScanDismiss',
} as const;

/** The answer to a submission: what the back end said, or why there is no answer from it. */
export interface VGSResponse {
  /** 1001: a field was refused, and nothing was sent. -1: nobody knows whether the submission arrived. */
  status?: string | number;
  /** Only if the back end has refused the submission, or failed. `status` may be a word of its answer then. */
  httpStatus?: number;
  /** For each refused field, the checks that it failed. */
  errors?: Record<string, string[]>;
  [answered: string]: unknown;
}

interface VaultEvents {
  /** The answer to a submission. Undefined if it succeeded and the back end sent no body. */
  VGSCollectOnVGSResponse: VGSResponse | undefined;
  VGSCollectOnVGSCardIOScanDismiss: { reason: 'Cancel' | 'Finish' | 'Close' };
}

export type VaultEventName = keyof VaultEvents;
export type VaultEvent<Name extends VaultEventName> = VaultEvents[Name];

type Listener<Name extends VaultEventName> = (event: VaultEvent<Name>) => void;

const listeners = new Set<{ name: VaultEventName; hear: (event: never) => void }>();

/** Returns a function that stops listening. */
export function listenToVault<Name extends VaultEventName>(name: Name, hear: Listener<Name>): () => void {
  const listener = { name, hear };
  listeners.add(listener);
  return () => {
    listeners.delete(listener);
  };
}

/** If a listener fails, the others get the event all the same. */
export function emit<Name extends VaultEventName>(name: Name, event: VaultEvent<Name>) {
  for (const each of [...listeners]) {
    if (each.name !== name) continue;
    try {
      (each.hear as Listener<Name>)(event);
    } catch (error) {
      reportFailure(name, error);
    }
  }
}
