import { vaultAccess } from '../cardVault';
import { guarded } from '../guarded';
import { tell } from '../journal';
import { emit, VGSCollectEventEmitterType, type VGSResponse } from './events';
import { fieldKinds, type VaultFieldKind } from './fieldKinds';

const SDK = 'cardVaultFields';
/** In milliseconds. It is long because the back end may have to ask a bank before it answers. */
const LONGEST_ANSWER = 60_000;
const REFUSED_FIELD = 1001;
const UNKNOWN_OUTCOME = -1;

interface Field {
  name: string;
  kind: VaultFieldKind;
  required: boolean;
  read: () => string;
  fill: (value: string) => void;
}

/** What is typed stays here: the app knows the fields by their names only. */
const fields = new Set<Field>();

/** Returns a function that takes the field away again. */
export function collect(field: Field): () => void {
  fields.add(field);
  return () => {
    fields.delete(field);
  };
}

function refusedFields(asked: Field[]): [string, string[]][] {
  return asked
    .filter(({ kind, required, read }) => (read() ? !fieldKinds[kind].isValid(read()) : required))
    .map(({ name, read }) => [name, [read() ? 'invalid' : 'required']]);
}

/** The fields of one form only: another one may be open on a screen behind it. */
const fieldsNamed = (names: readonly string[]) => [...fields].filter(({ name }) => names.includes(name));

async function send(
  path: string,
  record: object,
  names: readonly string[],
): Promise<VGSResponse | undefined> {
  const asked = fieldsNamed(names);
  const refused = refusedFields(asked);
  if (refused.length > 0) return { status: REFUSED_FIELD, errors: Object.fromEntries(refused) };
  const values = Object.fromEntries(asked.map(({ name, read }) => [name, read()]));
  const answer = await fetch(vaultAccess.hostname + path, {
    method: 'POST',
    headers: { ...vaultAccess.headers, 'content-type': 'application/json' },
    body: JSON.stringify({ ...record, ...values }),
    signal: AbortSignal.timeout(LONGEST_ANSWER),
  });
  // A 401 says all by its status. Its body may be a web page, which can't be read.
  const text = answer.status === 401 ? '' : await answer.text();
  const body: VGSResponse | undefined = text ? JSON.parse(text) : undefined;
  const { ok, status } = answer;
  // After a 5xx the request may have been carried out all the same, so the body's own status doesn't count.
  return ok ? body : { ...body, status: (status < 500 && body?.status) || status, httpStatus: status };
}

export const vaultCollector = guarded(
  SDK,
  {
    /** Sends the record with the values of these fields. The answer comes as an event, not through the promise. */
    async submitData(path: string, record: object, names: readonly string[]): Promise<void> {
      tell(SDK, 'submitData', path, record);
      const answer = await send(path, record, names).catch(() => ({ status: UNKNOWN_OUTCOME }));
      emit(VGSCollectEventEmitterType.OnVGSResponse, answer);
    },
    /** Empties these fields. */
    async reset(names: readonly string[]): Promise<void> {
      tell(SDK, 'reset');
      for (const field of fieldsNamed(names)) field.fill('');
    },
  },
  ['submitData'],
);

/** Fills the fields with what was read from a scanned card. */
export function fillScanned(card: Partial<Record<VaultFieldKind, string>>) {
  for (const field of fields) {
    const value = card[field.kind];
    if (value) field.fill(value);
  }
}
