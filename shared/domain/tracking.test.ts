import {
  getButtonTappedProperties,
  getOptionSelectProperties,
  TrackingContext,
  TrackingScreenName,
} from './tracking';

const given = { screen_name: TrackingScreenName.SETTINGS, event_name: TrackingContext.WALLET_DEFAULT };

test('an event is named after its screen and what happened there', () => {
  expect(getButtonTappedProperties({ ...given, domain: 'spend' })).toEqual({
    eventName: 'settings_wallet_default',
    params: { event_type: 'button_tap', screen_name: 'settings', domain: 'spend' },
  });
  expect(getOptionSelectProperties(given).params).toEqual({
    event_type: 'option_select',
    screen_name: 'settings',
  });
});

test('a caller’s own event type wins', () => {
  expect(getButtonTappedProperties({ ...given, event_type: 'swipe' }).params.event_type).toBe('swipe');
});
