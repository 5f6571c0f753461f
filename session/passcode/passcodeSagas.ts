import { call, put, select, takeLatest } from 'typed-redux-saga';
import { mixpanelTrack } from '@/app/services/analytics';
import { secureStore } from '@/platform/secureStore';
import {
  TrackingContext,
  TrackingDomain,
  TrackingFeature,
  TrackingScreenName,
  TrackingSubFeature,
} from '@/shared';
import { navigate } from '@/shared/domain/navigation';
import { RouteNames } from '@/shared/domain/routeNames';
import { safely } from '@/shared/domain/safely';
import { StorageKey } from '@/shared/domain/sessionStorageKey';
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
import { writeSecrets } from '../storedSecrets';
import { getPasscode } from './storedPasscode';

const MAX_ATTEMPTS = 5;

const CHECK_PROPERTIES = {
  screen_name: TrackingScreenName.ENTER_PASSCODE,
  domain: TrackingDomain.NEW_CUSTOMER,
  feature: TrackingFeature.ONBOARDING,
  sub_feature: TrackingSubFeature.PASSCODE,
};

export function* watchAuthPasscodeSagas() {
  yield* takeLatest(savePasscode, safely(handleSavePasscode));
  yield* takeLatest(checkPasscode.start, safely(checkPasscodeMatch));
  yield* takeLatest(clearPasscode, safely(handleClearPasscode));
  yield* takeLatest(clearPasscodeAndLogOut, safely(handleClearPasscodeAndLogOut));
}

export function* handleSavePasscode({ payload: passcode }: ReturnType<typeof savePasscode>) {
  yield* put(savePasscodeRequest.start());
  const isSaved = yield* storePasscode(passcode);
  yield* put(
    isSaved
      ? savePasscodeRequest.success()
      : savePasscodeRequest.error({ message: 'Passcode not saved', silent: true, skipLogging: true }),
  );
}

function* storePasscode(passcode: string) {
  const { passcodeKey, firstNameKey } = yield* getKeys();
  if (!passcodeKey || !firstNameKey) return false;
  const name = yield* select(customerNameSelector);
  return yield* writeSecrets(
    { [passcodeKey]: passcode, [firstNameKey]: name?.firstName },
    {
      notCleared: 'SecureStore: handleSavePasscode - Failed to clear passcode',
      notSet: 'SecureStore: handleSavePasscode - Failed to set passcode',
    },
  );
}

/** The lock screen counts the attempts. */
export function* checkPasscodeMatch({ payload }: ReturnType<typeof checkPasscode.start>) {
  try {
    const email = yield* getSecureEmail();
    const passcode = yield* getPasscode(email);
    if (passcode === payload.passcodeAttempt) {
      // The splash covers the lock screen while the session is restored.
      yield* put(setSplashScreenHidden(false));
      mixpanelTrack(TrackingContext.ENTER_PASSCODE_SUBMITTED_SUCCESS, CHECK_PROPERTIES);
      yield* put(checkPasscode.success(true));
      yield* put(renewTokenRequest.start());
      return;
    }
    mixpanelTrack(TrackingContext.ENTER_PASSCODE_SUBMITTED_FAILED, CHECK_PROPERTIES);
    yield* put(checkPasscode.success(false));
    if (payload.attemptNumber >= MAX_ATTEMPTS) yield* put(clearPasscodeAndLogOut());
  } catch {
    yield* put(checkPasscode.error());
  }
}

export function* handleClearPasscode() {
  const { passcodeKey, firstNameKey } = yield* getKeys();
  if (!passcodeKey || !firstNameKey) return;
  yield* call(secureStore.removeItem, passcodeKey);
  yield* call(secureStore.removeItem, firstNameKey);
}

export function* handleClearPasscodeAndLogOut() {
  // The clear reads whose passcode it is before the sign-out deletes that: the store keeps their order.
  yield* put(clearPasscode());
  yield* put(logOutRequest());
  yield* sceneChange();
  navigate(RouteNames.SIGN_IN);
}

function* getKeys() {
  const email = yield* getSecureEmail();
  return {
    passcodeKey: yield* generateStorageKey(email, StorageKey.PASSCODE),
    firstNameKey: yield* generateStorageKey(email, StorageKey.FIRST_NAME),
  };
}
