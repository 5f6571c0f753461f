import { put, select } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { COUNTRY_NUMERIC_TO_DEFAULT_CURRENCY, CountryCode } from '@/shared/domain/country';
import type { CustomerDetails } from '@/shared/domain/customerRecords';
import { setAppCountry } from '@/state/app/actions';
import { accountCountrySelector } from '@/state/app/selectors';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { customerDetailsSelector } from '@/state/customer/selectors';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';

export const handleFetchCustomerDetails = attempt(fetchCustomerDetails, function* () {
  const { data } = yield* bodyOf(client.get<Envelope<CustomerDetails>>(API_URI.CUSTOMER.PROFILE));
  yield* put(fetchCustomerDetails.success(data));
  const numericCode = String(data.address?.[0]?.country?.numericCode);
  yield* goHome((country) => country === numericCode);
});

/** Until the customer's details are there, the currency of their spend record tells in which country they live. */
export function* goWhereSpent(currency: string) {
  if (yield* select(customerDetailsSelector)) return;
  yield* goHome((country) => COUNTRY_NUMERIC_TO_DEFAULT_CURRENCY[country] === currency);
}

/** The app moves to the country where the customer lives. */
function* goHome(isHome: (country: CountryCode) => boolean) {
  const home = Object.values(CountryCode).find(isHome);
  if (home && home !== (yield* select(accountCountrySelector))) yield* put(setAppCountry(home));
}
