import { Platform } from 'react-native';
import { call, put, select } from 'typed-redux-saga';
import { outsideClient } from '@/api/clients';
import { attribution } from '@/platform/attribution';
import { deviceInfo } from '@/platform/deviceInfo';
import { keyValueStore } from '@/platform/keyValueStore';
import { ddError } from '@/services/logging';
import { Config } from '@/shared/config/buildConfig';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { COUNTRY_NUMERIC_TO_ALPHA_CODE } from '@/shared/domain/country';
import type { PayloadOf } from '@/shared/store/operations';
import { getEnv } from '@/state/app/environment';
import { accountCountrySelector } from '@/state/app/selectors';
import { sendAdTrackingData } from '@/state/auth/actions';

const UNKNOWN_ID = 'Unable to retrieve';

/** Reports the installation, once for each device. If that fails, it is tried again at the next sign-in. */
export function* sendAdTracking(payload: PayloadOf<typeof sendAdTrackingData>) {
  const sentIds = yield* call(keyValueStore.getItems, [StorageKey.ADVERTISING_ID, StorageKey.APPSFLYER_ID]);
  if (sentIds.every(Boolean)) {
    yield* put(sendAdTrackingData.success());
    return;
  }
  const installId = yield* call(getInstallId);
  const advertisingId = yield* call(getAdvertisingId);
  try {
    yield* sendInstallEvent(payload.emailId, installId, advertisingId);
    yield* put(sendAdTrackingData.success());
    yield* call(keyValueStore.setItems, {
      [StorageKey.ADVERTISING_ID]: advertisingId,
      [StorageKey.APPSFLYER_ID]: installId,
    });
  } catch (error) {
    ddError('sendAdTrackingData', {
      message: 'Error sending request to acquisition api for advertising tracking data',
      error,
    });
  }
}

function* sendInstallEvent(emailId: string, installId: string, advertisingId: string) {
  const { ACQUISTION_API } = yield* getEnv();
  const country = COUNTRY_NUMERIC_TO_ALPHA_CODE[yield* select(accountCountrySelector)];
  if (country === 'IE') throw new Error('Ireland has no acquisition service');
  const tracking =
    `advertising_id=${advertisingId}&app_version_name=${Config.BINARY_VERSION}` +
    `&appsflyer_id=${installId}&mobile_platform=${Platform.OS}`;
  const event = { emailId, event: 'APP_INSTALLED', country, tracking };
  yield* call(() => outsideClient.post(`${ACQUISTION_API[country]}/tracking/`, event));
}

async function getInstallId(): Promise<string> {
  try {
    return await attribution.getInstallId();
  } catch (error) {
    ddError('getAppsFlyerUID', { error, message: "Error fetching user's appsflyer UID" });
    return UNKNOWN_ID;
  }
}

async function getAdvertisingId(): Promise<string> {
  try {
    return (await deviceInfo.getAdvertisingId()) ?? 'User denied tracking';
  } catch (error) {
    ddError('getAdvertisingInfo', { error, message: "Error fetching user's advertising info" });
    return UNKNOWN_ID;
  }
}
