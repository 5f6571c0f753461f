import { call, put } from 'typed-redux-saga';
import { API_URI } from '@/api/apiUri';
import { outsideClient } from '@/api/clients';
import { toast } from '@/shared/device/toast';
import { COUNTRY_NUMERIC_TO_ALPHA_2_CODE, CountryCode } from '@/shared/domain/country';
import { getEnv } from '@/state/app/environment';
import { findAddressByName, getAddressInfo } from '@/state/signUp/actions';
import type { LoqateFindItem, LoqateRetrieveItem } from '@/state/signUp/types';
import { attempt } from '../attempt';
import { toOutsideError } from './signUpSteps';

export const ADDRESS_NOT_FOUND = "We couldn't find your address. Try again or enter your address manually.";

export const handleFindAddressByName = attempt(
  findAddressByName,
  function* (payload) {
    const { text, appCountry = CountryCode.GB, container } = payload;
    const country = COUNTRY_NUMERIC_TO_ALPHA_2_CODE[appCountry];
    const items = yield* askService<LoqateFindItem>(API_URI.REGISTRATION.POSTCODE_FIND, {
      Text: text,
      Origin: country,
      Countries: country,
      Language: 'en',
      Limit: 10,
      Container: container,
    });
    yield* put(findAddressByName.success(items));
  },
  toOutsideError,
);

export const handleGetAddressInfo = attempt(
  getAddressInfo,
  function* (Id) {
    const [address] = yield* askService<LoqateRetrieveItem>(API_URI.REGISTRATION.POSTCODE_RETRIEVE, { Id });
    if (!address || address.Error) toast.error(ADDRESS_NOT_FOUND);
    yield* put(getAddressInfo.success(address ?? {}));
  },
  toOutsideError,
);

/** Asks the address-lookup service directly, not through the back end. */
function* askService<T>(path: string, query: object) {
  const { POSTCODE_ANYWHERE_URL, POSTCODE_ANYWHERE_KEY } = yield* getEnv();
  const params = { Key: POSTCODE_ANYWHERE_KEY, ...query };
  const answer = yield* call(() =>
    outsideClient.get<{ Items: T[] }>(`${POSTCODE_ANYWHERE_URL}${path}`, { params }),
  );
  return answer.data.Items;
}
