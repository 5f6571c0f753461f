import { setBearer } from '@/api/bearer';
import { keyValueStore } from '@/platform/keyValueStore';
import { Config } from '@/shared/config/buildConfig';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { CountryCode } from '@/shared/domain/country';
import { sendAdTrackingData } from '@/state/auth/actions';
import { EMAIL, startSession } from '@/testing/session';

jest.mock('@/platform/keyStore');
jest.mock('@/platform/deviceInfo', () => ({
  deviceInfo: { appVersion: '1.2.3', uniqueId: 'install-1', getAdvertisingId: async () => null },
}));

const INSTALL_EVENT = 'POST /acquisition/gb/main/acquisition-api/tracking/';
const settled = () => new Promise((resolve) => setTimeout(resolve, 10));

test('an installation is reported once, as soon as that is possible, and without the access token', async () => {
  setBearer('access-1');
  const report = async (given: Parameters<typeof startSession>[0] = {}) => {
    const app = startSession(given);
    app.dispatch(sendAdTrackingData.start({ emailId: EMAIL }));
    await settled();
    return app.requests;
  };
  expect(await report({ state: { app: { country: CountryCode.IE } } })).toEqual([]);
  expect(await report({ answers: { [INSTALL_EVENT]: 'no answer' } })).toHaveLength(1);
  expect(await keyValueStore.getItem(StorageKey.ADVERTISING_ID)).toBeNull();

  const [event] = await report();
  expect(event?.body).toEqual({
    emailId: EMAIL,
    event: 'APP_INSTALLED',
    country: 'GB',
    tracking: `advertising_id=User denied tracking&app_version_name=${Config.BINARY_VERSION}&appsflyer_id=install-1&mobile_platform=ios`,
  });
  expect(event?.headers.authorization).toBeUndefined();
  expect(await report()).toEqual([]);
});
