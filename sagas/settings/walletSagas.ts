import { all, call, put, select } from 'typed-redux-saga';
import { deviceWallet } from '@/platform/deviceWallet';
import { appSafeCountrySelector } from '@/state/app/selectors';
import {
  customerDetailsSelector,
  customerSpendSelector,
  customerVirtualCardSelector,
} from '@/state/customer/selectors';
import { mockCardPushStatusSelector } from '@/state/mock/selectors';
import {
  fetchDevicePaymentStatusError,
  fetchDevicePaymentStatusSuccess,
  setCardPushStatus,
} from '@/state/settings/actions';
import { handleFetchVirtualCard } from '../customer/cardDetailsSagas';
import { handleFetchCustomerDetails, handleFetchCustomerSpend } from '../customer/customerSagas';
import {
  generatePushableCardInfo,
  loadConfig,
  sendCardPushStatusToMixpanel,
  sendCardPushStatusToOneSignal,
} from './pushProvisioning';

/** Finds out whether the Varbo card is in the device's wallet, or could be. */
export function* handleUpdateCardPushStatus() {
  try {
    if (!(yield* select(customerSpendSelector))) yield* handleFetchCustomerSpend();
    yield* all([call(handleFetchVirtualCard), call(handleFetchCustomerDetails)]);
    yield* call(loadConfig, yield* select(appSafeCountrySelector));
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
  } catch {
    sendCardPushStatusToMixpanel();
    sendCardPushStatusToOneSignal();
  }
}

export function* updateDevicePaymentStatus() {
  try {
    yield* put(fetchDevicePaymentStatusSuccess(yield* call(deviceWallet.getInAppPaymentStatus)));
  } catch (error) {
    const { message, code } = error as { message?: string; code?: string | number };
    yield* put(fetchDevicePaymentStatusError({ message, statusCode: code }));
  }
}
