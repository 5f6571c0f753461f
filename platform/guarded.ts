import { isSilent } from './journal';

const LONGEST_ANSWER = 10_000;

// biome-ignore lint/suspicious/noConfusingVoidType: an operation gives nothing, or a promise.
type Operation = (...args: never[]) => void | Promise<unknown>;
type OnFailure = (operation: string, error: unknown) => void;

let onFailure: OnFailure = () => {};

/** Sets the listener for failures that don't reach any caller. */
export function reportFailuresTo(listener: OnFailure) {
  onFailure = listener;
}

export const reportFailure: OnFailure = (operation, error) => onFailure(operation, error);

/**
 * Keeps the failures of an outside SDK away from the app. An operation without an answer never throws: its error is
 * reported. One that gives a promise ends within seconds: with the answer, or with a failure for the caller to handle.
 * Those named in `patient` may take longer, because they wait for the customer or for a payment.
 */
export function guarded<Sdk extends Record<string, Operation>>(
  sdk: string,
  operations: Sdk,
  patient: (keyof Sdk)[] = [],
): Sdk {
  const guard = (name: string, operation: Operation) => {
    return (...args: never[]) => {
      try {
        const answer = operation(...args);
        if (!answer || patient.includes(name)) return answer;
        return inTime(isSilent(sdk, name) ? new Promise(() => {}) : answer, `${sdk}.${name}`);
      } catch (error) {
        onFailure(`${sdk}.${name}`, error);
      }
    };
  };
  const entries = Object.entries(operations).map(([name, operation]) => [name, guard(name, operation)]);
  return Object.fromEntries(entries) as Sdk;
}

function inTime(answer: Promise<unknown>, operation: string): Promise<unknown> {
  return new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(new Error(`${operation} took too long`)), LONGEST_ANSWER);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
