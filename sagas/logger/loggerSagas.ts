import type { Action } from '@reduxjs/toolkit';
import { put, select, take, takeEvery, takeLatest } from 'typed-redux-saga';
import { ddError, ddWarn } from '@/services/logging';
import { toast } from '@/shared/device/toast';
import { currentScreen } from '@/shared/navigation/navigation';
import { RouteNames } from '@/shared/navigation/routeNames';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import { safely } from '@/shared/store/safely';
import { logOutRequest } from '@/state/auth/actions';
import { isOutcomeOpenSelector } from '@/state/spend/payNow/selectors';

interface ApiErrorAction extends Action<string> {
  payload?: ApiErrorPayload;
}

/** On these pages the button to try again with lies where toasts usually stand: above the tab bar or the keyboard. */
const WITH_HIGHER_TOASTS: (string | undefined)[] = [
  RouteNames.EDIT_PREFERRED_NAME,
  RouteNames.EDIT_MOBILE_NUMBER,
  RouteNames.EDIT_MOBILE_NUMBER_OTP,
  RouteNames.EDIT_ADDRESS_PREVIEW,
  RouteNames.MOBILE_NUMBER,
];

const isApiError = ({ type }: Action<string>) => type.includes('_API_ERROR');

function isForCustomer({ type, payload }: ApiErrorAction) {
  return isApiError({ type }) && Boolean(payload?.message) && !payload?.silent && payload?.statusCode !== 200;
}

export function* watchLoggerSagas() {
  yield* takeEvery(isApiError, safely(processLog));
  yield* takeLatest(isForCustomer, safely(tellCustomer));
}

/**
 * Gets every failure of a back-end operation. A 401 signs the customer out. All other failures are logged, except for
 * those that have no status and set `skipLogging`.
 */
export function* processLog({ type, payload }: ApiErrorAction) {
  const { message, statusCode, skipLogging, additionalData }: Partial<ApiErrorPayload> = payload ?? {};
  const reason = payload?.cause ?? message;
  // If a card couldn't be enabled, the shop stands in the request.
  const request = additionalData?.unlockData as object | undefined;
  const context = whatItWasAbout({ errorCode: payload?.errorCode, ...request, ...additionalData });

  if (statusCode === 401) {
    yield* put(logOutRequest());
  } else if (statusCode) {
    const error = { message: reason, name: `Bad response: ${statusCode}` };
    ddWarn(`API Action bad response for action: ${type}`, { message: reason, error, context });
  } else if (!skipLogging) {
    const error = { message: reason, name: 'API Action Error', stack: payload?.stack };
    ddError('API Action error', { message: `Error thrown from action: ${type}`, error, context });
  }
}

/** Shows a failure as a toast. It goes at once if the same operation starts again. */
function* tellCustomer({ type, payload }: ApiErrorAction) {
  // A toast would cover how a payment ended. A 401 is told all the same: it signs the customer out.
  if (payload?.statusCode !== 401 && (yield* select(isOutcomeOpenSelector))) return;
  const message = payload?.message ?? '';
  toast.error(message, undefined, { aboveButton: WITH_HIGHER_TOASTS.includes(currentScreen()?.name) });
  yield* take(type.replace('_API_ERROR', '_API_REQUEST'));
  toast.withdraw(message);
}

/** Picks what may be logged. A failure can also carry the customer's address, the device's id or the whole request. */
function whatItWasAbout({ retailerId, departmentId, errorCode }: Record<string, unknown> = {}) {
  return { retailerId, departmentId, errorCode };
}
