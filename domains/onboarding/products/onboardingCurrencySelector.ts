import { COUNTRY_NUMERIC_TO_DEFAULT_CURRENCY } from '@/shared/domain/country';
import { appSafeCountrySelector } from '@/state/app/selectors';
import { customerCurrencySelector } from '@/state/customer/selectors';
import type { RootState } from '@/state/rootState';

/** That of the app's country, until it is known how the customer pays. */
export const onboardingCurrencySelector = (state: RootState) =>
  customerCurrencySelector(state) ?? COUNTRY_NUMERIC_TO_DEFAULT_CURRENCY[appSafeCountrySelector(state)];
