import { localOrigin } from '../localOrigin';

export interface BankLinkingError {
  errorCode: string;
  errorMessage: string;
  displayMessage?: string;
}

interface Answer<Body> {
  body?: Body;
  error?: BankLinkingError;
}

const UNREACHABLE: BankLinkingError = {
  errorCode: 'INTERNAL_SERVER_ERROR',
  errorMessage: 'the linking service did not answer',
  displayMessage: 'We can’t reach your bank right now. Please try again later.',
};

/** Asks the back end of the bank-linking SDK. Never fails: an error comes as the answer's `error`. */
export async function askLinkingCompany<Body>(linkToken: string, sent?: object): Promise<Answer<Body>> {
  const url = `${localOrigin()}/bank/links/${encodeURIComponent(linkToken)}`;
  const request = sent && {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(sent),
  };
  try {
    const answer = await fetch(url, request);
    const body = await answer.json();
    if (answer.ok) return { body };
    const { errorCode, displayMessage } = body.error;
    if (answer.status >= 500) return { error: UNREACHABLE };
    return { error: { errorCode, errorMessage: `the bank can't be linked: ${errorCode}`, displayMessage } };
  } catch {
    return { error: UNREACHABLE };
  }
}
