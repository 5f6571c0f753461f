import { useEffect, useRef } from 'react';
import type { HostInstance } from 'react-native';
import { sessionRecording } from '@/platform/sessionRecording';
import { PRODUCTION_ENV } from '@/shared/config/environments';

/** Every environment records under the production key. Without a key nothing is recorded. */
export function initSmartlook() {
  if (PRODUCTION_ENV.SMARTLOOK_KEY) sessionRecording.setupAndStartRecording(PRODUCTION_ENV.SMARTLOOK_KEY);
}

export function smartlookIdentify(customerId: string) {
  sessionRecording.setUserIdentifier(customerId);
}

/** Starts a new recording, which isn't linked to the customer of the last one. */
export function smartlookReset() {
  sessionRecording.resetSession(true);
}

/** For a view that recordings must not show: `<View ref={useSmartlookSensitiveRef(true)}>` */
export function useSmartlookSensitiveRef(isSensitive: boolean) {
  const view = useRef<HostInstance>(null);
  useEffect(() => {
    if (isSensitive && view.current) sessionRecording.hideView(view.current);
  }, [isSensitive]);
  return view;
}
