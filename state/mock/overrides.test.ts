import type { UnknownAction } from '@reduxjs/toolkit';
import { BooleanFlag } from '@/services/flags/flagKeys';
import { appCountrySelector, appLocaleSelector, appSafeCountrySelector } from '@/state/app/selectors';
import { generateFlagSelector } from '@/state/flags/selectors';
import { stateWith } from '@/testing/startSagas';
import { clearMockFlags, setMockActiveWallet, setMockCountry, setMockFlag, setMockLocale } from './actions';
import { mockReducer } from './reducer';

const { mock: noOverrides } = stateWith();
const overriddenBy = (...actions: UnknownAction[]) => actions.reduce(mockReducer, noOverrides);

test('on its first start the app serves Great Britain, though no country was found yet', () => {
  expect(appCountrySelector(stateWith())).toBeUndefined();
  expect(appSafeCountrySelector(stateWith())).toBe('826');
  expect(appLocaleSelector(stateWith())).toBe('en-GB');
});

test("a developer's country and locale win over the app's until it restarts", () => {
  const mock = overriddenBy(
    setMockCountry('840'),
    setMockLocale('en-US'),
    setMockCountry(null),
    setMockLocale(''),
  );
  const state = stateWith({ app: { country: '372', locale: 'en-GB' }, mock });
  expect(appSafeCountrySelector(state)).toBe('840');
  expect(appLocaleSelector(state)).toBe('en-US');
});

test("a developer's flag wins, also when it is off, until the flags are cleared", () => {
  const flag = BooleanFlag.ARKOSE_LOGIN;
  const isOn = generateFlagSelector(flag);
  const off = setMockFlag({ flag, value: false });
  const flags = { [flag]: true };
  expect(isOn(stateWith())).toBeUndefined();
  expect(isOn(stateWith({ flags, mock: overriddenBy(off) }))).toBe(false);
  expect(isOn(stateWith({ flags, mock: overriddenBy(off, clearMockFlags()) }))).toBe(true);
});

test('a developer can pretend that the phone has no active wallet', () => {
  expect(noOverrides.cardPushStatus.activeWallet).toBe('apple');
  expect(overriddenBy(setMockActiveWallet(null)).cardPushStatus.activeWallet).toBeNull();
});
