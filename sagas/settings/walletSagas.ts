import { all, call, put, select, take } from 'typed-redux-saga';
import { DeviceWalletSDK } from '@/platform/deviceWallet';
import { untilSignOut } from '@/session/untilSignOut';
import { carryOut, endOf } from '@/shared/store/operations';
import { createLoadingSelector } from '@/shared/store/requestState';
import { clearAppStorage } from '@/state/app/actions';
import { accountCountrySelector } from '@/state/app/selectors';
import { fetchCustomerDetails, fetchCustomerSpend, postVerifyToken } from '@/state/customer/actions';
import {
  customerDetailsSelector,
  customerEmailVerificationRequiredSelector,
  customerSpendSelector,
  customerVirtualCardSelector,
} from '@/state/customer/selectors';
import { mockCardPushStatusSelector } from '@/state/mock/selectors';
import {
  fetchDevicePaymentStatusError,
  fetchDevicePaymentStatusSuccess,
  setCardPushStatus,
  updateCardPushStatus,
} from '@/state/settings/actions';
import { handleFetchVirtualCard } from '../customer/cardDetailsSagas';
import { handleFetchCustomerDetails } from '../customer/customerDetailsSaga';
import {
  generatePushableCardInfo,
  loadConfig,
  sendCardPushStatusToMixpanel,
  sendCardPushStatusToOneSignal,
} from './pushProvisioning';

const isSpendFetchedSelector = createLoadingSelector([fetchCustomerSpend.loadingKey]);

/** Finds out whether the Varbo card is in the device's wallet, or could be. */
export function* handleUpdateCardPushStatus() {
  try {
    yield* untilSignOut(findCardPushStatus);
  } catch {
    sendCardPushStatusToMixpanel();
    sendCardPushStatusToOneSignal();
  }
}

function* findCardPushStatus() {
  if (!(yield* select(customerSpendSelector))) yield* fetchSpend();
  yield* all([call(handleFetchVirtualCard), call(handleFetchCustomerDetails)]);
  yield* call(loadConfig, yield* select(accountCountrySelector));
  const status = yield* call(
    generatePushableCardInfo,
    yield* select(customerDetailsSelector),
    yield* select(customerVirtualCardSelector),
    yield* select(customerSpendSelector),
    yield* select(mockCardPushStatusSelector),
  );
  yield* put(setCardPushStatus(status));
  sendCardPushStatusToMixpanel(status);
  sendCardPushStatusToOneSignal(status);
}

/** A fetch under way may be for a shop: a second one would end it. */
function* fetchSpend() {
  if (yield* select(isSpendFetchedSelector)) yield* endOf(fetchCustomerSpend);
  else yield* carryOut(fetchCustomerSpend);
}

/** The card gets its token, without which no wallet takes it, once its owner's e-mail is verified. */
export function* watchEmailVerification() {
  let isAwaited = false;
  while (true) {
    yield* take([fetchCustomerDetails.success, postVerifyToken.success, clearAppStorage]);
    const isRequired = yield* select(customerEmailVerificationRequiredSelector);
    if (isAwaited && isRequired === false) yield* put(updateCardPushStatus());
    isAwaited = isRequired === true;
  }
}

export function* updateDevicePaymentStatus() {
  try {
    yield* put(
      fetchDevicePaymentStatusSuccess(yield* call(DeviceWalletSDK.paymentService.getInAppPaymentStatus)),
    );
  } catch (error) {
    const { message, code } = error as { message?: string; code?: string | number };
    yield* put(fetchDevicePaymentStatusError({ message, statusCode: code }));
  }
}
