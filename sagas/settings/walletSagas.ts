import { all, call, put, select, take } from 'typed-redux-saga';
import { DeviceWalletSDK } from '@/platform/deviceWallet';
import type { CardPushStatus } from '@/platform/deviceWalletTypes';
import { carryOut, endOf } from '@/shared/store/operations';
import { createLoadingSelector } from '@/shared/store/requestState';
import { clearAppStorage } from '@/state/app/actions';
import { accountCountrySelector } from '@/state/app/selectors';
import { fetchCustomerDetails, fetchCustomerSpend, postVerifyToken } from '@/state/customer/actions';
import {
  customerDetailsSelector,
  customerEmailVerificationRequiredSelector,
  customerSpendRetailerIdSelector,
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
import { settingsDevicePaymentStatusSelector } from '@/state/settings/selectors';
import { attempt, silently } from '../attempt';
import { handleFetchVirtualCard } from '../customer/cardDetailsSagas';
import { handleFetchCustomerDetails } from '../customer/customerDetailsSaga';
import {
  generatePushableCardInfo,
  hasCardProcessor,
  loadConfig,
  NO_STATUS,
  sendCardPushStatusToMixpanel,
  sendCardPushStatusToOneSignal,
} from './pushProvisioning';

const isSpendFetchedSelector = createLoadingSelector([fetchCustomerSpend.loadingKey]);

/** Finds out whether the Varbo card is in the device's wallet, or could be. */
export const handleUpdateCardPushStatus = attempt(
  updateCardPushStatus,
  function* () {
    if (!(yield* select(customerSpendSelector))) yield* fetchSpend();
    yield* all([call(handleFetchVirtualCard), call(handleFetchCustomerDetails)]);
    const status = yield* askWallets();
    yield* put(setCardPushStatus(status ?? NO_STATUS));
    reportStatus(status);
    yield* put(updateCardPushStatus.success());
  },
  (error) => {
    reportStatus();
    return silently(error);
  },
);

/** How the card stands with the device's wallets. Undefined in a country whose cards no wallet takes. */
function* askWallets() {
  const country = yield* select(accountCountrySelector);
  if (!hasCardProcessor(country)) return undefined;
  yield* call(loadConfig, country);
  return yield* call(
    generatePushableCardInfo,
    yield* select(customerDetailsSelector),
    yield* select(customerVirtualCardSelector),
    yield* select(customerSpendSelector),
    yield* select(mockCardPushStatusSelector),
  );
}

function reportStatus(status?: CardPushStatus) {
  sendCardPushStatusToMixpanel(status);
  sendCardPushStatusToOneSignal(status);
}

/**
 * Any spend record will do here. But the drawer of a shop may be waiting for the shop's own, and would go on with any
 * other: so it is asked for the same shop as last time. If a fetch is under way, a second one would cancel it, so its
 * end is awaited instead.
 */
function* fetchSpend() {
  const retailerId = yield* select(customerSpendRetailerIdSelector);
  if (yield* select(isSpendFetchedSelector)) yield* endOf(fetchCustomerSpend);
  else yield* carryOut(fetchCustomerSpend, { retailerId });
}

/** Once the customer's e-mail address is verified, the card gets its token, so a wallet may take it now. */
export function* watchEmailVerification() {
  let isAwaited = false;
  while (true) {
    yield* take([fetchCustomerDetails.success, postVerifyToken.success, clearAppStorage]);
    const isRequired = yield* select(customerEmailVerificationRequiredSelector);
    if (isAwaited && isRequired === false) yield* put(updateCardPushStatus.start());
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

/** Asks the device again whether it can pay, since the customer may have left the app to set up the wallet. */
export function* updatePaymentStatusOnReturn(appState: string) {
  const status = yield* select(settingsDevicePaymentStatusSelector);
  if (appState === 'active' && status?.canMakePayments === false) yield* updateDevicePaymentStatus();
}
