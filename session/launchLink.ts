import { call } from 'typed-redux-saga';
import { openLink } from '@/shared/device/openLink';
import { clearSecrets, readSecret } from './storedSecrets';

/** The link that opened the app, until the session can follow it. It may hold a one-time token. */
export const LAUNCH_LINK_KEY = 'initialURL';

export function* followLaunchLink() {
  const link = yield* readSecret(
    LAUNCH_LINK_KEY,
    'SecureStore: followLaunchLink - Failed to get launch link',
  );
  if (!link) return;
  yield* call(openLink, link);
  yield* forgetLaunchLink();
}

export function* forgetLaunchLink() {
  yield* clearSecrets([LAUNCH_LINK_KEY], 'SecureStore: forgetLaunchLink - Failed to clear launch link');
}
