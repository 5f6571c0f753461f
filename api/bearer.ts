import { cardVault } from '@/platform/cardVault';
import { client, vgsClient } from './clients';

let session: AbortController | undefined;

/** From now on all requests of the signed-in customer carry this token, also those through the vault. */
export function setBearer(accessToken: string) {
  session ??= new AbortController();
  const Authorization = `Bearer ${accessToken}`;
  for (const each of [client, vgsClient]) {
    each.defaults.headers.common.Authorization = Authorization;
    each.defaults.signal = session.signal;
  }
  cardVault.setCustomHeaders({ Authorization });
}

/**
 * Whether a call was refused because its token has to be renewed. Never true while the app is locked or signed out:
 * a renewal would then open the app without an unlock or a sign-in.
 */
export const isTokenExpired = (status?: number | string) =>
  status === 401 && client.defaults.headers.common.Authorization !== undefined;

/** Answers still on their way are dropped as well: they must not reach the next customer's store. */
export function clearAuthHeaders() {
  session?.abort();
  session = undefined;
  for (const each of [client, vgsClient]) {
    delete each.defaults.headers.common.Authorization;
    delete each.defaults.signal;
  }
  cardVault.setCustomHeaders({});
}
