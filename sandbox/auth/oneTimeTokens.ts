import { refuse } from '../http/answers.ts';
import { issue, type OneTimeToken, type SandboxState, type TokenPurpose } from '../state.ts';

export function issueToken(state: SandboxState, customerId: number, purpose: TokenPurpose): string {
  const token = asUuid(issue(state, purpose));
  state.oneTimeTokens.push({ token, customerId, purpose });
  return token;
}

/** Uses up a token. It is refused if it was used before, or wasn't made for one of `purposes`. */
export function takeToken(
  state: SandboxState,
  token: string | undefined,
  purposes: TokenPurpose[],
): OneTimeToken {
  const found = state.oneTimeTokens.find((each) => each.token === token && purposes.includes(each.purpose));
  if (!found) return refuse(400, 'invalid-token', 'This link was used already, or it has run out');
  state.oneTimeTokens = state.oneTimeTokens.filter((each) => each !== found);
  return found;
}

const asUuid = (text: string): string => text.replace(/^(.{8})(.{4})(.{4})(.{4})(.{12})$/, '$1-$2-$3-$4-$5');
