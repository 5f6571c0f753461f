import { vaultAccess } from '@/platform/cardVault';
import { collect } from '@/platform/vault/collector';
import { type VaultFieldKind, VGSFieldType } from '@/platform/vault/fieldKinds';
import type { createSandbox } from '@/sandbox/createSandbox';
import type { CardSaveRequest } from '@/state/card/types';

type Sandbox = ReturnType<typeof createSandbox>;

/** The vault's fields send to the local back end, and the help centre is searched there. */
export function answerVaultFromSandbox(sandbox: Sandbox) {
  vaultAccess.hostname = 'http://localhost/gb.vgs.api';
  jest.spyOn(globalThis, 'fetch').mockImplementation(async (url, init) => {
    const {
      method = 'GET',
      headers = {},
      body,
    } = (init ?? {}) as { method?: string; headers?: Record<string, string>; body?: string };
    const answer = await sandbox.handle({
      method,
      url: String(url),
      headers: Object.fromEntries(
        Object.entries(headers).map(([name, value]) => [name.toLowerCase(), value]),
      ),
      body,
    });
    const { status } = answer;
    const text = String(answer.body);
    return {
      status,
      ok: status < 300,
      text: async () => text,
      json: async () => JSON.parse(text),
    } as Response;
  });
}

/** With the registered address. */
export const cardRequest: CardSaveRequest = {
  additionalInfo: { browserInfo: { IP: '0.0.0.0' } },
  differentAddress: false,
  billingAddress: {
    addressLine1: '',
    addressLine2: '',
    city: '',
    postalCode: '',
    state: '',
    countryCode: 'GB',
  },
};

/** As if a form held this card. Gives back how to take it away. */
export function typeCard(cardNumber: string) {
  const values = { nameOnCard: 'Kate Winter', cardNumber, cardExpDate: '12/35', cardCvvNumber: '123' };
  const kinds = {
    nameOnCard: VGSFieldType.cardHolderName,
    cardNumber: VGSFieldType.cardNumber,
    cardExpDate: VGSFieldType.expDate,
    cardCvvNumber: VGSFieldType.cvc,
  };
  const removals = Object.entries(values).map(([name, value]) =>
    typeIntoVault(name, kinds[name as keyof typeof kinds], value),
  );
  return () => {
    for (const remove of removals) remove();
  };
}

/** As if a field of this name held the value. Gives back how to take it away. */
export const typeIntoVault = (name: string, kind: VaultFieldKind, value: string) =>
  collect({ name, kind, required: true, read: () => value, fill: () => {} });
