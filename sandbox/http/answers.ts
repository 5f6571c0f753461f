export interface Answer {
  status: number;
  headers: Record<string, string>;
  body: string | Uint8Array;
}

/** As many back ends do, this one writes null where it has nothing to say, also in place of an empty list. */
export function json<T>(body: T, status = 200): Answer {
  const write = (name: string, value: unknown) => (isEmptyList(name, value) ? null : (value ?? null));
  return { ...text('application/json', JSON.stringify(body, write)), status };
}

/** Without these lists, a refund's purchases or a customer's tasks aren't known yet. */
const TELLING_WHEN_EMPTY = ['matches', 'tasks'];

const isEmptyList = (name: string, value: unknown) =>
  Array.isArray(value) && value.length === 0 && !TELLING_WHEN_EMPTY.includes(name);

/** For the answers of other companies, and of the sandbox itself: empty lists stay. */
export const exactJson = <T>(body: T): Answer => text('application/json', JSON.stringify(body));

/** Most results travel in an envelope. */
export const data = <T>(value: T): Answer => json({ data: value });

/** For calls whose answer nobody reads. */
export const done = (): Answer => json({});

export const html = (page: string): Answer => text('text/html; charset=utf-8', page);

export const javascript = (source: string): Answer => text('text/javascript; charset=utf-8', source);

export const pdf = (body: Uint8Array): Answer => ({
  status: 200,
  headers: { 'content-type': 'application/pdf' },
  body,
});

/** The app may keep a picture for a day: the one at a given address never changes. */
export function picture(svg: string): Answer {
  const answer = text('image/svg+xml', svg);
  return { ...answer, headers: { ...answer.headers, 'cache-control': 'public, max-age=86400' } };
}

function text(type: string, body: string): Answer {
  return { status: 200, headers: { 'content-type': type }, body };
}

/** Thrown to refuse a request, which is then answered with `answer`. */
export class Refusal extends Error {
  readonly answer: Answer;

  constructor(answer: Answer, message: string) {
    super(message);
    this.answer = answer;
  }
}

/**
 * `message` is shown to the customer as it stands. The body repeats `status`, since the vault hands on only the body,
 * and `message`, which a few callers read outside of `error`.
 */
export function refuse(status: number, errorCode: string, message: string): never {
  const error = { errorCode, displayMessage: message, additionalInfo: message };
  throw new Refusal(json({ status, message, error }, status), message);
}
