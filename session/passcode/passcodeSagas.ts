import type { MessageDescriptor } from 'react-intl';
import { put, select } from 'typed-redux-saga';
import { toApiError } from '@/api/answers';
import { callConfig } from '@/i18n/callConfig';
import { mixpanelTrack } from '@/services/analytics';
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
import { forgetEntries, getPasscode, getSecureEmail, readOrFail, writeEntries } from '../secureEntries';
import { messages } from './messages';
import { ENTER_PASSCODE_PROPERTIES } from './trackingProperties';

const MAX_ATTEMPTS = 5;

export function* watchAuthPasscodeSagas() {
  yield* latest(savePasscode, handleSavePasscode);
  yield* latest(checkPasscode, checkPasscodeMatch);
  yield* latest(clearPasscode, handleClearPasscode);
  yield* latest(clearPasscodeAndLogOut, handleClearPasscodeAndLogOut);
  // The session is renewed only once the app is unlocked. The wrong passcodes before that no longer count.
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
  const email = yield* getSecureEmail();
  if (!email) return false;
  const name = yield* select(customerNameSelector);
  return yield* writeEntries(
    { [StorageKey.PASSCODE]: passcode, [StorageKey.FIRST_NAME]: name?.firstName },
    {
      notSet: 'SecureStore: handleSavePasscode - Failed to set passcode',
      notCleared: 'SecureStore: handleSavePasscode - Failed to clear passcode',
    },
    email,
  );
}

/** If the device's key store can't be read, the passcode can't be checked, and the customer signs in by password. */
export function* checkPasscodeMatch({ passcodeAttempt, attemptNumber }: PayloadOf<typeof checkPasscode>) {
  try {
    const email = yield* getSecureEmail();
    if (!email) throw new Error('Nobody is signed in');
    const attempts = Math.max(attemptNumber, yield* countAttempt(email));
    const isMatch = attempts <= MAX_ATTEMPTS && passcodeAttempt === (yield* getPasscode(email));
    if (isMatch) yield* unlock();
    else yield* refuse(attempts);
  } catch (error) {
    yield* put(checkPasscode.error(toApiError(error, { silent: true })));
    yield* askForPassword(messages.notChecked);
  }
}

function* unlock() {
  // The splash covers the lock screen while the session is restored.
  yield* put(setSplashScreenHidden(false));
  mixpanelTrack(TrackingContext.ENTER_PASSCODE_SUBMITTED_SUCCESS, ENTER_PASSCODE_PROPERTIES);
  yield* put(checkPasscode.success(true));
  yield* put(renewTokenRequest.start());
}

function* refuse(attempts: number) {
  mixpanelTrack(TrackingContext.ENTER_PASSCODE_SUBMITTED_FAILED, ENTER_PASSCODE_PROPERTIES);
  yield* put(checkPasscode.success(false));
  if (attempts >= MAX_ATTEMPTS) yield* askForPassword(messages.tooManyAttempts);
}

function* askForPassword(reason: MessageDescriptor) {
  toast.error(callConfig.formatMessage(reason));
  yield* put(clearPasscodeAndLogOut());
}

/** Stores the count on the device before the passcode is compared: closing the app doesn't give new attempts. */
function* countAttempt(email: string) {
  const former = yield* readOrFail(
    StorageKey.PASSCODE_MISSES,
    'SecureStore: countAttempt - Failed to get misses',
    email,
  );
  const attempts = Number(former) + 1;
  const isCounted = yield* writeEntries(
    { [StorageKey.PASSCODE_MISSES]: String(attempts) },
    {
      notSet: 'SecureStore: countAttempt - Failed to set misses',
      notCleared: 'SecureStore: countAttempt - Failed to clear misses',
    },
    email,
  );
  if (!isCounted) throw new Error('The attempt is not counted');
  return attempts;
}

function* forgetMisses() {
  const warning = 'SecureStore: forgetMisses - Failed to clear misses';
  yield* forgetEntries([StorageKey.PASSCODE_MISSES], warning, yield* getSecureEmail());
}

export function* handleClearPasscode() {
  const entries = [StorageKey.PASSCODE, StorageKey.FIRST_NAME, StorageKey.PASSCODE_MISSES];
  const warning = 'SecureStore: handleClearPasscode - Failed to clear passcode';
  yield* forgetEntries(entries, warning, yield* getSecureEmail());
}

export function* handleClearPasscodeAndLogOut() {
  // The passcode is cleared first: this needs the customer's e-mail address, which the sign-out deletes. The secure
  // store carries out its calls in order, so neither has to be awaited.
  yield* put(clearPasscode());
  yield* put(logOutRequest());
  yield* sceneChange();
  navigate(RouteNames.SIGN_IN);
}
