import { clearJournal, fail, told } from '@/platform/journal';
import { CountryCode } from '@/shared/domain/country';
import {
  formatWaitlistId,
  initMixpanel,
  MixpanelUserProperty,
  mixpanelAlias,
  mixpanelIdentify,
  mixpanelRegisterSuperProperties,
  mixpanelRegisterUserProperty,
  mixpanelReset,
  mixpanelScreenView,
  mixpanelTrack,
  trackInteractionWithMixpanel,
} from './analytics';

const { GB, US } = CountryCode;
const events = () => told('analytics', 'track');

beforeEach(clearJournal);

test('events before the start are lost, and a failed start leaves analytics off', async () => {
  fail('analytics', 'initialise');
  await expect(initMixpanel(GB, 'token')).rejects.toThrow();
  mixpanelTrack('early');
  await mixpanelAlias(1, undefined, GB);
  await mixpanelReset();
  expect(told('analytics', 'alias')).toEqual([]);
  expect(events()).toEqual([]);
});

describe('once started', () => {
  beforeEach(async () => {
    await initMixpanel(US, 'token');
    clearJournal();
  });
  afterEach(() => jest.useRealTimers());

  test('the analytics ids of US customers begin with "US"', async () => {
    mixpanelIdentify(123, US);
    mixpanelIdentify(123, GB);
    expect(told('analytics', 'identify')).toEqual([['US123'], ['123']]);
    expect(told('analytics', 'setUserProperty')[0]).toEqual(['$onesignal_user_id', 'US123']);
    await mixpanelAlias(5, 9, US);
    await mixpanelAlias(5, undefined, US);
    expect(told('analytics', 'alias')).toEqual([
      ['US5', 'US9'],
      ['US5', '123'],
    ]);
  });

  test.each([
    [123, 'W00000123'],
    [123456789, 'W123456789'],
  ])('the waitlist id of %i is %s', (number, id) => {
    expect(formatWaitlistId(number)).toBe(id);
  });

  test('a screen view is sent as `screen_view` and under the name of the screen', () => {
    mixpanelScreenView('Storefront', { retailerId: 4 });
    expect(events()).toEqual([
      ['screen_view', { retailerId: 4, screen: 'Storefront' }],
      ['Storefront', { retailerId: 4, screen: 'Storefront', event_type: 'screen_view' }],
    ]);
  });

  const clicked = { eventName: 'button_clicked', params: { id: 'pay', kind: 'main' } };

  test.each([
    [false, clicked, []],
    [undefined, clicked, [['button_clicked', clicked.params]]],
    [{ params: { id: 'own' } }, clicked, [['button_clicked', { id: 'own', kind: 'main' }]]],
    [{ eventName: 'paid' }, undefined, [['paid', {}]]],
    [{ params: { id: 'own' } }, undefined, []],
  ] as const)('interaction %#: its own event wins over the default one', (primary, fallback, sent) => {
    trackInteractionWithMixpanel(primary, fallback);
    expect(events()).toEqual(sent);
  });

  test('a reset keeps the country and the campaign for the next person', async () => {
    jest.useFakeTimers();
    mixpanelRegisterSuperProperties({ campaign: 'spring', media_source: 'mail', canPushCard: true });
    await mixpanelReset();
    jest.advanceTimersByTime(50);
    expect(told('analytics', 'registerSuperProperties').at(-1)).toEqual([
      { AppCountry: 'US', campaign: 'spring', media_source: 'mail' },
    ]);
  });

  test('a property that the SDK refuses does not stop the caller', () => {
    fail('analytics', 'setUserProperty');
    expect(() => mixpanelRegisterUserProperty(MixpanelUserProperty.OneSignalUserId, '1')).not.toThrow();
  });
});
