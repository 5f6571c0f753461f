import { guarded } from './guarded';
import { tell } from './journal';

const SDK = 'cardVault';

export interface CardVaultConfiguration {
  vaultId: string;
  environment: 'sandbox' | 'live';
  /** The address of the vault's proxy, to which its fields submit. */
  hostname: string;
}

/** Where the vault's fields submit to, and with which headers. */
export const vaultAccess = { hostname: '', headers: {} as Record<string, string> };

export const cardVault = guarded(SDK, {
  async initialize(configuration: CardVaultConfiguration): Promise<void> {
    tell(SDK, 'initialize', configuration);
    vaultAccess.hostname = configuration.hostname;
  },
  /** Replaces the headers that later submissions carry. */
  setCustomHeaders(headers: Record<string, string>) {
    tell(SDK, 'setCustomHeaders', headers);
    vaultAccess.headers = headers;
  },
});
