import { Platform } from 'react-native';
import { clearJournal, fail, told } from '@/platform/journal';
import { keyValueStore } from '@/platform/keyValueStore';
import { permissions } from '@/platform/permissions';
import { navigateSafelyFromDeepLink } from '@/shared/navigation/navigation';
import { initMixpanel } from './analytics';
import { enableTracking, handleOnInstallConversionData } from './attribution';
import { handleOnDeepLink } from './attributionLinks';
import { initDD } from './logging';

jest.mock('@/shared/navigation/navigation');

const events = () => told('analytics', 'track').map(([name]) => name);

beforeEach(async () => {
  await initMixpanel(undefined, 'token');
  await initDD({ clientToken: 'key', environmentName: 'SIT', rumAppId: 'app' });
  clearJournal();
  jest.mocked(navigateSafelyFromDeepLink).mockClear();
});

describe('a followed link', () => {
  const follow = (deep_link_value?: string, deep_link_sub1?: string) =>
    handleOnDeepLink({ data: { deep_link_value, deep_link_sub1 } });
  const opened = () => jest.mocked(navigateSafelyFromDeepLink).mock.calls;

  test.each([
    [
      ['retailer_id', '12'],
      [
        'ECJStack',
        {
          screen: 'RetailerAnywhere',
          params: { retailerId: 12, isVarboAnywhere: false, storefront: 'online' },
        },
      ],
    ],
    [
      ['transactions'],
      [
        'TabStack',
        {
          screen: 'PurchasesStack',
          params: { screen: 'PurchasesTabs', params: { screen: 'AllPurchases' }, initial: false },
        },
      ],
    ],
    [
      ['update_card'],
      ['TabStack', { screen: 'AccountStack', params: { screen: 'UpdatedCard', initial: false } }],
    ],
    [['refer_a_friend'], ['ReferAFriend', undefined]],
  ])('%j opens its screen', (link, destination) => {
    follow(...(link as [string, string?]));
    expect(opened()).toEqual([destination]);
  });

  test.each([[undefined], [''], ['unknown'], ['constructor'], ['retailer_id', 'x1']])(
    '%p leads nowhere',
    (...link) => {
      follow(...link);
      expect(opened()).toEqual([]);
    },
  );

  test('without data leads nowhere', () => {
    handleOnDeepLink({});
    expect(opened()).toEqual([]);
  });

  test('keeps its invite code for the sign-up, even if the app restarts before that', async () => {
    follow('registration');
    follow('registration', '');
    expect(await keyValueStore.getItem('INVITE_CODE')).toBeNull();
    follow('registration', 'ANN-123');
    expect(await keyValueStore.getItem('INVITE_CODE')).toBe('ANN-123');
    expect(opened().map(([, params]) => params)).toEqual([
      { screen: 'Sign_up', initial: false },
      { screen: 'Sign_up', initial: false },
      { screen: 'Sign_up', initial: false, params: { inviteCode: 'ANN-123' } },
    ]);
  });
});

describe('the source of an installation', () => {
  const campaign = { campaign: 'spring', media_source: 'mail' };

  test.each([
    [{ af_status: 'Organic' }, 'production_app_not_first_launch'],
    [{ is_first_launch: 'false', af_status: 'Non-organic' }, 'production_app_not_first_launch'],
    [{ is_first_launch: 'true', af_status: 'Non-organic' }, 'production_app_first_launch'],
    [{ is_first_launch: true, af_status: 'Organic' }, 'production_app_organic_launch'],
  ])('%j is reported as %s', (data, event) => {
    handleOnInstallConversionData(false)({ data: { ...data, ...campaign } });
    expect(told('attribution', 'logEvent')).toEqual([[event, { af_message: event }]]);
    expect(events()).toEqual([event]);
    expect(told('analytics', 'registerSuperProperties')).toEqual([[campaign]]);
  });

  test('causes a warning, and no analytics event, if attribution refuses it', () => {
    fail('attribution', 'logEvent', new Error('Refused'));
    handleOnInstallConversionData(false)({ data: campaign });
    expect(events()).toEqual([]);
    expect(told('remoteLogging', 'warn')[0]?.[0]).toBe('AppsFlyer: Failed during logEvent: Refused');
  });

  test('is reported neither by test builds nor if there is no data', () => {
    handleOnInstallConversionData(true)({ data: { ...campaign, is_first_launch: true } });
    handleOnInstallConversionData(false)({});
    expect([...events(), ...told('analytics', 'registerSuperProperties')]).toEqual([]);
  });
});

test.each([
  ['ios', 'undecided', 'granted', ['user_accepted_tracking']],
  ['ios', 'undecided', 'blocked', ['user_declined_tracking']],
  ['ios', 'granted', 'granted', []],
  ['android', 'undecided', 'granted', []],
] as const)('on %s, tracking consent that goes from %s to %s sends %j', async (os, before, after, sent) => {
  const platform = jest.replaceProperty(Platform, 'OS', os);
  jest.spyOn(permissions, 'checkTracking').mockResolvedValue(before);
  jest.spyOn(permissions, 'requestTracking').mockResolvedValue(after);
  await enableTracking();
  expect(events()).toEqual(sent);
  platform.restore();
});
