import { put, select } from 'typed-redux-saga';
import type { Envelope } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { CountryCode } from '@/shared/domain/country';
import type { CustomerDetails } from '@/shared/domain/customerRecords';
import { setAppCountry } from '@/state/app/actions';
import { accountCountrySelector } from '@/state/app/selectors';
import { fetchCustomerDetails } from '@/state/customer/actions';
import { attempt } from '../attempt';
import { bodyOf } from '../bodyOf';

/** The app moves to the country where the customer lives. */
export const handleFetchCustomerDetails = attempt(fetchCustomerDetails, function* () {
  const { data } = yield* bodyOf(client.get<Envelope<CustomerDetails>>(API_URI.CUSTOMER.PROFILE));
  yield* put(fetchCustomerDetails.success(data));
  const numericCode = String(data.address?.[0]?.country?.numericCode);
  const home = Object.values(CountryCode).find((code) => code === numericCode);
  if (home && home !== (yield* select(accountCountrySelector))) yield* put(setAppCountry(home));
});
