import { issueToken } from './auth/oneTimeTokens.ts';
import type { Customer } from './customers/customer.ts';
import type { SandboxState } from './state.ts';

/** The code in every text message. */
export const ONE_TIME_CODE = '246810';

export function sendCode(state: SandboxState, contactNumber: string): void {
  state.messages.push({ to: contactNumber, text: `Your Varbo code is ${ONE_TIME_CODE}` });
}

export function sendVerificationLink(state: SandboxState, { id, emailId }: Customer): void {
  state.messages.push({
    to: emailId,
    text: 'Please verify your email address',
    link: `/verify_email/${issueToken(state, id, 'verify e-mail')}`,
  });
}

export function sendPasswordLink(state: SandboxState, { id, emailId }: Customer): void {
  state.messages.push({
    to: emailId,
    text: 'Choose a new password',
    link: `/identity/passwords/${issueToken(state, id, 'reset password')}`,
  });
}
