import { AxiosError, type AxiosResponseTransformer } from 'axios';

/** Whether a body is a web page. Maintenance and firewalls send one in place of the back end's answer. */
export function isWebPage(body: unknown): boolean {
  const text = body instanceof ArrayBuffer ? String.fromCharCode(...new Uint8Array(body).slice(0, 99)) : body;
  return typeof text === 'string' && text.trimStart().startsWith('<');
}

/** A page that comes with a status of success mustn't pass for an answer: the call fails as if none had come. */
export const refuseWebPages: AxiosResponseTransformer = function (body, _headers, status = 0) {
  if (status >= 300 || !isWebPage(body)) return body;
  throw new AxiosError('A web page came in place of an answer', AxiosError.ERR_BAD_RESPONSE, this);
};
