import { call, put, select } from 'typed-redux-saga';
import { mixpanelTrack } from '@/app/services/analytics';
import { callConfig } from '@/i18n/callConfig';
import { secureStore } from '@/platform/secureStore';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { toast } from '@/shared/device/toast';
import { TrackingContext } from '@/shared/domain/tracking';
import { navigate } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import { latest, type PayloadOf } from '@/shared/store/operations';
import { setSplashScreenHidden } from '@/state/app/actions';
import {
  checkPasscode,
  clearPasscode,
  clearPasscodeAndLogOut,
  logOutRequest,
  renewTokenRequest,
  savePasscode,
  savePasscodeRequest,
} from '@/state/auth/actions';
import { customerNameSelector } from '@/state/customer/selectors';
import { sceneChange } from '../sceneChange';
import { generateStorageKey, getSecureEmail } from '../secureEntries';
import { clearSecrets, readSecret, writeSecrets } from '../storedSecrets';
import { messages } from './messages';
import { getPasscode } from './storedPasscode';
import { ENTER_PASSCODE_PROPERTIES } from './trackingProperties';

const MAX_ATTEMPTS = 5;

export function* watchAuthPasscodeSagas() {
  yield* latest(savePasscode, handleSavePasscode);
  yield* latest(checkPasscode, checkPasscodeMatch);
  yield* latest(clearPasscode, handleClearPasscode);
  yield* latest(clearPasscodeAndLogOut, handleClearPasscodeAndLogOut);
  // Only who has unlocked the app renews the session, by the passcode or by biometrics.
  yield* latest(renewTokenRequest, forgetMisses);
}

export function* handleSavePasscode(passcode: PayloadOf<typeof savePasscode>) {
  yield* put(savePasscodeRequest.start());
  const isSaved = yield* storePasscode(passcode);
  yield* put(
    isSaved
      ? savePasscodeRequest.success()
      : savePasscodeRequest.error({ message: 'Passcode not saved', silent: true, skipLogging: true }),
  );
}

function* storePasscode(passcode: string) {
  const keys = yield* getKeys();
  if (!keys) return false;
  const name = yield* select(customerNameSelector);
  return yield* writeSecrets(
    { [keys.passcode]: passcode, [keys.firstName]: name?.firstName },
    {
      notCleared: 'SecureStore: handleSavePasscode - Failed to clear passcode',
      notSet: 'SecureStore: handleSavePasscode - Failed to set passcode',
    },
  );
}

export function* checkPasscodeMatch(payload: PayloadOf<typeof checkPasscode>) {
  try {
    const email = yield* getSecureEmail();
    const passcode = yield* getPasscode(email);
    if (passcode === payload.passcodeAttempt) {
      // The splash covers the lock screen while the session is restored.
      yield* put(setSplashScreenHidden(false));
      mixpanelTrack(TrackingContext.ENTER_PASSCODE_SUBMITTED_SUCCESS, ENTER_PASSCODE_PROPERTIES);
      yield* put(checkPasscode.success(true));
      yield* put(renewTokenRequest.start());
      return;
    }
    const misses = Math.max(payload.attemptNumber, yield* countMiss());
    mixpanelTrack(TrackingContext.ENTER_PASSCODE_SUBMITTED_FAILED, ENTER_PASSCODE_PROPERTIES);
    yield* put(checkPasscode.success(false));
    if (misses >= MAX_ATTEMPTS) {
      toast.error(callConfig.formatMessage(messages.tooManyAttempts));
      yield* put(clearPasscodeAndLogOut());
    }
  } catch {
    yield* put(checkPasscode.error());
  }
}

/** The lock screen counts anew each time it shows. This count outlives the app: a restart gives no new attempts. */
function* countMiss() {
  const keys = yield* getKeys();
  if (!keys) return 0;
  const former = yield* readSecret(keys.misses, 'SecureStore: countMiss - Failed to get misses');
  const misses = Number(former) + 1;
  yield* writeSecrets(
    { [keys.misses]: String(misses) },
    {
      notCleared: 'SecureStore: countMiss - Failed to clear misses',
      notSet: 'SecureStore: countMiss - Failed to set misses',
    },
  );
  return misses;
}

function* forgetMisses() {
  const keys = yield* getKeys();
  if (keys) yield* clearSecrets([keys.misses], 'SecureStore: forgetMisses - Failed to clear misses');
}

export function* handleClearPasscode() {
  const keys = yield* getKeys();
  if (!keys) return;
  yield* call(secureStore.removeItem, keys.passcode);
  yield* call(secureStore.removeItem, keys.firstName);
  yield* call(secureStore.removeItem, keys.misses);
}

export function* handleClearPasscodeAndLogOut() {
  // The clear reads whose passcode it is before the sign-out deletes that: the store keeps their order.
  yield* put(clearPasscode());
  yield* put(logOutRequest());
  yield* sceneChange();
  navigate(RouteNames.SIGN_IN);
}

/** Nothing on a device where nobody is signed in. */
function* getKeys() {
  const email = yield* getSecureEmail();
  const passcode = yield* generateStorageKey(email, StorageKey.PASSCODE);
  const firstName = yield* generateStorageKey(email, StorageKey.FIRST_NAME);
  return passcode && firstName ? { passcode, firstName, misses: `${passcode}_MISSES` } : undefined;
}
