import type { UnknownAction } from '@reduxjs/toolkit';
import { call, delay, put, race, retry, type SagaGenerator, select } from 'typed-redux-saga';
import { handleFetchCustomerDetails } from '@/sagas/customer/customerDetailsSaga';
import { mixpanelTimeEvent, mixpanelTrack } from '@/services/analytics';
import { flagClient, identify, identifyAnonymous } from '@/services/flags/flagClient';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { ddError, ddWarn } from '@/services/logging';
import { untilSignOut } from '@/session/untilSignOut';
import { COUNTRY_NUMERIC_TO_ALPHA_CODE } from '@/shared/domain/country';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import { every, latest, type PayloadOf } from '@/shared/store/operations';
import { getEnv } from '@/state/app/environment';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { completeAuthDetails, logOutSuccess } from '@/state/auth/actions';
import { authCustomerSelector } from '@/state/auth/selectors';
import { customerDetailsSelector, customerSpendSelector } from '@/state/customer/selectors';
import { fetchFeatureFlags, fetchFeatureFlagsIdentify, fetchSingleFeatureFlag } from '@/state/flags/actions';
import type { FlagsState } from '@/state/flags/types';
import { setCardPushStatus } from '@/state/settings/actions';
import { settingsCardPushStatusSelector } from '@/state/settings/selectors';
import { evaluateAllFlags, evaluateFlag } from './evaluateFlag';

const READY_CHECKS = 10;
const READY_PAUSE = 500;
const READY_LIMIT = READY_CHECKS * READY_PAUSE;
/** In milliseconds. Nobody can sign in before the fetch of the flags has ended, so it must not last longer. */
const FETCH_LIMIT = READY_LIMIT + 1000;
const FETCH_EVENT = 'launch_darkly_flag_fetch';

export function* watchFlagsSagas() {
  yield* latest(completeAuthDetails.success, identifyLDUser);
  yield* latest(setCardPushStatus, identifyLDUserWithWallet);
  yield* latest(logOutSuccess, identifyLDAnonymous);
  yield* latest(fetchFeatureFlags, handleFetchFeatureFlags);
  // Several flags can change at once, and none of their fetches may cut off another.
  yield* every(fetchSingleFeatureFlag, handleFetchSingleFeatureFlag);
}

/** Fetches the details before it identifies the customer, since the flags can depend on them. */
export function* identifyLDUser() {
  yield* untilSignOut(function* () {
    yield* handleFetchCustomerDetails();
    yield* identifyLDUserWithWallet();
  });
}

/** Tells the flag service who is signed in. If the customer has signed out meanwhile, that is nobody. */
export function* identifyLDUserWithWallet() {
  const customer = yield* select(authCustomerSelector);
  const wallet = yield* select(settingsCardPushStatusSelector);
  const details = yield* select(customerDetailsSelector);
  const spend = yield* select(customerSpendSelector);
  const known = customer && {
    ...customer,
    registrationDate: details?.registrationDate,
    idvRequired: details?.idvRequired,
    emailVerificationRequired: details?.emailVerificationRequired,
  };
  try {
    yield* retry(2, 0, function* () {
      yield* call(identify, known, wallet, spend?.hasActivePaymentCard);
      yield* put(fetchFeatureFlags.start({ identify: true }));
    });
  } catch (error) {
    ddError('LaunchDarkly', { error });
    yield* put(fetchFeatureFlagsIdentify.error(silently(error)));
  }
}

export function* identifyLDAnonymous() {
  try {
    yield* call(identifyAnonymous);
    yield* put(fetchFeatureFlags.start({ identify: false }));
  } catch (error) {
    ddError('LaunchDarkly', { error });
  }
}

/**
 * Whether `fetchFeatureFlagsIdentify` still has to end. All fetches share this, so that a newer one can end it in
 * place of the fetch that it has cut off.
 */
let isIdentifyAwaited = false;

export function* handleFetchFeatureFlags(payload: PayloadOf<typeof fetchFeatureFlags>) {
  isIdentifyAwaited ||= payload.identify;
  try {
    mixpanelTimeEvent(FETCH_EVENT);
    const { flags } = yield* race({ flags: call(fetchAllFlags), late: delay(FETCH_LIMIT) });
    if (!flags) throw new Error('The flags took too long');
    yield* put(fetchFeatureFlags.success(flags));
    yield* endIdentify(fetchFeatureFlagsIdentify.success());
    mixpanelTrack(FETCH_EVENT);
  } catch (error) {
    ddError('LaunchDarkly', { error });
    yield* put(fetchFeatureFlags.error(silently(error)));
    yield* endIdentify(fetchFeatureFlagsIdentify.error(silently(error)));
  }
}

function* fetchAllFlags(): SagaGenerator<FlagsState> {
  const isReady = yield* waitUntilReady();
  const flags = yield* call(evaluateAllFlags, yield* select(appSafeCountrySelector));
  // Only the flag service may switch passcodes off: a default must not open the app without one.
  return isReady ? flags : { ...flags, [BooleanFlag.PASSCODE]: flags[BooleanFlag.PASSCODE] || undefined };
}

function* endIdentify(outcome: UnknownAction) {
  if (!isIdentifyAwaited) return;
  isIdentifyAwaited = false;
  yield* put(outcome);
}

export function* handleFetchSingleFeatureFlag(payload: PayloadOf<typeof fetchSingleFeatureFlag>) {
  const { flag, defaultValue } = payload;
  try {
    const isReady = yield* waitUntilReady();
    // Only the flag service may switch passcodes off, so no default is stored here either.
    if (!isReady && flag === BooleanFlag.PASSCODE) return;
    const country = yield* select(appSafeCountrySelector);
    const value = yield* call(evaluateFlag, flag, country, defaultValue);
    yield* put(fetchSingleFeatureFlag.success({ flag, value }));
  } catch (error) {
    ddError('LaunchDarkly', { error });
  }
}

/**
 * Waits for the flag client, and tells whether it was ready in time. If not, the flags have the values that the client
 * last knew, or their defaults.
 */
function* waitUntilReady() {
  const environment = COUNTRY_NUMERIC_TO_ALPHA_CODE[yield* select(appSafeCountrySelector)];
  const { LAUNCH_DARKLY_MOBILE_KEY: keys } = yield* getEnv();
  // Ireland has no key: there the client would never be ready.
  if (!(environment in keys)) return false;
  const { isThere } = yield* race({ isThere: call(awaitClient, environment), late: delay(READY_LIMIT) });
  if (!isThere) ddWarn('LaunchDarkly: starting offline');
  return isThere;
}

function* awaitClient(environment: string) {
  for (let check = 1; check <= READY_CHECKS; check += 1) {
    if (yield* call(isReady, environment)) return true;
    if (check < READY_CHECKS) yield* delay(READY_PAUSE);
  }
  return false;
}

async function isReady(environment: string): Promise<boolean> {
  try {
    return await flagClient.isInitialized(environment);
  } catch {
    return false;
  }
}

/** Neither logged a second time nor shown: the customer could do nothing about it. */
function silently(error: unknown): ApiErrorPayload {
  return { message: error instanceof Error ? error.message : '', silent: true, skipLogging: true };
}
