export interface Answer {
  status: number;
  headers: Record<string, string>;
  body: string | Uint8Array;
}

/** Missing values and most empty lists are sent as null, as many back ends do. */
export function json<T>(body: T, status = 200): Answer {
  const write = (name: string, value: unknown) => (isEmptyList(name, value) ? null : (value ?? null));
  return { ...text('application/json', JSON.stringify(body, write)), status };
}

/** These lists are sent even if they are empty, since null tells the app that a list isn't known yet. */
const TELLING_WHEN_EMPTY = ['matches', 'tasks'];

const isEmptyList = (name: string, value: unknown) =>
  Array.isArray(value) && value.length === 0 && !TELLING_WHEN_EMPTY.includes(name);

/** Sends empty lists as they are. For other companies' answers, and where the app tells an empty list from null. */
export const exactJson = <T>(body: T): Answer => text('application/json', JSON.stringify(body));

/** Many of the back end's answers wrap their result in `data`. */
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

/** `message` is shown to the customer as it stands. A few callers read it outside of `error`, as they do `status`. */
export function refuse(status: number, errorCode: string, message: string): never {
  const error = { errorCode, displayMessage: message, additionalInfo: message };
  throw new Refusal(json({ status, message, error }, status), message);
}
