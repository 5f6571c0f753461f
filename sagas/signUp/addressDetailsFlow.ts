import { call, put } from 'typed-redux-saga';
import { toApiError } from '@/api/answers';
import { API_URI } from '@/api/apiUri';
import { client } from '@/api/clients';
import { TIME_LIMIT } from '@/api/timeLimit';
import { toast } from '@/shared/device/toast';
import { goBack } from '@/shared/navigation/navigation';
import type { ApiErrorPayload } from '@/shared/store/apiAction';
import { latest } from '@/shared/store/operations';
import {
  clearAddressData,
  findAddressByName,
  findAddressRequest,
  getAddressInfo,
  retrieveAddressRequest,
  setManualAddressDetails,
  verifyAddressRequest,
} from '@/state/signUp/actions';
import type { AddressFindAnswer, AddressToVerify, LookupAddress } from '@/state/signUp/types';
import { attempt } from '../attempt';
import { rememberScreen } from '../rememberScreen';
import { ADDRESS_NOT_FOUND, handleFindAddressByName, handleGetAddressInfo } from './addressLookupService';

const { FIND, RETRIEVE, VERIFY } = API_URI.ONBOARDING.ADDRESS;

export function* addressDetailsFlow() {
  yield* latest(findAddressRequest, handleFindAddress);
  yield* latest(retrieveAddressRequest, handleRetrieveAddress);
  yield* latest(verifyAddressRequest, handleVerifyAddress);
  yield* latest(findAddressByName, handleFindAddressByName);
  yield* latest(getAddressInfo, handleGetAddressInfo);
}

const handleFindAddress = attempt(
  findAddressRequest,
  function* (payload) {
    const params = { ...payload, countries: payload.origin, language: 'en', limit: 10 };
    const { data } = yield* call(() => client.post<AddressFindAnswer>(FIND, undefined, { params }));
    yield* put(findAddressRequest.success(data));
  },
  (error, payload) => toApiError(error, { additionalData: { payload } }),
);

/** A choice that its customer hasn't waited for would turn up in the next form that asks for an address. */
const LEFT: ApiErrorPayload = { message: 'The search was left', silent: true, skipLogging: true };

const handleRetrieveAddress = attempt(
  retrieveAddressRequest,
  function* ({ id }) {
    const isStillThere = rememberScreen();
    const { data } = yield* call(() => client.get<LookupAddress>(RETRIEVE, { params: { id } }));
    if (!isStillThere()) {
      yield* put(retrieveAddressRequest.error(LEFT));
      return;
    }
    if (Object.values(data).every((value) => value === null)) toast.error(ADDRESS_NOT_FOUND);
    yield* put(retrieveAddressRequest.success(data));
  },
  (error, { id }) => toApiError(error, { additionalData: { id } }),
);

/**
 * Nobody is kept from signing up by an address that the back end doesn't know: it stays as it was typed. Who has left
 * the screen hears nothing more of it.
 */
const handleVerifyAddress = attempt(
  verifyAddressRequest,
  function* ({ redirect = goBack, ...address }) {
    const isStillThere = rememberScreen();
    const goOnAsTyped = function* () {
      if (!isStillThere()) return;
      yield* keepTypedAddress(address);
      redirect();
    };
    try {
      const { data } = yield* call(() => client.post<LookupAddress[] | null>(VERIFY, address, TIME_LIMIT));
      const suggestions = isStillThere() ? toSuggestions(data ?? []) : [];
      const [first] = suggestions;
      if (!first) {
        yield* goOnAsTyped();
        yield* put(verifyAddressRequest.success());
      } else if (address.takeFirstResult) {
        yield* put(verifyAddressRequest.success());
        yield* put(retrieveAddressRequest.success(first));
      } else {
        yield* put(verifyAddressRequest.success(suggestions));
      }
    } catch (error) {
      yield* goOnAsTyped();
      throw error;
    }
  },
  (error, { redirect, ...address }) => toApiError(error, { additionalData: { payload: address } }),
);

function toSuggestions(addresses: LookupAddress[]): LookupAddress[] {
  return addresses.flatMap((address) =>
    address.label ? [{ ...address, label: address.label.replaceAll(',', '\n') }] : [],
  );
}

function* keepTypedAddress({ addressLine1, addressLine2, postalCode, city, state }: AddressToVerify) {
  yield* put(clearAddressData());
  yield* put(
    setManualAddressDetails({
      buildingNumber: addressLine1,
      street: addressLine2,
      postcode: postalCode,
      city,
      state,
    }),
  );
}
