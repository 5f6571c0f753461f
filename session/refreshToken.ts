import { StorageKey } from '@/shared/device/sessionStorageKey';
import type { renewTokenRequest, setRefreshToken } from '@/state/auth/actions';
import { readSecret, writeSecrets } from './storedSecrets';

type NewSession = ReturnType<typeof setRefreshToken> | ReturnType<typeof renewTokenRequest.success>;

export function* getRefreshToken() {
  return yield* readSecret(
    StorageKey.REFRESH_TOKEN,
    'SecureStore: getRefreshToken - Failed to get refresh token',
  );
}

/** A renewal doesn't always bring a new one; the old one stays good then. */
export function* saveSecureRefreshToken({ payload: { refreshToken } }: NewSession) {
  yield* writeSecrets(
    { [StorageKey.REFRESH_TOKEN]: refreshToken },
    {
      notCleared: 'SecureStore: saveSecureRefreshToke - Failed to clear secure refresh token',
      notSet: 'SecureStore: saveSecureRefreshToke - Failed to set secure refresh token',
    },
  );
}
