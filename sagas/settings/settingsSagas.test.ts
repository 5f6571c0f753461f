import { biometrics } from '@/platform/biometrics';
import { BiometricType } from '@/platform/biometricTypes';
import { keyValueStore } from '@/platform/keyValueStore';
import { SecureActionStore } from '@/session/secureActions';
import { StorageKey } from '@/shared/device/sessionStorageKey';
import { UserSettingType } from '@/shared/domain/account';
import { logOutRequest } from '@/state/auth/actions';
import {
  fetchAllUserSettings,
  fetchBiometricsSettings,
  fetchOpenBankingAccountAuthRequest,
  fetchOpenBankingInstitutions,
  fetchUserSetting,
  toggleSecureAction,
  updateMultipleUserSettings,
  updateUserSetting,
} from '@/state/settings/actions';
import { settingSelector } from '@/state/settings/settingSelector';
import { SecureAction } from '@/state/settings/types';
import { signInAs } from '@/testing/sandboxAnswers';
import { startSagas } from '@/testing/startSagas';
import { watchBiometricsSagas } from './biometricsSagas';
import { watchSettingsSagas } from './settingsSagas';

const start = (given?: Parameters<typeof startSagas>[1]) =>
  startSagas([watchBiometricsSagas, watchSettingsSagas], given);

describe('settings that the back end keeps', () => {
  test('are all there, and one that is changed keeps its new value', async () => {
    const app = start(signInAs('amelia@varbo.example'));
    const settingName = UserSettingType.AUTO_BILLING_ENABLED;
    await app.carryOut(updateUserSetting.start({ settingName, value: 'false' }), updateUserSetting);
    await app.carryOut(fetchAllUserSettings.start(), fetchAllUserSettings);
    expect(app.getState().settings.userSettings).toMatchObject({ [settingName]: { value: 'false' } });

    await app.carryOut(fetchUserSetting.start(settingName), fetchUserSetting);
    expect(app.getState().settings.userSettings).toMatchObject({ [settingName]: { value: 'false' } });
  });

  test.each([
    ['true', updateUserSetting.success],
    ['false', updateUserSetting.error],
  ])('are read again after a lost answer, to see if the change was saved (%s)', async (value, end) => {
    const settingName = UserSettingType.AUTO_BILLING_ENABLED;
    const app = start({
      answers: {
        'POST /customer-api/v3/setting': 'no answer',
        'GET /customer-api/v3/setting/auto-billing-enabled': { data: { settingName, value } },
      },
    });
    app.dispatch(updateUserSetting.start({ settingName, value: 'true' }));
    await app.until(end);
    expect(app.actions.filter(updateUserSetting.start.match)).toHaveLength(1);
  });

  test('are forgotten if it stays unclear whether they were saved', async () => {
    const setting = { settingName: UserSettingType.AUTO_BILLING_ENABLED, value: 'true' };
    const answers = {
      'GET /customer-api/v3/setting': { data: [setting] },
      'other calls': 'no answer',
    } as const;
    const app = start({ answers });
    await app.carryOut(fetchAllUserSettings.start(), fetchAllUserSettings);
    app.dispatch(updateUserSetting.start({ ...setting, value: 'false' }));
    await app.until(updateUserSetting.error);
    expect(settingSelector(setting.settingName)(app.getState())).toBeUndefined();
  });

  test('are saved one after the other. If one fails, the rest is still saved and all are fetched', async () => {
    const settingNames = [
      UserSettingType.ONLINE_PURCHASE_TYPE_DEFAULT,
      UserSettingType.IN_STORE_PURCHASE_TYPE_DEFAULT,
      UserSettingType.DEFAULT_PURCHASE_TYPE,
    ];
    const app = start({
      answers: {
        'POST /customer-api/v3/setting': ({ body }) => {
          const isRefused = (body as { settingName: string }).settingName === settingNames[1];
          return isRefused ? { status: 406 } : { data: body };
        },
        'GET /customer-api/v3/setting': {
          data: settingNames.map((settingName, index) => ({
            settingName,
            value: index ? 'BNPL' : 'VARBO_NOW',
          })),
        },
      },
    });
    app.dispatch(updateMultipleUserSettings.start({ settingNames, value: 'BNPL' }));
    await app.until(updateMultipleUserSettings.success);
    expect(app.requests.map(({ body }) => body)).toEqual([
      ...settingNames.map((settingName) => ({ settingName, value: 'BNPL', requiresPrompt: false })),
      undefined,
    ]);
    expect(app.actions.filter(updateUserSetting.error.match)).toHaveLength(1);
    const { userSettings } = app.getState().settings;
    expect(settingNames.map((name) => userSettings[name]?.value)).toEqual(['VARBO_NOW', 'BNPL', 'BNPL']);
  });

  test('are not saved any more once the customer signs out', async () => {
    const settingNames = [UserSettingType.DEFAULT_PURCHASE_TYPE, UserSettingType.AUTO_BILLING_ENABLED];
    const app = start({ answers: { 'POST /customer-api/v3/setting': ({ body }) => ({ data: body }) } });
    app.dispatch(updateMultipleUserSettings.start({ settingNames, value: 'BNPL' }));
    app.dispatch(logOutRequest());
    await app.until(updateMultipleUserSettings.error);
    await new Promise(setImmediate);
    expect(app.requests).toHaveLength(1);
    expect(app.getState().settings.userSettings).toEqual({});
  });
});

test('a bank can be chosen and leads to its page', async () => {
  const app = start(signInAs('amelia@varbo.example'));
  await app.carryOut(fetchOpenBankingInstitutions.start(), fetchOpenBankingInstitutions);
  const [bank] = app.getState().settings.openBankingInstitutions?.institutions ?? [];
  const request = fetchOpenBankingAccountAuthRequest;
  await app.carryOut(request.start(bank?.id ?? ''), request);
  expect(app.getState().settings.openBankingAccountAuth?.authorisationUrl).toMatch(/^http/);
});

test('biometrics guard an action once the customer has passed them', async () => {
  await keyValueStore.removeItem(StorageKey.BIOMETRICS_LOGIN_ENABLED);
  jest.spyOn(biometrics, 'hasHardware').mockResolvedValue(true);
  jest.spyOn(biometrics, 'supportedTypes').mockResolvedValue([BiometricType.FACIAL_RECOGNITION]);
  const pass = jest.spyOn(biometrics, 'authenticate');
  const app = start();

  pass.mockResolvedValueOnce({ success: false, error: 'user_cancel' });
  app.dispatch(toggleSecureAction.start(SecureAction.LOGIN));
  expect((await app.until(toggleSecureAction.error)).payload).toMatchObject({ silent: true });
  app.dispatch(fetchBiometricsSettings.start());
  await app.until(fetchBiometricsSettings.success);
  const guarded = { isResolved: true, isAvailable: true, type: BiometricType.FACIAL_RECOGNITION };
  expect(app.getState().settings.biometrics).toEqual({ ...guarded, secureActions: [] });

  pass.mockResolvedValueOnce({ success: true });
  app.dispatch(toggleSecureAction.start(SecureAction.LOGIN));
  await app.until(toggleSecureAction.success);
  expect(app.getState().settings.biometrics).toEqual({ ...guarded, secureActions: ['login'] });
  expect(await SecureActionStore.isActionSecured(SecureAction.LOGIN)).toBe(true);
});
