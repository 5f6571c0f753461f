import type { UnknownAction } from '@reduxjs/toolkit';
import { fetchPromoInfo, initialiseAppsFlyer, initialiseIntercom, setIncidentHidden } from './actions';
import { appReducer } from './reducer';

const start = appReducer(undefined, { type: 'start' });
const after = (...actions: UnknownAction[]) => actions.reduce(appReducer, start);

test('promotion figures that could not be fetched again are not shown any more', () => {
  const promoInfo = { rewardsPercentage: 5 };
  expect(after(fetchPromoInfo.success(promoInfo)).promoInfo).toEqual(promoInfo);
  expect(after(fetchPromoInfo.success(promoInfo), fetchPromoInfo.error()).promoInfo).toBeUndefined();
});

test('once a later start has failed, attribution and the live chat do not count as started any more', () => {
  expect(after(initialiseAppsFlyer(1)).appsFlyerInitialised).toBe(true);
  expect(after(initialiseAppsFlyer(1), initialiseAppsFlyer(0)).appsFlyerInitialised).toBe(false);
  expect(after(initialiseAppsFlyer(1), initialiseAppsFlyer()).appsFlyerInitialised).toBe(false);
  expect(after(initialiseIntercom.success(), initialiseIntercom.error()).intercomInitialised).toBe(false);
});

test('of each component, only the incident that was closed last stays hidden', () => {
  const { hiddenIncident } = after(
    setIncidentHidden({ component: 'web', incidentId: 'first' }),
    setIncidentHidden({ component: 'app', incidentId: 'other' }),
    setIncidentHidden({ component: 'web', incidentId: 'second' }),
  );
  expect(hiddenIncident).toEqual({ web: 'second', app: 'other' });
});
