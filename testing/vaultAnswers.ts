import { vaultAccess } from '@/platform/cardVault';
import { collect } from '@/platform/vault/collector';
import { type VaultFieldKind, VGSFieldType } from '@/platform/vault/fieldKinds';
import type { createSandbox } from '@/sandbox/createSandbox';
import type { CardSaveRequest } from '@/state/card/types';

type Sandbox = ReturnType<typeof createSandbox>;

/** Has the local back end answer the vault's fields and the search of the help centre. */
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

/** A request to link a card that is registered at the customer's own address. */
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

/** Acts as a form into which this card was typed. The returned function removes the form. */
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

/** Acts as a field of the vault into which `value` was typed. The returned function removes the field. */
export const typeIntoVault = (name: string, kind: VaultFieldKind, value: string) =>
  collect({ name, kind, required: true, read: () => value, fill: () => {} });
