import { refuse } from './answers.ts';

/** Tells whether a value from outside is what it has to be. */
export type Check<T> = (value: unknown) => value is T;
type Shape = Record<string, Check<unknown>>;
export type Checked<S extends Shape> = { [Key in keyof S]: S[Key] extends Check<infer T> ? T : never };

export const text: Check<string> = (value) => typeof value === 'string';
export const filled: Check<string> = (value): value is string =>
  typeof value === 'string' && value.trim() !== '';
export const number: Check<number> = (value) => typeof value === 'number';
export const flag: Check<boolean> = (value) => typeof value === 'boolean';

export const oneOf =
  <T extends string | boolean | null>(...allowed: T[]): Check<T> =>
  (value): value is T =>
    allowed.includes(value as T);

export const optional =
  <T>(check: Check<T>): Check<T | null | undefined> =>
  (value): value is T | null | undefined =>
    value === undefined || value === null || check(value);

export const listOf =
  <T>(check: Check<T>): Check<T[]> =>
  (value): value is T[] =>
    Array.isArray(value) && value.every(check);

export const record =
  <S extends Shape>(shape: S): Check<Checked<S>> =>
  (value): value is Checked<S> =>
    wrongFields(value, shape).length === 0;

/** Gives the fields of a request body. Refuses the request if one is missing or has the wrong type. */
export function readBody<S extends Shape>(body: unknown, shape: S): Checked<S> {
  const wrong = wrongFields(body, shape);
  if (wrong.length > 0) refuse(400, 'invalid-request', `The request lacks a valid ${wrong.join(', ')}`);
  return body as Checked<S>;
}

function wrongFields(value: unknown, shape: Shape): string[] {
  const fields = (typeof value === 'object' && value !== null ? value : {}) as Record<string, unknown>;
  return Object.entries(shape)
    .filter(([name, check]) => !check(fields[name]))
    .map(([name]) => name);
}
