/**
 * The modules that stand in for outside SDKs note down here what the app tells them, and tests can make them fail. Each
 * module names its SDK, as in `told('flags', 'identify')`. In the browser's console `varbo` offers all of this.
 */
interface JournalEntry {
  sdk: string;
  operation: string;
  args: unknown[];
}

const KEPT_ENTRIES = 2000;
const ANY = '*';

/** What the SDKs were told, oldest first. */
export const journal: JournalEntry[] = [];
const failures = new Map<string, { error: unknown; left: number }>();
const silent = new Set<string>();

/** Notes down a call. An SDK's operation begins with this, so that `fail` can make the operation throw. */
export function tell(sdk: string, operation: string, ...args: unknown[]) {
  journal.push({ sdk, operation, args });
  if (journal.length > KEPT_ENTRIES) journal.shift();
  failIfAsked(sdk, operation);
}

/** For an operation that answers through a callback: gives the failure in place of throwing it. */
export function tellAndCatch(sdk: string, operation: string, ...args: unknown[]): unknown {
  try {
    tell(sdk, operation, ...args);
  } catch (error) {
    return error;
  }
}

/** Throws as `tell` does, but notes nothing down: for device services, whose arguments are private. */
export function failIfAsked(sdk: string, operation: string) {
  const failure = failures.get(`${sdk}.${operation}`) ?? failures.get(`${sdk}.${ANY}`);
  if (!failure || failure.left === 0) return;
  failure.left -= 1;
  throw failure.error;
}

/** Makes an operation fail, either the next `times` times or always. "*" stands for all operations of the SDK. */
export function fail(
  sdk: string,
  operation: string,
  error: unknown = new Error(`${sdk}.${operation} was made to fail`),
  times = Number.POSITIVE_INFINITY,
) {
  failures.set(`${sdk}.${operation}`, { error, left: times });
}

/** From now on `guarded` gets no answer from the operation, and lets it fail after a while. "*" means all of an SDK. */
export function silence(sdk: string, operation: string) {
  silent.add(`${sdk}.${operation}`);
}

export const isSilent = (sdk: string, operation: string) =>
  silent.has(`${sdk}.${operation}`) || silent.has(`${sdk}.${ANY}`);

/** The arguments of each call of an operation. */
export function told(sdk: string, operation: string): unknown[][] {
  return journal
    .filter((entry) => entry.sdk === sdk && entry.operation === operation)
    .map(({ args }) => args);
}

/** Forgets what was told and lets everything answer and succeed again. */
export function clearJournal() {
  journal.length = 0;
  failures.clear();
  silent.clear();
}

const atConsole = { journal, told, fail, silence, clearJournal };

/** Adds commands to `varbo` in the browser's console, such as setting a flag or delivering a push. */
export function offerAtConsole(controls: Record<string, (...args: never[]) => unknown>) {
  Object.assign(atConsole, controls);
}

Object.assign(globalThis, { varbo: atConsole });
